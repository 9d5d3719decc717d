namespace Shardwake;

/// <summary>
/// Progress that the provider keeps as well. The game's own file is always complete; what the other side knows better is
/// taken over once it has answered, and only then is anything written there.
/// </summary>
public sealed class Dravo_CloudSaving : Component
{
    [Needed] public ServiceProvider provider = null!;

    /// <summary>None before the first answer.</summary>
    public InitializationState initializationState;

    /// <summary>How the last exchange ended; nothing while it is under way.</summary>
    public bool? gpLastSyncResult { get; private set; }

    bool isWanted;

    protected override void OnCreated()
    {
        provider.synchronized += OnSynchronizeComplete;
        provider.savedDataChanged += OnSavedDataChange;
        provider.userChanged += OnUserChange;
    }

    protected override void OnDestroyed()
    {
        provider.synchronized -= OnSynchronizeComplete;
        provider.savedDataChanged -= OnSavedDataChange;
        provider.userChanged -= OnUserChange;
    }

    public void DoSync()
    {
        isWanted = provider.cloud != null;
        gpLastSyncResult = null;
        initializationState = isWanted ? InitializationState.None : InitializationState.Failed;
        if (isWanted) provider.Synchronize();
    }

    /// <summary>From here on the game's own file is the only one.</summary>
    public void Stop()
    {
        isWanted = false;
        initializationState = InitializationState.Failed;
        game.saveDataIO.provider = null;
    }

    void OnSynchronizeComplete(bool success)
    {
        gpLastSyncResult = success;
        if (!isWanted) return;
        if (success)
        {
            initializationState = InitializationState.Initialized;
            if (game.saveDataIO.provider == null) game.saveDataIO.JoinWith(provider);
        }
        else if (initializationState == InitializationState.None) initializationState = InitializationState.Failed;
    }

    void OnSavedDataChange()
    {
        if (game.saveDataIO.provider != null) game.saveDataIO.JoinWith(provider);
    }

    void OnUserChange(string user)
    {
        if (game.saveDataIO.ChangePlayer(user)) AndroidManager.instance.DoFullRestart();
    }
}
