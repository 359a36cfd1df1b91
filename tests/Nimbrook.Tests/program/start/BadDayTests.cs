using CorvaneGames.Module.Services.GameBackend;
using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>Whatever the services do or the game comes without, there is a way on.</summary>
public class BadDayTests
{
    [Theory]
    // what the services do, and what the player has to press until he is in his camp
    [InlineData("", "enter")]
    [InlineData("user_get=late", "enter, enter")]
    [InlineData("pieces=3,0,4,1,2", "enter")]
    [InlineData("user_get=none|ok", "enter, enter")]
    [InlineData("user_get=cut|ok", "enter, enter")]
    [InlineData("user_get=0|ok", "enter, enter")]
    [InlineData("user_get={\"code\":1}|ok", "enter, enter")]
    [InlineData("user_get={\"code\":1,\"data\":[]}|ok", "enter, enter")]
    [InlineData("user_get=401|ok", "enter")]
    [InlineData("user_get=401|401|ok", "enter, enter")]
    [InlineData("login=fail|ok", "enter, enter")]
    [InlineData("api_remote_config=none", "enter")]
    [InlineData("api_remote_config=0", "enter")]
    [InlineData("api_remote_config=[]", "enter")]
    [InlineData("api_remote_config={\"code\":1,\"data\":[]}", "enter")]
    [InlineData("api_remote_config=401|ok", "enter")]
    [InlineData("api_remote_config=401", "enter")]
    [InlineData("api_latest_version=0|0|ok", "enter")]
    [InlineData("api_latest_version=401|ok", "enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":[]}|ok", "enter")]
    [InlineData("api_latest_version=0|0|0|0|0|0|0|ok", "ask again, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"99.0.0\",\"version_type\":0}}", "keep this version, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"99.0\"}}", "keep this version, enter")]
    [InlineData("api_latest_version={\"code\":1,\"data\":{\"version\":\"1.x.0\"}}", "enter")]
    [InlineData("""user_get={"code":1,"data":{"IDVerify":"{\"IDVerify\":\"Success\",\"BirthDate\":\"7\"}","OptionTime":"{\"time\":5,\"version\":\"99.0\"}","_playerData":"{\"10\":5}"}}""", "enter, play anyway")]
    public void Bad_days_end_in_the_camp(string service, string presses)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], service, presses, static (folder, service, presses) =>
        {
            using var game = Begin(folder, service);
            Assert.Equal(presses, PlayUntilHome(game));
            Assert.False(LevelManager.Level_BTest);         // the other levels are only for those whom the operator has chosen
        });
    }

    [Fact]
    public void Who_is_unknown_says_who_he_is()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, """user_get={"code":1,"data":{}}""");
            Enter(game);
            const string form = "UIPanel_RealNameVerified/Container/";
            Assert.True(game.Until(static () => Places.TryFind(form + "ActionButton", true, out _), atMostSeconds: 10));
            Node.Named(form + "Name")!.Get<TextField>()!.Text = "Wick";
            Node.Named(form + "ID")!.Get<TextField>()!.Text = "110101199001010017";
            game.Tap(form + "ActionButton");
            Assert.Equal("", PlayUntilHome(game));
        });
    }

    [Fact]
    public void A_version_that_is_too_old_can_only_be_replaced()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder, """api_latest_version={"code":1,"data":{"version":"2.0.0","version_type":1,"download_url":"https://example.org/"}}""");
            game.Seconds(5);
            Assert.True(Places.TryFind("UIPanel_DownLoadLatest/Container/ActionButton", true, out _));
            Assert.False(Places.TryFind("UIPanel_DownLoadLatest/Container/Close", true, out _) || Places.TryFind("Btn_Enter", true, out _));
        });
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("user_get=ok|none|ok", "try again")]
    [InlineData("login=ok|fail|ok", "try again")]
    public void A_lost_login_leads_back_to_the_same_camp(string service, string presses)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], service, presses, static (folder, service, presses) =>
        {
            using var game = Begin(folder, $"api_timestamp=401|ok {service}".Trim());
            PlayUntilHome(game);
            game.Seconds(5);
            string before = Tell();
            CloudFuncC.RequestTime();
            Assert.True(game.Until(static () => !IsHome() || Node.Named("Error screen"), atMostSeconds: 10));
            Assert.Equal(presses, PlayUntilHome(game));
            Assert.Equal(before, Tell());
            game.Seconds(3);
            Assert.False(QmSaveLoad.BlockSave(true));
        });
    }

    sealed class ModuleWithABadDay : IGameBackendServiceModule
    {
        static int starts;

        public void Awake() { if (starts++ == 0) throw new InvalidOperationException("a bad day"); }
        public void Start() { }
        public void Destroy() { }
    }

    [Fact]
    public void A_service_that_fails_is_told_and_can_be_tried_again()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            ContextBuilder.Create().BeginContext(GameBackendServiceConsts.Context.NAME)
                .PutData(GameBackendServiceConsts.Context.KEY__ENABLED_MODULES, new[] { typeof(ModuleWithABadDay), typeof(LiveEventGBSModule) });
            using var game = Begin(folder);
            PlayUntilHome(game);
            QmServices.Init(static () => { });
            game.Seconds(1);
            Assert.False(QmServices.isReady);
            game.Tap("Try again");
            Assert.True(QmServices.isReady);
            Assert.NotNull(GameBackend.LiveEventModule);
        });
    }

    [Fact]
    public void Who_is_denied_can_only_leave_and_loses_nothing()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            game.Seconds(3);
            Remember(folder);
            Game.Instance.GameInBlackBoard();
            game.Seconds(3);
            game.Tap("Quit");
            Assert.True(App.HasEnded);
            Assert.Empty(game.Errors);
        });
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            Assert.Equal("", PlayUntilHome(game));
            Compare(folder);
        });
    }

    [Fact]
    public void A_removed_account_leaves_nothing_behind()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = Begin(folder);
            PlayUntilHome(game);
            game.Seconds(3);
            CloudFuncC.CommonRequest(CloudFuncC.FuncName.User_RemoveAccount, "{}");
            Assert.True(game.Until(static () => App.HasEnded, atMostSeconds: 5));
            Assert.Equal([LocalSaveManager.Single.StatePolicy, LocalSaveManager.Single.LastLoginVersionCode], App.Settings.Entries().Select(static entry => entry.Key).Order(StringComparer.Ordinal).Reverse());
        });
    }

    [Theory]
    // what the game comes without, and what it says
    [InlineData("Prefabs/Vexa/AppLoadRoot/LoadRoot", "The start screen is missing.")]
    [InlineData("Scene__GameLoader", "The game's first scene is missing.")]
    [InlineData("UIPanel_MainPanel", "")]
    [InlineData("AudioPlayer", "")]
    [InlineData("Data/Object_Definitions_encry", "The game's objects could not be read. Your camp is safe.")]
    [InlineData("Data/Goals_encry", "The game's goals could not be read. Your camp is safe.")]
    [InlineData("Data/Tiles_Land_encry", "Your camp could not be opened. Nothing in it is lost.")]
    [InlineData("Data/Levels_encry", "The game's levels could not be read. Your camp is safe.")]
    public void Missing_content_is_told_or_missed(string content, string message)
    {
        using var folder = new TemporaryFolder();
        CopyContentWithout(content, folder["content"]);
        Fresh.Start(folder["content"], message, static (folder, message) =>
        {
            Assets.Folder = folder;
            using var game = Begin(Path.Combine(folder, "player"));
            if (message == "") { PlayUntilHome(game); return; }

            game.Until(static () => Node.Named("Btn_Enter") || Node.Named("Error screen"), atMostSeconds: 10);
            if (!Node.Named("Error screen")) Enter(game);
            Assert.True(game.Until(static () => Node.Named("Error screen"), atMostSeconds: 10));
            Assert.Equal(message, Node.Named("Error screen/Panel/Text")!.Get<Label>()!.Text);
        });
    }

    static void CopyContentWithout(string missing, string folder)
    {
        string original = Path.Combine(AppContext.BaseDirectory, "content");
        foreach (string path in Directory.EnumerateFiles(original, "*", SearchOption.AllDirectories))
        {
            string name = Path.GetRelativePath(original, path), copy = Path.Combine(folder, name);
            if (Path.ChangeExtension(name, null) == missing) continue;

            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            if (name.StartsWith("templates")) File.WriteAllText(copy, File.ReadAllText(path).Replace($"template {missing}\n", "template Unknown\n"));
            else File.CreateSymbolicLink(copy, path);
        }
    }

    /// <summary>It was closed, or writes into a file on a full disk.</summary>
    [Fact]
    public void What_the_terminal_refuses_is_dropped()
    {
        var (terminal, said) = (Console.Error, new List<string>());
        Log.Written += said.Add;
        Console.SetError(new ClosedTerminal());
        try { Log.Info("is anybody there?"); }
        finally
        {
            Console.SetError(terminal);
            Log.Written -= said.Add;
        }
        Assert.Contains("is anybody there?", said);
    }

    sealed class ClosedTerminal : StringWriter
    {
        public override void Write(char[] buffer, int index, int count) => throw new IOException();
        public override void Write(string? text) => throw new IOException();
        public override void WriteLine(string? text) => throw new IOException();
    }
}
