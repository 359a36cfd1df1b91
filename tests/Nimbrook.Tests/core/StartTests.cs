using System.Globalization;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>From the first scene to the camp, with the services that the program has.</summary>
public class StartTests
{
    [Fact]
    public void The_player_finds_his_game_again_even_without_his_saves()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Currencies.MakeSureCapIsAtLeast(CurrencyID.Emblems, 500);
            Currencies.Credit(CurrencyID.Emblems, 123, false, "test");
            DrawnObject.GetAllDrawnObjects().Find(static thing => thing.m_metaCell != null)!.DestroyDrawnObject(DeathReasonID.Sold);
            MatchObjectDefinition.Definitions.Values.First(static kind => kind.m_discoveryState == DiscoveryItemStateID.Undiscovered).m_discoveryState = DiscoveryItemStateID.JustDiscoveredAndUnlockable;
            Game.Instance.musicVolume = 0.25f;
            game.Seconds(5);
            Remember(folder);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));     // nobody has to press anything
            Compare(folder);

            Currencies.Credit(CurrencyID.Emblems, 50, false, "test");
            Game.Instance.ReloadFromSave(null);                     // as when another log-in brings its saves
            Assert.True(game.Until(static () => !IsHome(), atMostSeconds: 5) && game.Until(IsHome, atMostSeconds: 10));
            Compare(folder);
            Assert.Empty(game.Errors);
        });
        Directory.Delete(Path.Combine(folder["player"], "save"), recursive: true);
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            Compare(folder);
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void Who_quits_in_a_level_goes_on_in_it()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, level: "Level_1_1");
            Enter(game);
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_1" && Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
            game.Seconds(5);
            Remember(folder);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
            Assert.Equal("Level_1_1", Game.CurrentLevelID);
            Compare(folder);
        });
    }

    [Theory]
    // what the services do, and what the player does
    [InlineData("", "")]
    [InlineData("user_get=late", "")]
    [InlineData("pieces=3,0,4,1,2", "")]
    [InlineData("user_get=none|ok", "enters again")]
    [InlineData("user_get=cut|ok", "enters again")]
    [InlineData("user_get=0|ok", "enters again")]
    [InlineData("user_get={\"code\":1}|ok", "enters again")]
    [InlineData("login=fail|ok", "enters again")]
    [InlineData("api_remote_config=none", "")]
    [InlineData("api_remote_config=0", "")]
    [InlineData("api_remote_config=[]", "")]
    [InlineData("api_latest_version=0|0|ok", "waits")]
    public void Bad_days_end_in_the_camp(string service, string player)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start($"{folder["player"]}\n{service}\n{player}", static given =>
        {
            string[] day = given.Split('\n');
            using var game = Begin(day[0], day[1]);
            if (day[2] == "waits") game.Seconds(10);    // until there is a button
            Enter(game);
            if (day[2] == "enters again")
            {
                Assert.False(game.Until(IsHome, atMostSeconds: 10));
                game.Tap("Btn_Enter");
            }
            Assert.True(game.Until(IsHome, atMostSeconds: 20));
        });
    }

    static GameHost Begin(string folder, string service = "", string? level = null)
    {
        var options = new LocalOptions();
        if (service.Split('=', 2) is [var name, var value]) Assert.True(options.TrySet(name, value));
        return GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), DataFolder = folder, Level = level, Seed = 5 });
    }

    static void Enter(GameHost game)
    {
        game.Tap("Toggle_ConfirmPolicy");
        game.Tap("Btn_Enter");
    }

    static bool IsHome() => Game.GameState == GameStateID.InLevel && Game.InHomeCampArea;

    static void Remember(string folder) => File.WriteAllText(folder + ".txt", Tell());
    static void Compare(string folder) => Assert.Equal(File.ReadAllText(folder + ".txt"), Tell());

    /// <summary>The wallet, settings and discoveries, and each thing of the place with its cell.</summary>
    static string Tell()
    {
        var things = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.m_metaCell != null).OrderBy(static thing => thing.m_guid)
            .Select(static thing => string.Create(CultureInfo.InvariantCulture, $"{thing.m_guid} {thing.Definition!.PrefabName} {thing.m_metaCell!.Anchor.m_xIndex},{thing.m_metaCell.Anchor.m_yIndex}"));
        return $"{Currencies.Emblems}/{Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems)} {Currencies.Stone} {Currencies.Energy} {Game.Instance.musicVolume} {SaveData_ObjectDefState.GetSaveDataObject().Export()}\n" + string.Join('\n', things);
    }
}
