namespace Nimbrook;

/// <summary>
/// What can be done with a thing of the Far Shore, right above it. There is one at a time. A touch beside it and the thing sends it away,
/// and so does Escape.
/// </summary>
public abstract class Component_WorldPopup : OutsideTap
{
    const float SecondsToCome = 0.22f, SecondsToGo = 0.13f, SecondsUntilView = 0.1f;
    const float GlideSpeed = 0.045f;
    const float BesideEdge = 1 / 9f, BesideTasks = 0.2f, BelowTop = 0.15f;      // of the screen: there it would be hard to read

    static readonly Vector3 fullSize = Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(1.6f, 1.6f, 1);
    static readonly TutorStep[] lessonsAboutIt = [
        TutorStep.Tip_DemonIsland_Build, TutorStep.Tip_DemonIsland_Horn, TutorStep.Tip_DemonIsland_Obstacle, TutorStep.Tip_DemonIsland_Mine,
        TutorStep.Tip_DemonIsland_EvilFog];
    static Component_WorldPopup? current;

    ReadableSign sign = null!;
    float higher;
    bool isLeaving;
    Node? finger;

    public DrawnObject BindObject { get; private set; } = null!;

    /// <summary>Null, and reported, without a template.</summary>
    protected static T? Open<T>(DrawnObject over, string template, float higher = 0) where T : Component_WorldPopup
    {
        if (PrefabDB.Find(template).Alive()?.Create(Board.InOverWorldUI) is not { } made) return null;

        RemovePopWorldUI();
        var popup = made.Get<T>()!;
        (popup.BindObject, popup.higher, current) = (over, higher + over.TopAboveRoot, popup);
        popup.sign = made.Add<ReadableSign>();
        var full = popup.sign.Begin(fullSize);
        popup.Follow();
        UIPanel_MainPanel.Current?.ObjectInfoBar.Alive()?.ForceUpdataCurrent_ShowInfo();
        made.Scale = Vector3.Zero;
        Tween.Scale(made, full, SecondsToCome).With(Ease.OutBack);
        popup.SeeItWhole(SecondsToCome + SecondsUntilView);
        return popup;
    }

    /// <summary>The one that is open goes, unless a lesson explains it.</summary>
    public static void RemovePopWorldUI()
    {
        if (!IsExplained) current.Alive()?.Leave();
    }

    public static bool IsOpenOver(DrawnObject thing) => current is { IsDestroyed: false, isLeaving: false } open && open.BindObject == thing;

    public static bool IsAnyOpen => current is { IsDestroyed: false, isLeaving: false };

    static bool IsExplained => UI_TutorManager.Instance.IsTutoring() && Array.Exists(lessonsAboutIt, UI_TutorManager.Instance.IsTutoring);

    protected override bool IsListening => !isLeaving && !IsExplained;

    /// <summary>Whoever taps the thing itself again wants it to stay.</summary>
    protected override bool IsTappedBeside() => base.IsTappedBeside() && InputManager.ObjectUnderCursor != BindObject;

    public override void Hide() => Leave();

    protected void Leave()
    {
        if (isLeaving) return;

        isLeaving = true;
        if (current == this) current = null;
        Tween.Stop(Node);
        Tween.Scale(Node, Vector3.Zero, SecondsToGo).With(Ease.InQuad).Then(() => Node.Destroy());
        WasLeft();
    }

    /// <summary>The thing may show its own signs again.</summary>
    protected virtual void WasLeft() => BindObject.Alive()?.WakeUp();

    /// <summary>For a lesson.</summary>
    public void TryAddArrow()
    {
        if (finger || PrefabDB.Find(Consts.DemonIslandTutorArrow).Alive()?.Create(Node) is not { } made) return;

        finger = made;
        (made.Position, made.Scale) = (new(40, 84, 0), new(200));
    }

    protected override void OnLateFrame()
    {
        if (BindObject.Alive() is not { Idle: true } thing || MasterObjectMover.Instance.IsDragObject(thing)) Leave();
        else Follow();
    }

    void Follow() => Node.WorldPosition = new(BindObject.X, BindObject.Y + higher + sign.Rise, 0);

    /// <summary>As soon as the view rests: it may still be on its way to the thing.</summary>
    void SeeItWhole(float seconds) => DelayInvoke.DelayDo(() =>
    {
        if (IsDestroyed || isLeaving || CameraManager.Instance.Alive() is not { } view) return;

        if (view.State == CameraStateID.Idle) MoveIntoView(view);
        else SeeItWhole(SecondsUntilView);
    }, seconds);

    void MoveIntoView(CameraManager view)
    {
        if (Camera.Main.Alive() is not { } camera || Node.Get<Widget>() is not { } frame) return;

        var corners = frame.WorldCorners;
        Vector2 low = Globals.Vec2(camera.ToWorld(new(Screen.Width * BesideTasks, 0))), high = Globals.Vec2(camera.ToWorld(new(Screen.Width * (1 - BesideEdge), Screen.Height * (1 - BelowTop))));
        var beyond = Vector2.Max(corners[2] - high, default) + Vector2.Min(corners[0] - low, default);
        if (beyond != default) view.SwoopTo(Globals.Vec2(view.Node.WorldPosition) + beyond, speed: GlideSpeed);
    }
}
