using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>At the very first start the title waits for what it shows, the camp for what is seen in the first minutes, and the rest is drawn last.</summary>
public class FirstPicturesTests
{
    const float SecondsOfStory = 120, SecondsOfMinutes = 20, SecondsOfPatience = 60;

    static readonly string[] lists = ["first-title.txt", "first-story.txt", "first-minutes.txt", "first-hour.txt"];

    [Fact]
    public void What_is_seen_first_is_drawn_first()
    {
        var listed = lists.SelectMany(static list => File.ReadAllLines(FileOf(list))).ToHashSet();     // chance decides what comes a minute later
        string[] missing = [.. Play().Take(3).SelectMany(static names => names).Where(name => !listed.Contains(name))];
        Assert.True(missing is [], $"the lists lack {string.Join(' ', missing)}. ./test --explicit only --filter-class '*FirstPicturesTests' writes them anew");
    }

    [Fact(Explicit = true)]
    public void Writes_down_what_is_seen_first()
    {
        HashSet<string> known = [];
        foreach (var (list, names) in lists.Zip(Play())) File.WriteAllLines(FileOf(list), names.Where(known.Add).Order(StringComparer.Ordinal));
    }

    static string FileOf(string list) => Path.Combine(SourceContent.Repository, "content/names", list);

    /// <summary>What was seen in the title, in the story, in the first minutes, and until the second islet is there.</summary>
    static string[][] Play()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(Path.Combine(folder, "player"));
            Assert.True(game.Until(static () => Node.Named("Btn_Enter")));
            GameStartUIC.Instance!.SetProgress(true);       // of the drawing
            game.Seconds(10);
            GameStartUIC.Instance!.SetProgress(false);
            App.ShowError("", ("Okay", static () => { }));  // the disk may be full
            game.Seconds(1);
            game.Tap("Okay");
            WriteDown(folder, 0);

            ChangeAnimation.IsLeftOut = false;
            PlayedStart.PlayUntilHome(game);
            Assert.True(game.Until(static () => Node.Named("UIPanel_Opening")));
            WriteDownStory(folder, 0);                      // begins as soon as the title is left
            Assert.True(game.Until(static () => !ChangeAnimation.IsDue, SecondsOfStory));
            WriteDownStory(folder, 1);
            Assert.True(game.Until(static () => !Node.Named("UIPanel_Opening")));
            var newcomer = new Newcomer(game);
            double end = App.Backend.Now + SecondsOfMinutes;
            newcomer.PlayUntil(() => App.Backend.Now >= end, SecondsOfPatience);
            Assert.True(game.Until(newcomer.LookAtSettings));
            newcomer.NearlyLeave();
            WriteDown(folder, 2);

            newcomer.PlayUntil(static () => LevelDataManager.GetLevel1Data()!.EverCompleted && PlayedStart.IsHome(), SecondsOfPatience);
            Assert.True(game.Until(static () => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Count > 0));
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_ElvesBook);   // Wick shows it soon
            game.Seconds(2);
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_UberShop);    // he may look into it by himself
            game.Seconds(2);
            Game.Instance.LoadLevel("Level_1_2");
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_1_2" && Game.GameState == GameStateID.InLevel));
            game.Seconds(2);
            WriteDown(folder, 3);
        });
        return [.. lists.Select(list => File.ReadAllLines(folder[list]))];
    }

    /// <summary>By the names of drawings: a figure is drawn with all its parts, a thing with its shadow. What can be touched looks otherwise then.</summary>
    static void WriteDown(string folder, int list)
    {
        var pictures = Assets.Atlases.SelectMany(static atlas => atlas.Pictures.Values).ToLookup(static picture => picture.Pixels?.Page != null, static picture => picture.Address.Split('.')[0]);
        HashSet<string> seen = [.. pictures[true]];
        File.WriteAllLines(Path.Combine(folder, lists[list]), seen.Concat(pictures[false].Where(name => seen.Contains(Untouched(name)))).Distinct());
    }

    /// <summary>The land behind it is not to be seen yet.</summary>
    static void WriteDownStory(string folder, int list)
    {
        var panel = Node.Named("UIPanel_Opening")!;
        var images = new List<Image>();
        var sparks = new List<Particles>();
        panel.AllBelow(images);
        panel.AllBelow(sparks);
        var pictures = images.Select(static image => image.Picture).Concat(sparks.Select(static one => one.Picture)).OfType<Picture>();
        File.AppendAllLines(Path.Combine(folder, lists[list]), pictures.Select(static picture => picture.Address.Split('.')[0]).Distinct());
    }

    static string Untouched(string picture) => picture.Split('_')[^1] switch
    {
        "pressed" => picture[..^"_pressed".Length],
        "on" => picture[..^"on".Length] + "off",
        "off" => picture[..^"off".Length] + "on",
        _ => "",
    };
}
