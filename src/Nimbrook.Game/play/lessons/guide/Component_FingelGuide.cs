namespace Nimbrook;

/// <summary>
/// Darkens the world but for a hole, and shows with a hand what is to be done there. Beside the hole only things can be touched for which the lesson gives
/// way; whoever presses elsewhere sees the hand again.
/// </summary>
public sealed class Component_FingelGuide : Component
{
    const float SecondsToDarken = 0.35f, SecondsToTurnView = 0.5f;
    const float RoomForWick = 0.1f;                     // of the view: he stands on its left
    const float AboveFoot = 0.2f;                       // of the thing that is to be tapped
    const int MovesOfHand = 3;                          // then it trusts the player
    const float SecondsOfTrust = 8;                     // and shows it again
    const float SecondsAfterDrag = 1;                   // when it was another thing, or another place

    static readonly Color night = new(0.08f, 0.09f, 0.3f, 0.62f);

    static Component_FingelGuide? shown;

    // of the template
    public Shape dark = null!;
    public Component_FingerMove fingel = null!;
    public Node handTapArrow = null!, doubleTapArrow = null!;

    public Vector2[] polys = [];                        // the corners of the hole, one after the other around it

    List<DrawnObject> things = [];
    string lesson = "";
    DrawnObject? target;                                // to be tapped
    bool hasTakenPress;
    float trusted;

    /// <summary>The finger went down in the dark. Until it is lifted it does nothing.</summary>
    public static bool HasTakenPress => shown && shown.hasTakenPress;

    /// <summary>Who presses beside a small thing means it all the same: nothing else lies in the hole. Null outside of it.</summary>
    public static DrawnObject? MeantAt(Vector2 point) => shown && shown.IsOnTarget(point) ? shown.target : null;

    /// <summary>It lies in the hole.</summary>
    public static bool Shows(Vector2 point) => shown && shown.Node.IsShown && IsPointInPolygon(point.X, point.Y, shown.polys);

    public static bool WantsTapOn(DrawnObject thing) => shown && shown.target == thing;

    protected override void OnShown() => shown = this;

    /// <summary>The hole has four corners in the world. The name is that of the running lesson: it decides what the hand does.</summary>
    public void StartPlay(int guideStep, int guideSubStep, Vector2[]? materialVectors, List<DrawnObject>? objList, bool digHoleMask, string? handPosPanelName)
    {
        Node.WorldPosition = default;                   // all below it is placed in the world
        if (materialVectors is { Length: 4 }) polys = materialVectors;
        (things, lesson, target, hasTakenPress) = (objList?.FindAll(static one => one) ?? [], handPosPanelName ?? "", null, false);
        dark.Mesh = DarkWithHole.Make(digHoleMask ? polys : []);
        dark.Color = night with { A = 0 };
        Tween.Tint(dark, night, SecondsToDarken);
        if (digHoleMask && polys.Length > 0) BringIntoView((polys[0] + polys[2]) / 2);
        ShowHand();
    }

    /// <summary>Wherever the player has looked before, the hole lies in the open middle of the screen.</summary>
    static void BringIntoView(Vector2 place)
    {
        if (CameraManager.Camera is not { } camera || CameraManager.Instance.Alive() is not { } view) return;

        var at = camera.ToScreen(new(place, 0));
        var share = at / new Vector2(Screen.Width, Screen.Height);
        if (share.X is < 0.35f or > 0.8f || share.Y is < 0.35f or > 0.75f) view.MoveTo(Globals.Vec2(camera.ToWorld(at - new Vector2(Screen.Width * RoomForWick, 0))), SecondsToTurnView);
    }

    public void HideTapArrow() => handTapArrow.IsOn = doubleTapArrow.IsOn = false;

    void ShowHand()
    {
        HideTapArrow();
        fingel.Node.IsOn = false;
        trusted = 0;
        if (lesson == "" || things.Exists(static one => one.IsDestroyed)) return;

        if (Enum.TryParse(lesson, out TutorStep step) && TutorialTouch.Of(step) is { } touch && !touch.IsTap(things))
        {
            if (touch.MoveOf(things) is not (var thing, var to)) return;

            fingel.Node.IsOn = true;
            fingel.SetMoveTwoTarget(thing.Position2D, to, thing.Node.Get<Sprite>().Alive()?.Picture);
        }
        else if (things is [var first, ..])
        {
            target = first;
            (lesson == nameof(TutorStep.Tome_Essence) ? doubleTapArrow : handTapArrow).IsOn = true;
            FollowTarget();
        }
    }

    void FollowTarget() => handTapArrow.WorldPosition = doubleTapArrow.WorldPosition = new(target!.Position2D + new Vector2(0, AboveFoot), 0);

    protected override void OnFrame()
    {
        if (InputManager.InputJustPressed()) TakePress();
        else if (!InputManager.MainActionDown && !InputManager.InputJustReleased()) hasTakenPress = false;

        if (MasterObjectMover.IsDraggingObject) (fingel.Node.IsOn, trusted) = (false, SecondsOfTrust - SecondsAfterDrag);
        else if (fingel.PlayTimes >= MovesOfHand) fingel.Node.IsOn = false;
        if (!fingel.Node.IsOn && !target && (trusted += Time.Delta) > SecondsOfTrust) ShowHand();
        if (target) FollowTarget();
        else if (handTapArrow.IsOn || doubleTapArrow.IsOn) HideTapArrow();
    }

    void TakePress()
    {
        hasTakenPress = !IsFree(InputManager.MouseFingerPositionWorldSpace) && !(UI_TutorManager.Instance.CanGiveWay && InputManager.ObjectUnderCursor is { } under && under.IsInADraggableState());
        if (hasTakenPress) ShowHand();
    }

    /// <summary>In the hole, or on a thing that rises above it. While a brookling is to be brought, everywhere.</summary>
    bool IsFree(Vector2 point) =>
        lesson == nameof(TutorStep.Tome_Essence_drag) || IsPointInPolygon(point.X, point.Y, polys) || IsOnTarget(point) || InputManager.ObjectUnderCursor is { } under && things.Contains(under);

    bool IsOnTarget(Vector2 point) => target && (IsPointInPolygon(point.X, point.Y, polys) || target.Node.Get<Sprite>().Alive()?.Bounds.Contains(new(point, target.Node.WorldPosition.Z)) == true);

    /// <summary>A corner on the height of the point counts with the edge above it only.</summary>
    public static bool IsPointInPolygon(float x, float y, Vector2[] points)
    {
        if (points.Length < 4) return false;

        bool isInside = false;
        for (int i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % points.Length]);
            if (a.Y <= y != b.Y <= y && x < a.X + (b.X - a.X) * (y - a.Y) / (b.Y - a.Y)) isInside = !isInside;
        }
        return isInside;
    }
}
