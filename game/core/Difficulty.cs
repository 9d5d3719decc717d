namespace Shardwake;

/// <summary>How hard the game is. Templates may be built while no game runs, in tools and tests: it is easy then.</summary>
public static class Difficulty
{
    static int now => GameManager.exists ? game.difficulty : 1;

    public static bool isEasy => now <= 1;
    public static bool isHard => now > 2;

    public static T Pick<T>(T easy, T medium, T hard) => isEasy ? easy : isHard ? hard : medium;
}
