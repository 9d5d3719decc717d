/*
 * Describes a page of rows, each a function for its text and an action, or null where the row only
 * reports. The texts are functions so that each call reads the current state.
 */
namespace Shardwake;

/// <summary>How things stand with the player's account.</summary>
public static class AccountPage
{
    static AndroidManager account => AndroidManager.instance;
    static ServiceProvider provider => account.gameServices.provider;

    /// <summary>
    /// The texts look up the account whenever they are called, but the two actions are bound to the
    /// instance that exists when the page is built.
    /// </summary>
    public static MenuPage Page => new("Account",
        (() => $"State: {account.generalInitializationState}", null),
        (() => $"Wish: {account.gpUserPreference}", null),
        (() => $"Services there: {provider.isAvailable}", null),
        (() => $"Signed in: {account.gameServices.initializationState}", null),
        (() => $"Name: {provider.playerName}", null),
        (() => $"Boards: {account.iLeaderboardList.Count}", null),
        (() => $"Progress: {account.cloudSaving.initializationState}", null),
        (() => $"Last exchange worked: {account.cloudSaving.gpLastSyncResult}", null),
        (() => "Sign in", account.SignIn),
        (() => "Sign out", account.SignOut));
}
