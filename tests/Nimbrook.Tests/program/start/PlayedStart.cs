using System.Globalization;
using Brevin;
using Brevin.MiniGame;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Begins the game as the program does, with its services, and plays it into the camp.</summary>
static class PlayedStart
{
    public static GameHost Begin(string folder, string service = "", string? level = null, bool isMini = false, AppId? channel = null)
    {
        StoreFolder.SurvivesPowerCuts = false;
        var options = new LocalOptions { Channel = (int?)channel };
        options.TrySet("shop", "free");
        foreach (string option in service.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.True(option.Split('=', 2) is [var name, var value] && options.TrySet(name, value));
        var sdk = new LocalSdk(Path.Combine(folder, "platform"), options);
        return GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = isMini ? new MiniRoad(sdk) : sdk, DataFolder = folder, Level = level, Seed = 5 });
    }

    /// <summary>He has come home, and what he does from here on is kept.</summary>
    public static GameHost AtHome(string folder, string service = "")
    {
        var game = Begin(folder, service);
        PlayUntilHome(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        return game;
    }

    public static void Enter(GameHost game) => game.Tap("Btn_Enter");

    /// <summary>Begins on an islet, and is there.</summary>
    public static GameHost EnterIslet(string folder, string islet)
    {
        var game = Begin(folder, level: islet);
        Enter(game);
        Assert.True(game.Until(() => IsPlaying(islet), atMostSeconds: 30));
        return game;
    }

    public static bool IsPlaying(string level) => Game.CurrentLevelID == level && Game.HasResetMainPanel && Game.Instance.CurrentLevel!.m_state == LevelStateID.Playing;

    public static bool IsHome() => Game.GameState == GameStateID.InLevel && Game.InHomeCampArea;

    /// <summary>The next days begin, and he is there on each of them.</summary>
    public static void Sleep(int nights)
    {
        for (int night = 0; night < nights; night++)
        {
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(TimeC.Cn.Now.Date.AddDays(1), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            LocalDB.CheckNewDay();
        }
    }

    /// <summary>What has a button beside the land is pressed, and in the camp the card that leads there.</summary>
    public static void Press(GameHost game, string button)
    {
        var feature = Features.All.SelectMany(static feature => feature.Buttons).First(one => one.Name == button);
        if (Game.Instance.CurrentLevel is { Data.HasShelves: true } && feature.Shelf != Shelf.None)
        {
            Assert.Contains(feature, UIPanel_MainPanel.On(feature.Shelf));
            feature.Tapped!();
        }
        else
        {
            CommonUISystem.Instance.mainPanel!.BringOut(button);
            game.Seconds(1);
            game.Tap(button);
        }
    }

    /// <summary>For whatever is about somebody who has had them. He stands in his camp.</summary>
    public static void SkipLessons(GameHost game)
    {
        GrownCamp.SkipLessons();
        game.Seconds(3);
        TomeTip.ForceComplete();
    }

    /// <summary>Takes what passes and driftlands have sent. What a place on a board brings is counted where boards are.</summary>
    public static void OpenPost(bool withPlaces = false)
    {
        foreach (var mail in LocalDB.LocalMailList.Where(mail => withPlaces || !mail.Words.StartsWith("Place ", StringComparison.Ordinal))) MailC.Instance.Receive(mail).Forget();
    }

    public static void Remember(string folder) => File.WriteAllText(folder + ".txt", Tell());
    public static void Compare(string folder) => Assert.Equal(File.ReadAllText(folder + ".txt"), Tell());

    /// <summary>The wallet, settings and discoveries, and each thing of the place with its cell.</summary>
    public static string Tell()
    {
        var things = DrawnObject.GetAllDrawnObjects().Where(static thing => thing.m_metaCell != null).OrderBy(static thing => thing.m_guid)
            .Select(static thing => string.Create(CultureInfo.InvariantCulture, $"{thing.m_guid} {thing.Definition!.PrefabName} {thing.m_metaCell!.Anchor.m_xIndex},{thing.m_metaCell.Anchor.m_yIndex}"));
        string wallet = $"{Currencies.Emblems}/{Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems)} {Currencies.Stone} {Currencies.Energy}";
        return $"{wallet} {Game.Instance.musicVolume} {SaveData_ObjectDefState.GetSaveDataObject().Export()}\n" + string.Join('\n', things);
    }

    /// <summary>What can be pressed on the way, the most urgent first.</summary>
    static readonly (string Word, string Place)[] ways =
    [
        ("try again", "Try again"), ("play anyway", "Play anyway"), ("ask again", "FailContainer/ActionButton"), ("keep this version", "UIPanel_DownLoadLatest/Container/Close"),
        ("enter", "Btn_Enter"),
    ];

    /// <summary>Presses whatever leads on, and tells what it was.</summary>
    public static string PlayUntilHome(GameHost game)
    {
        var pressed = new List<string>();
        for (int halfSeconds = 0; !IsHome() || Node.Named("Error screen"); halfSeconds++)
        {
            Assert.True(halfSeconds < 80, $"no way on after: {string.Join(", ", pressed)}");
            game.Seconds(0.5f);
            var (word, place) = Array.Find(ways, static way => Places.TryFind(way.Place, true, out _));
            if (word == null || !Places.TryFind(place, true, out var at)) continue;

            pressed.Add(word);
            game.Tap(string.Create(CultureInfo.InvariantCulture, $"{at.X * UiRoot.DesignWidth / Screen.Width},{(Screen.Height - at.Y) * UiRoot.DesignHeight / Screen.Height}"));
        }
        return string.Join(", ", pressed);
    }
}
