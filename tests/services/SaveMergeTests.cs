/*
 * Tests SaveMerge.Settle, which joins two sets of saved values into a third dictionary, choosing
 * by key which side wins.
 */
namespace Shardwake.Tests;

public class SaveMergeTests
{
    /// <summary>
    /// Counts and achievements keep the higher value, also behind a player's name and a slash. Boss
    /// rush records keep the lower time, except that 0 stands for no record: 0 against 900 gives
    /// 900.
    /// </summary>
    [Theory]
    [InlineData("SVG_CountEnemiesKilled", 5, 9, 9)]
    [InlineData("Another player/SVG_CountEnemiesKilled", 5, 9, 9)]
    [InlineData("achievementStatus3", 1, 0, 1)]
    [InlineData("SVG_BossRushRecordHard", 800f, 900f, 800f)]
    [InlineData("SVG_BossRushRecordHard", 0f, 900f, 900f)]
    [InlineData("SVG_BossRushRecordHard", 800f, 0f, 800f)]
    public void TheBetterOneStays(string key, object own, object other, object kept)
    {
        var joined = new Dictionary<string, object>();
        SaveMerge.Settle(joined, new Dictionary<string, object> { [key] = own }, new Dictionary<string, object> { [key] = other });
        Assert.Equal(kept, joined[key]);
    }

    /// <summary>
    /// Hours, minutes and seconds, like day, month and year, must come from one side together.
    /// Taking the higher of each part would make 2:59:50 out of 2:01:50 and 1:59:09, and a 30
    /// February out of 30 January and 2 February.
    /// </summary>
    [Fact]
    public void PlayTimeAndDateStayWhole()
    {
        Dictionary<string, object> own = Times(hours: 2, minutes: 1, seconds: 50, day: 30, month: 1, year: 2026),
            other = Times(hours: 1, minutes: 59, seconds: 9, day: 2, month: 2, year: 2026), joined = [];
        SaveMerge.Settle(joined, own, other);
        Assert.Equal(Times(hours: 2, minutes: 1, seconds: 50, day: 2, month: 2, year: 2026), joined);
    }

    static Dictionary<string, object> Times(float hours, float minutes, float seconds, int day, int month, int year) => new()
    {
        ["SVG_TH"] = hours,
        ["SVG_TM"] = minutes,
        ["SVG_TS"] = seconds,
        ["SVG_DD"] = day,
        ["SVG_DM"] = month,
        ["SVG_DY"] = year,
    };
}
