using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Whatever there is can be had without an error. Whether it does what it should is told by the tests of its feature.</summary>
public class EverythingTests
{
    const int DaysUntilAllHasBegun = 65, FramesToGrow = 20;

    static readonly string[] forEyes = ["are pictures the same when painted anew?", "a picture without the interface"];
    static readonly Regex unfinished = new(@" \| |\{[\w#]+\}");      // nobody chose the form for the number, or filled the place

    [Fact]
    public void Everything_opens() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        Time.Ahead = TimeSpan.FromDays(DaysUntilAllHasBegun);
        using var game = PlayedStart.Begin(folder.Path);
        ((NullBackend)App.Backend).FramesForPicture = 1;
        PlayedStart.PlayUntilHome(game);
        GrownCamp.Grow().Forget();
        game.Seconds(5);
        var faults = new List<string>();
        int told = 0;

        foreach (string panel in PanelGallery.All.OrderBy(PanelGallery.PlaceOf)) Try(panel, () => Open(game, panel));
        GoHome(game);
        foreach (var thing in DrawnObject.GetAllDrawnObjects().ToArray()) thing.DestroyDrawnObject_Immediate();
        foreach (string kind in MatchObjectDefinition.Definitions.Keys) Try(kind, () => MakeAndKeep(game, kind));
        foreach (var tool in Features.All.SelectMany(static feature => feature.Tools))
            if (!forEyes.Contains(tool.Name)) Try(tool.Name, () => Use(game, tool));
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Try(string name, Action use)
        {
            try { use(); }
            catch (Exception error) { faults.Add($"{name}: {error}"); }
            foreach (var widget in UiLayout.Shown)
                if (widget is Label { Text: var text } && unfinished.IsMatch(text)) faults.Add($"{name} says \"{text}\"");
            for (; told < game.Errors.Count; told++) faults.Add($"{name}: {game.Errors[told]}");
        }
    });

    static void Open(GameHost game, string panel)
    {
        var opening = PanelGallery.Open(panel);             // closes the one before
        Assert.True(game.Until(() => opening.IsCompleted));
        game.Frames(2);
        if (UIManager.Instance.GetLastShowingUI() is not { } front) return;

        int parts;
        do
        {
            parts = PartsOf(front);
            game.Frames(FramesToGrow);
        }
        while (front && PartsOf(front) > parts);
        UIManager.Instance.ShowStackFirstUI();              // as when a question above it has closed
        game.Frames(FramesToGrow);
        Assert.True(!front || PartsOf(front) <= parts, "it has more parts when it comes back");
    }

    static int PartsOf(PopupUIBase panel)
    {
        var parts = new List<Widget>();
        panel.Node.AllBelow(parts, hidden: true);
        return parts.Count;
    }

    static void MakeAndKeep(GameHost game, string kind)
    {
        var made = DrawnObject.CreateInFreeCell(kind, allowLootOrb: false).Result;
        Assert.NotNull(made);
        game.Frames(2);
        string saved = Tell(made);
        bool isKept = made.ShipRoot == null;                // a ball without gifts is not
        made.DestroyDrawnObject_Immediate();
        game.Frames();
        foreach (var star in DrawnObject.GetAllDrawnObjects().ToArray()) star.DestroyDrawnObject_Immediate();        // it may have fallen into the place
        if (!isKept) return;

        var record = new SaveData_DrawnObject();
        record.Import(new(saved));
        DrawnObject.CurrentLevel!.LoadComplete = false;
        made = DrawnObject.LoadFromSave_Entity(record).Result;
        DrawnObject.CurrentLevel.LoadComplete = true;
        Assert.Equal(saved, Tell(made!));
        game.Frames(2);
        made!.DestroyDrawnObject_Immediate();
    }

    static string Tell(DrawnObject thing) => thing.GetSaveDataObject().Export().ToString();

    static void Use(GameHost game, DeveloperTool tool)
    {
        tool.Run();
        game.Frames(2);
        if (ServicePage.IsOpen) game.Play("0 key Escape");
        Assert.False(ServicePage.IsOpen);
        game.Seconds(0.5f);
        GoHome(game);
    }

    static void GoHome(GameHost game)
    {
        game.Seconds(UIManager.Instance.CloseAllUI());
        Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel));
        if (PlayedStart.IsHome()) return;

        Game.Instance.LoadLevel(Consts.LEVEL_HOME);
        Assert.True(game.Until(PlayedStart.IsHome));
    }
}
