/*
 * Runs the UI manager on a headless game host and plays short scripts of opening and closing
 * against it. Panel builds the nodes for a name on first use and wires the ToldPanel there to the
 * list Told, and Play looks its panels up through it. The overrides in ToldPanel turn each hook of
 * the panel's life into one entry such as "a comes". A test plays its steps and then compares Told
 * with the order it expects, or Stack with what is showing.
 */
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>The interface without a game, and panels that write down what they are told.</summary>
sealed class PanelStage : IDisposable
{
    readonly GameHost host = GameHost.Headless(new(typeof(Game).Assembly, "CommonUIRoot"));
    readonly Dictionary<string, ToldPanel> panels = [];

    public readonly List<string> Told = [];
    public static UIManager Manager => UIManager.Instance;

    /// <summary>Its first letter is its template.</summary>
    public ToldPanel Panel(string name)
    {
        // The same name must give the same panel, or "open a, close a" would close another one
        // than it opened.
        if (panels.TryGetValue(name, out var known)) return known;

        var node = new Node(name, UIManager.GetUIParent(UILayer.Normal)) { IsOn = false };
        new Node("BgMask", new Node("BgMaskContainer", node));
        new Node("Container", node);
        node.Child("BgMaskContainer")!.Add<Widget>();
        var panel = node.Add<ToldPanel>();
        // Panels "a" and "a2" both get the template "a" but stay two panels with separate entries.
        panel.SetUIInfo(name[..1]);
        panel.SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Eternal);
        panel.Told = hook => Told.Add($"{name} {hook}");
        return panels[name] = panel;
    }

    /// <summary>"open a", "close a", "close all" or a number of seconds.</summary>
    public void Play(string steps)
    {
        // A step that is no command is read as seconds, so "open a, 0.5, close a" lets half a
        // second pass in between.
        foreach (string step in steps.Split(", "))
            if (step == "close all") Manager.CloseAllUI();
            else if (step.StartsWith("open ")) Manager.OpenUIPanel(Panel(step[5..]));
            else if (step.StartsWith("close ")) Manager.CloseUIPanel(Panel(step[6..]));
            else host.Seconds(float.Parse(step));
    }

    /// <summary>From front to back, with a star at each that can be seen.</summary>
    public string Stack => string.Join(' ', Manager.GetAllShowingUI().Select(static panel => panel.Node.Name + (panel.Node.IsShown && panel._mainContainer!.Scale.X > 0.9f ? "*" : "")));

    public void Tap(string place) => host.Tap(place);
    public void Touch(string lines) => host.Play(lines);
    public void Seconds(float seconds) => host.Seconds(seconds);
    public void Dispose() => host.Dispose();
}

sealed class ToldPanel : PopupUIBase
{
    public Action<string> Told = null!;
    /// <summary>
    /// Runs after "refresh" has been written down, so whatever it sets off appears later in the
    /// list.
    /// </summary>
    public Action? Refreshing;
    public bool IsGeneral { set => isGenerialPopup = value; }
    public bool IsOfShelves;
    public override bool IsShelf => IsOfShelves;

    public override void OnRefresh()
    {
        Told("refresh");
        Refreshing?.Invoke();
    }

    public override void OnShowBegin()
    {
        Told("comes");
        // The entry "bad comes" is written before the throw, so a test can see how far the panel
        // got.
        if (Node.Name == "bad") throw new InvalidOperationException("bad panel");
    }
    public override void OnShowEnd() => Told("is there");
    public override void OnHideBegin() => Told("goes");
    public override void OnHideEnd() => Told("is gone");
    public override void OnRemove() => Told("removed");
}
