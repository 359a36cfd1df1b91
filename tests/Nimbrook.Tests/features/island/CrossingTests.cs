/*
 * Plays the way from the home level over the mist to the island and back in a headless game. The
 * crossing runs once against a store that leaves copies while IsCopying is set, then again from
 * each copied folder, so Start and CrossAndReturn have to cope with whatever progress they find.
 * FindBoat drives the lessons through a Newcomer until the crossing is possible. The two table
 * tests at the end start no game: they load a small sheet and ask the definitions directly.
 */
using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class CrossingTests
{
    /// <summary>From the mist over the old jetty to the first visit and home again: wherever the program is stopped, the same way leads on.</summary>
    [Fact]
    public void The_way_to_the_Far_Shore_goes_on_wherever_it_was_left()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            LevelDataManager.GetLevel1Data()!.TimesWon = 1;
            // One short of what is needed, so TryOpen has to refuse. FindBoat later raises the
            // power to the full amount.
            DrawnObject.TotalDragonPower = DemonIslandManager.openPowerNeeded - 1;
            Assert.False(DemonIslandManager.Instance.TryOpen());
            store.IsCopying = true;
            CrossAndReturn(game);
            store.IsCopying = false;
            Assert.Empty(game.Errors);
        });

        // The store leaves its copies as subfolders here. Without the check for at least one, the
        // replay below would pass by playing nothing.
        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            CrossAndReturn(game);
        });
    }

    /// <summary>The lesson asks for a touch that the player has already made, perhaps before anybody has seen that he can.</summary>
    [Theory]
    [InlineData("before")]
    [InlineData("view")]
    [InlineData("words")]
    public void Who_touches_the_mist_at_once_is_not_asked_for_it_and_has_found_the_shore(string moment)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(moment, folder.Path, static (moment, folder) =>
        {
            using var game = Start(new MemoryStore(), folder);
            LevelDataManager.GetLevel1Data()!.TimesWon = 1;
            DrawnObject.TotalDragonPower = DemonIslandManager.openPowerNeeded;
            var lessons = UI_TutorManager.Instance;
            // "before" skips this block, so the tap comes before the lessons have looked at the
            // board. The other two moments wait for the camera step or for the text step of the
            // same lesson.
            if (moment != "before")
            {
                Lessons.Look();
                Assert.True(game.Until(() => moment == "view" ? lessons.IsAt<UI_TutorCameraControl>(TutorStep.Tip_DemonIsland1) : lessons.IsAt<UI_TutorShowTips>(TutorStep.Tip_DemonIsland1)));
            }
            Board.Instance.m_fogMap!.FogAreas[FogGroupID.Z3]!.Tapped();
            Assert.True(game.Until(() => !lessons.IsTutoring(TutorStep.Tip_DemonIsland1)));
            // The pattern yields an area only if it is alive and not yet in its completion phase.
            // Mist that is gone and mist that is just dissolving both pass as null.
            Assert.Null(Board.Instance.GetFogArea(FogGroupID.Z3).Alive() is { m_inCompletionPhase: false } left ? left : null);
            // With the power back at zero, IsOpen can hold only if the opening was remembered and
            // is not worked out from the power.
            DrawnObject.TotalDragonPower = 0;
            Assert.True(DemonIslandManager.Instance.IsOpen);
        });
    }

    internal static GameHost Start(MemoryStore store, string folder)
    {
        // Asked before the host exists, because the running game writes to the same store. A
        // copied store already has the key, so entering and skipping lessons is left out for it.
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        // A stop may lie on either side of the water, so both places count as arrived. Saving must
        // also be unblocked before a test goes on.
        Assert.True(game.Until(static () => (PlayedStart.IsHome() || Game.InDemonIsland) && !QmSaveLoad.BlockSave(true)));
        if (isFirstStart) PlayedStart.SkipLessons(game);
        return game;
    }

    static void CrossAndReturn(GameHost game)
    {
        var lessons = UI_TutorManager.Instance;
        // A stop taken after the crossing begins on the island and goes straight to the checks
        // below.
        if (!Game.InDemonIsland)
        {
            FindBoat(game);
            // The horn may already be counted in the currency or still lie on the board, so 1 + 0
            // and 0 + 1 both pass, while a sum of 2 would mean that a restart gave it twice.
            if (lessons.GetTutorState(TutorStep.Tip_DemonIsland3)) Assert.Equal(1, Currencies.IslandPower + Horns());      // the rudder's, and no second one
            Assert.Null(Board.Instance.GetCell(38, 3));
            DemonIslandManager.Instance.CrossOver();
            Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
            game.Seconds(2);
        }
        Assert.False(lessons.GetTutorState(TutorStep.Tip_DemonIsland3));
        Assert.True(Currencies.IslandPower >= 5 && Currencies.IslandEnergy > 0, $"{Currencies.IslandPower} horns, {Currencies.IslandEnergy} vigour");

        var price = UI_EnergyShop_Btn.Price;
        // A price of zero means that the free helping is still to be had. A stop after the
        // purchase finds another price and skips it, and both ways must end at 200.
        if (price.Amount == 0) Assert.Equal(TradeResult.Done, UI_EnergyShop_Btn.Buy(price));
        Assert.Equal(200, Currencies.IslandEnergy);             // one helping is free, wherever the game was stopped

        DriftlandTests.GoHome(game);
        Assert.True(DemonIslandManager.Instance.CanCrossOver);
        Assert.Null(Board.Instance.GetCell(38, 3));
    }

    /// <summary>Does what the lessons ask for.</summary>
    internal static void FindBoat(GameHost game)
    {
        var player = new Newcomer(game);
        // Each turn does at most one deed and then lets half a second pass, so the limit of 300
        // turns is 150 seconds of game time. The loop ends only when the crossing is possible and
        // no lesson is running.
        for (int halfSeconds = 0; !DemonIslandManager.Instance.CanCrossOver || UI_TutorManager.Instance.IsTutoring(); halfSeconds++)
        {
            Assert.True(halfSeconds < 300, Newcomer.Place);
            // Panels are closed only while no lesson runs, since a lesson may need the panel it
            // has opened.
            if (!UI_TutorManager.Instance.IsTutoring() && UIManager.HasUI()) UIManager.Instance.GetLastShowingUI().Alive()?.ClickCloseBtnEvent();
            else if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland1)
                && UI_TutorManager.Instance._fingelGuide
                && Board.Instance.m_fogMap!.FogAreas.TryGetValue(FogGroupID.Z3, out var mist)) mist.Tapped();
            else if (UI_TutorManager.Instance.IsTutoring() || TomeTip.IsShowing) player.Play();
            else if (!DemonIslandManager.Instance.IsOpen)
            {
                // Reached only when no lesson, panel or tip is showing and the way is still
                // closed. The power is set before the lessons look, so that they find the
                // condition fulfilled.
                DrawnObject.TotalDragonPower = DemonIslandManager.openPowerNeeded;
                Lessons.Look();
            }
            game.Seconds(0.5f);
        }
    }

    /// <summary>
    /// A missing list counts as zero, and horns that are dead or dying are left out.
    /// </summary>
    static int Horns() => DrawnObject.GetDefObject(DemonIslandManager.HornPrefabName)?.Count(static horn => horn is { Dead: false, IsDying: false }) ?? 0;

    /// <summary>
    /// The cases fit a lookup for horn number today + 1: 0 finds row 1, 2 finds row 3, and 3 or 900
    /// lie beyond the numbered rows and fall to row -1.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 0.5f)]
    [InlineData(3, 0.1f)]                                       // that row has no end
    [InlineData(900, 0.1f)]
    public void Each_horn_of_the_day_makes_the_next_one_rarer(int today, float chance) => Fresh.Start(today, chance, static (today, chance) =>
    {
        DemonIslandHornDefinition.Load(DrawnSheet.Of("""
            Item Num | Item Chance
            1 | 1
            3 | 0.5
            -1 | 0.1
            """));
        Assert.Equal(chance, DemonIslandHornDefinition.GetDropChance(today));
    });

    /// <summary>The island's tables name one thing for all areas.</summary>
    [Theory]
    [InlineData("Chest_A2", "Rock_B", "Chest_B_2")]
    [InlineData("Main_A1", "Rock_B", "House_B_1")]
    [InlineData("Chest_A3", "Rock_B", "")]                      // that area has none
    [InlineData("House_A_1", "Rock_B", "House_A_1")]
    public void Names_of_tables_mean_the_thing_of_the_same_area(string name, string from, string expected) => Fresh.Start(name, from, expected, static (name, from, expected) =>
    {
        // Kind and area stand in the categories, the number in Chain Order. Chest_A2 seen from
        // Rock_B therefore means the chest of AlchemyGuild with order 2, which is Chest_B_2, and
        // Main_A1 means its building with order 1. A name that is itself a prefab, such as
        // House_A_1, comes back unchanged.
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Categories | Chain | Key - Chain | Chain Order
            House_A_1 | 1 | 1 | DemonIsland,building,StormPort | a | a | 1
            House_B_1 | 1 | 1 | DemonIsland,building,AlchemyGuild | b | b | 1
            Chest_A_2 | 1 | 1 | DemonIsland,chest,StormPort | c | c | 2
            Chest_B_2 | 1 | 1 | DemonIsland,chest,AlchemyGuild | d | d | 2
            Rock_B | 1 | 1 | DemonIsland,obstacle,AlchemyGuild | e | e | 1
            """));
        Assert.Equal(expected, ComplexDefinition.TryGetParsePrefabName(name, MatchObjectDefinition.GetDefinition(from)) ?? "");
    });
}
