using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class OlderRewardsTests
{
    /// <summary>What waits in the save, once each. On the shore and on driftlands it goes on waiting.</summary>
    const string All = "44 1, DI_Item_MagicCraftsman 2, Dreamflower_3 1, Element_Plank_1 1, Event_Point_5 3, Event_Point_6 1, Mystery_Egg_1 2, Mystery_Egg_3 1";

    /// <summary>Earlier versions kept waiting rewards in six places. Wherever the first start of this one is stopped, the next finds all of them.</summary>
    [Fact]
    public void What_waits_in_an_older_save_comes_once()
    {
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["platform"]);
        File.Copy(Path.Combine(SourceContent.Repository, "tests/Nimbrook.Tests/play/rewards/older-save.tsv"), folder["store"]);
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder) { IsCopying = true };
            var save = StoppableStore.Read(folder);
            foreach (var (key, _) in save.Entries()) store.Set(key, save.GetText(key, ""));
            Assert.Equal(All, Open(store, folder));
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 4, $"only {stops.Length} stops");
        Fresh.StartEach(stops, static stop => File.WriteAllText(Path.Combine(stop, "end"), Open(StoppableStore.Read(stop), stop)));
        Assert.All(stops, static stop => Assert.Equal(All, File.ReadAllText(Path.Combine(stop, "end"))));
    }

    /// <summary>Goes home, and tells of all that has come down or still waits.</summary>
    static string Open(ISettingsStore store, string folder)
    {
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        PlayedStart.PlayUntilHome(game);
        game.Seconds(5);
        Assert.Empty(game.Errors);

        var lying = DrawnObject.GetAllDrawnObjects().SelectMany(static thing => thing.CustomLootBundle.GetAllListPrefabNames().Append(thing.GetPrefabName!));
        var waiting = GoodsShipManager.Instance.AllShipDataList
            .SelectMany(static ship => ship.ownedLevelList)
            .SelectMany(static level => level.dataDict)
            .SelectMany(static one => Enumerable.Repeat(one.Key.prefabName, one.Value));
        return string.Join(", ", lying
            .Concat(waiting)
            .Where(name => All.Contains(name + ' '))
            .GroupBy(static name => name)
            .OrderBy(static kind => kind.Key, StringComparer.Ordinal)
            .Select(static kind => $"{kind.Key} {kind.Count()}"));
    }
}
