namespace Nimbrook;

// The dark above the land. What is to be touched is lifted above it, and the interface steps back.
public sealed partial class UI_TutorManager
{
    const string Guide = "yinying", Marks = "Lessons/Marks", Interface = "the interface", View = "the view", Zooming = "zooming";

    readonly List<(Drawing Drawing, Layer Before)> lifted = [];

    public Component_FingelGuide? _fingelGuide { get; private set; }

    /// <summary>The land is dark but for a hole with four corners. A mask that is there already goes first.</summary>
    public void ShowWorldMask(Vector2[] hole, List<DrawnObject>? targets, bool digHoleMask)
    {
        if (_fingelGuide) HideWorldMask(keepsWords: true);
        HideMask();
        if (PrefabDB.Find(Guide).Alive()?.Create() is not { } made) return;

        Borrow(Interface, static () => GuiManager.UICamera is not { IsOn: false }, static on => { if (GuiManager.UICamera is { } camera) camera.IsOn = on; }, false);
        HoldView();
        if (targets != null) Lift(targets);
        _fingelGuide = made.Get<Component_FingelGuide>();
        _fingelGuide.Alive()?.StartPlay(0, 0, hole, targets, digHoleMask, CurrentRunningTutorData_?.Name);
        if (targets == null || TutorialTouch.Of(currentTutorStep)?.MoveOf(targets) is not (var thing, var to)) return;

        if (!targets.Contains(thing)) Lift([thing]);
        Assets.Get<Template>(Marks).Alive()?.Create(made).Get<MoveMarks>().Alive()?.Show(thing.Position2D, to, targets.Where(other => other != thing).Select(static other => other.Position2D));
    }

    public void HideWorldMask(bool keepsWords = false)
    {
        if (!keepsWords) guideTomeTipDlg.Alive()?.ForceHide();      // the last ones have been understood
        if (!_fingelGuide && lifted.Count == 0) return;

        GiveBack(Interface);
        _fingelGuide.Alive()?.Node.Destroy();
        _fingelGuide = null;
        for (int i = lifted.Count - 1; i >= 0; i--)     // some were lifted twice
            if (lifted[i].Drawing) lifted[i].Drawing.Layer = lifted[i].Before;
        lifted.Clear();
    }

    /// <summary>The player moves it again when the tutorial is over.</summary>
    public void HoldView()
    {
        Borrow(View, static () => CameraManager.Instance.Alive()?.isLocked == true, static locked => { if (CameraManager.Instance) CameraManager.Instance.isLocked = locked; }, true);
        Borrow(Zooming, static () => InputManager.IsZoomDisabled, static off => InputManager.IsZoomDisabled = off, true);
    }

    public void ReleaseView()
    {
        GiveBack(View);
        GiveBack(Zooming);
    }

    /// <summary>Above the dark, until that goes or the tutorial ends.</summary>
    public void Lift(List<DrawnObject> things)
    {
        foreach (var thing in things)
        {
            if (!thing) continue;

            thing.SetLifted(false);                     // the layers that it comes back to are its own
            Lift(thing.m_root!);
        }
    }

    public void Lift(Node thing)
    {
        var drawings = new List<Drawing>();
        thing.AllBelow(drawings, hidden: true);
        foreach (var drawing in drawings)
        {
            lifted.Add((drawing, drawing.Layer));
            drawing.Layer = Layer.ScreenUI;
        }
    }
}
