using Nimbrook.Engine;
using Nimbrook.Local;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What the local services do for somebody beside his game: answer him, tell him something later, and take over his pictures.</summary>
public class DeskTests
{
    [Fact]
    public void A_question_is_answered_and_counted_until_it_was_read() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, new(2026, 3, 2, 9, 0, 0));
        AIHelpC.ShowAIHelp("test");
        game.Play("0.2 type My yard is full of stone\n+0.2 key Enter\n+0.5 tap Done");
        Assert.Equal(0, AIHelpC.UnreadReplies);
        Assert.True(game.Until(static () => AIHelpC.UnreadReplies == 1));

        AIHelpC.ShowAIHelp("test");
        game.Seconds(0.5f);
        Assert.Contains(Everywhere.All<Label>(hidden: false), static label => label.Text == LanguageManager.GetText("Tip/Body/Tip_StoneFull"));
        game.Tap("Done");
        game.Seconds(0.5f);
        Assert.Equal(0, AIHelpC.UnreadReplies);
        Assert.Empty(game.Errors);
    });

    sealed class HeardSdk(LocalSdk local) : Engine.Platform.INativeSdk
    {
        public readonly List<string> Pushed = [];

        public event Action<string, string>? Message { add => local.Message += value; remove => local.Message -= value; }
        public void Dispose() => local.Dispose();

        public object? Call(string method, params object?[] arguments)
        {
            if (method == "push") Pushed.Add((string)arguments[0]!);
            if (method == "cancelAllNotification") Pushed.Clear();
            return local.Call(method, arguments);
        }
    }

    [Fact]
    public void Who_looks_elsewhere_hears_of_full_energy_once_a_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        var sdk = new HeardSdk(new(Path.Combine(folder.Path, "platform")));
        using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = sdk, Seed = 5 });
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var (minutes, isPlanned) in new[] { (0, true), (600, true), (600, false) })       // he is back too early, then late enough
        {
            Currencies.SetCurrencyAmount(CurrencyID.Energy, Currencies.GetCurrencyCaps(CurrencyID.Energy) - 1, true);
            Background.SetPaused(true);
            Assert.Equal(isPlanned, sdk.Pushed.Contains("LevelEnergy"));
            TimeC.Server.GetServerTimeSuccess(TimeC.Cn.GetEpochTimestampFromNow(second: false) + minutes * 60_000);
            Background.SetPaused(false);
            Assert.Empty(sdk.Pushed);
        }
    });

    [Theory]
    [InlineData(900, 300, true)]
    [InlineData(1, 1, true)]
    [InlineData(0, 0, false)]                           // a text
    [InlineData(900, 300, false)]                       // cut off
    public void Only_whole_pictures_are_taken_over_and_become_small_squares(int width, int height, bool isTaken)
    {
        using var folder = new TemporaryFolder();
        File.WriteAllLines(folder["case"], [$"{width}", $"{height}", $"{isTaken}"]);
        Fresh.Start(folder.Path, static folder =>
        {
            string[] row = File.ReadAllLines(Path.Combine(folder, "case"));
            string file = Path.Combine(folder, "own.png");
            if (row[0] == "0") File.WriteAllText(file, "no picture");
            else
            {
                using var picture = new SKBitmap(int.Parse(row[0]), int.Parse(row[1]));
                using var written = File.Create(file);
                picture.Encode(written, SKEncodedImageFormat.Png, 100);
                if (row[2] == "False") written.SetLength(written.Length / 2);
            }
            using var game = PlayedStart.Begin(folder, "album=" + file);
            var names = new List<string>();
            AndroidBridge.Instance.changeHead = names.Add;
            game.Seconds(2);
            QuenbySdk.OpenAlbum();
            Assert.True(game.Until(() => names.Count > 0));
            Assert.Equal(row[2] == "True", names[0] != "");
            if (names[0] == "") return;

            using var copy = SKBitmap.Decode(Path.Combine(folder, "images", names[0]));
            Assert.Equal((512, 512), (copy.Width, copy.Height));
        });
    }
}
