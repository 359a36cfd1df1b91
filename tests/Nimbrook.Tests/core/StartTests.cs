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
    // what the services do, and what the player has to press until he is in his camp
    [InlineData("", "agree, enter")]
    [InlineData("user_get=late", "agree, enter, enter")]
    [InlineData("pieces=3,0,4,1,2", "agree, enter")]
    [InlineData("user_get=none|ok", "agree, enter, enter")]
    [InlineData("user_get=cut|ok", "agree, enter, enter")]
    [InlineData("user_get=0|ok", "agree, enter, enter")]
    [InlineData("user_get={\"code\":1}|ok", "agree, enter, enter")]
    [InlineData("user_get=401|ok", "agree, enter")]
    [InlineData("user_get=401|401|ok", "agree, enter, enter")]
    [InlineData("login=fail|ok", "agree, enter, enter")]
    [InlineData("api_remote_config=none", "agree, enter")]
    [InlineData("api_remote_config=0", "agree, enter")]
    [InlineData("api_remote_config=[]", "agree, enter")]
    [InlineData("api_remote_config=401|ok", "agree, enter")]
    [InlineData("api_remote_config=401", "agree, enter")]
    [InlineData("api_latest_version=0|0|ok", "agree, enter")]
    [InlineData("api_latest_version=0|0|0|0|0|0|0|ok", "ask again, agree, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"1.0.1\",\"version_type\":0}}", "keep this version, agree, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"1.0\"}}", "keep this version, agree, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"1.x.0\"}}", "agree, enter")]
    public void Bad_days_end_in_the_camp(string service, string presses)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start($"{folder["player"]}\n{service}\n{presses}", static given =>
        {
            string[] day = given.Split('\n');
            using var game = Begin(day[0], day[1]);
            Assert.Equal(day[2], PlayUntilHome(game));
        });
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("user_get=ok|none|ok", "try again")]
    [InlineData("login=ok|fail|ok", "try again")]
    public void A_lost_login_leads_back_to_the_same_camp(string service, string presses)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start($"{folder["player"]}\n{service}\n{presses}", static given =>
        {
            string[] day = given.Split('\n');
            using var game = Begin(day[0], $"api_timestamp=401|ok {day[1]}".Trim());
            PlayUntilHome(game);
            game.Seconds(5);
            string before = Tell();
            CloudFuncC.RequestTime();
            Assert.True(game.Until(static () => !IsHome() || Node.Named("Error screen"), atMostSeconds: 10));
            Assert.Equal(day[2], PlayUntilHome(game));
            Assert.Equal(before, Tell());
            game.Seconds(3);
            Assert.False(QmSaveLoad.BlockSave(true));
        });
    }

    /// <summary>What can be pressed on the way, the most urgent first.</summary>
    static readonly (string Word, string Place)[] ways =
    [
        ("try again", "Try again"), ("ask again", "FailContainer/ActionButton"), ("keep this version", "UIPanel_DownLoadLatest/Container/Close"),
        ("agree", "Toggle_ConfirmPolicy"), ("enter", "Btn_Enter"),
    ];

    /// <summary>Presses whatever leads on, and tells what it was.</summary>
    static string PlayUntilHome(GameHost game)
    {
        var pressed = new List<string>();
        for (int halfSeconds = 0; !IsHome() || Node.Named("Error screen"); halfSeconds++)
        {
            Assert.True(halfSeconds < 80, $"no way on after: {string.Join(", ", pressed)}");
            game.Seconds(0.5f);
            var (word, place) = Array.Find(ways, static way => Places.TryFind(way.Place, true, out _) && !(way.Word == "agree" && Node.Named(way.Place)!.Get<Toggle>()!.Value));
            if (word == null || !Places.TryFind(place, true, out var at)) continue;

            pressed.Add(word);
            game.Tap(string.Create(CultureInfo.InvariantCulture, $"{at.X * UiRoot.DesignWidth / Screen.Width},{(Screen.Height - at.Y) * UiRoot.DesignHeight / Screen.Height}"));
        }
        return string.Join(", ", pressed);
    }

    static GameHost Begin(string folder, string service = "", string? level = null)
    {
        var options = new LocalOptions();
        foreach (string option in service.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.True(option.Split('=', 2) is [var name, var value] && options.TrySet(name, value));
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
