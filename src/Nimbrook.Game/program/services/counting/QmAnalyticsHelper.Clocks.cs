using Nimbrook;

namespace CorvaneGames.Nimbrook;

// How long the player stays in levels and on the island, in whole seconds.
public static partial class QmAnalyticsHelper
{
    const string LevelSeconds = "in.level.time", IslandSeconds = "in.island.time";

    static double? levelSince, islandSince;                 // real seconds since the start

    /// <summary>The chooser belongs to it.</summary>
    public static void StartInLevelTime() => levelSince = Time.RealNow;
    public static void StopInLevelTime() => Stop(ref levelSince, LevelSeconds);
    public static void StartInIslandTime() => islandSince = Time.RealNow;
    public static void StopInIslandTime() => Stop(ref islandSince, IslandSeconds);

    static void Stop(ref double? since, string key)
    {
        if (since is not { } begun) return;

        Add(key, (int)(Time.RealNow - begun));
        since = null;
    }
}
