/*
 * Checks the rhythm in which WindLoot brings bubbles when remote settings may overrule the level's
 * row. The test plays 320 seconds frame by frame, notes when each new bubble appears, and measures
 * the first wave and the rest after it.
 */
using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WindLootTests
{
    /// <summary>At home the operator says how many bubbles come and how long the wind rests; what he leaves out has its usual range.</summary>
    [Theory]
    [InlineData("""{"time":"10,10","seed_num":"3,3"}""", 3, 3, 10, 10)]
    [InlineData("""{"seed_num":"3,3"}""", 3, 3, 120, 300)]
    [InlineData("""{"time":"10,x","seed_num":"3"}""", 2, 6, 120, 300)]
    public void Bubbles_come_in_waves(string remote, int fewest, int most, int shortest, int longest) => Fresh.Start(remote, fewest, most, shortest, longest, static (remote, fewest, most, shortest, longest) =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Off-Grid | Saves | Categories
            Dreamflower_1 | 1 | 1 |  | x |
            Loot_Orb_1_Root | 1 | 1 | x | x | LootOrbs
            """));
        var board = new PlayedBoard(". . . . .");
        Camera.Main!.Node.Add<CameraManager>();
        RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.seed_show, ForceRequst: false, out _)!.AsObject().Clear();
        // The values are stored as text. "10,x" and a lone "3" are no ranges, so the third case
        // expects the usual 2 to 6 bubbles and 120 to 300 seconds.
        foreach (var (name, value) in JsonNode.Parse(remote)!.AsObject()) RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.seed_show, false, out _)![name] = $"{value}";
        var row = DrawnSheet.Of("""
            Level ID | Wind Loot | Wind Loot Spawn Delay Range Seconds
            Level_Home_Ex | Dreamflower_1 | 1,1
            """)[0];
        var wind = new WindLoot(row, remoteOverwrite: true);
        wind.InitForNewLevel();

        var seen = new HashSet<ulong>();
        var arrivals = new List<float>();                       // seconds
        // At 60 frames a second this is 320 seconds, enough for a first wave and the longest rest
        // of 300.
        for (int frame = 0; frame < 60 * 320; frame++)
        {
            wind.Update();
            // A bubble stays in the list for many frames; its number lets it count only on the
            // first.
            foreach (var bubble in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs))
                if (seen.Add(bubble.m_guid)) arrivals.Add(frame / 60f);
            // The orb's row is marked as saved, yet no bubble of the wind may ask to be saved.
            Assert.DoesNotContain(DrawnObject.GetAllDrawnObjects(), static bubble => bubble.ShouldSave());
            board.Frames();
        }
        // The first gap of more than two seconds ends the wave, and its index is the number of
        // bubbles in it. Arrivals at 1, 2, 3 and 13 give 3, and a rest of 10.
        int rest = Enumerable.Range(1, arrivals.Count - 1).First(i => arrivals[i] - arrivals[i - 1] > 2);
        Assert.InRange(rest, fewest, most);
        // The margins allow for whole frames and for the spawn delay of one second.
        Assert.InRange(arrivals[rest] - arrivals[rest - 1], shortest - 0.1f, longest + 1.1f);
    });
}
