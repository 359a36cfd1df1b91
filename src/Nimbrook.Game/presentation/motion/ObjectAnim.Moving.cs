namespace Nimbrook;

// What is seen while things are picked up, moved aside and tapped. Each ends where the object rests.
public static partial class ObjectAnim
{
    const string Lift = "Lift", Push = "Push", Grabbed = "Grabbed_ObjectAnim", TappedName = "ObjectOnTapBehaviorSuccess";
    const float GrabSeconds = 1.5f, GrabGrowth = 0.2f;
    const float PushCells = 0.3f, PushSeconds = 0.3f, BackSeconds = 0.2f;
    const float JitterSeconds = 0.3f, JitterX = 0.6f, JitterY = 0.2f;
    const float DieSeconds = 0.6f;
    const float LiftSeconds = 0.14f;

    static readonly Vector3 liftedBy = new(0, 0.2f, -1);

    /// <summary>Up to the finger or down again. Its shadow stays on the ground, and it comes before what lies around it.</summary>
    public static void PlayLifted(DrawnObject obj, bool isUp)
    {
        Tween.Stop(obj.Node, Lift);
        Tween.Move(obj.Node, isUp ? liftedBy : default, LiftSeconds).With(isUp ? Ease.OutBack : Ease.OutQuad).Named(Lift);
        if (obj.Node.Child("Shadow") is not { } shadow) return;

        Tween.Stop(shadow, Lift, finish: true);
        Tween.MoveBy(shadow, isUp ? -liftedBy : liftedBy, LiftSeconds).Named(Lift);
    }

    public static void PlayGrabbed(DrawnObject obj)
    {
        if (Tween.Count(obj.Node, kind: "Scale") + Tween.Count(obj.Node, kind: "PunchScale") > 0) return;

        obj.RestoreLocalScale();
        Tween.PunchScale(obj.Node, new(GrabGrowth, GrabGrowth, 0), GrabSeconds).Named(Grabbed);
    }

    /// <summary>Aside, away from the middle of what is held over it. It stays there until StopPushed.</summary>
    public static void PlayPushed(DrawnObject pushedObj, MetaCell? pushZone)
    {
        if (pushedObj.m_localPositionAnimTarget is not { } moved) return;

        HoldStill(pushedObj);
        bool toLeft = pushedObj.m_metaCell is not { } place || place.OverlapsLeftwardOn(pushZone);
        Tween.Stop(moved, Push);
        Tween.Move(moved, pushedObj.m_originalPosition + new Vector3(Board.MapGridToWorld(toLeft ? -PushCells : PushCells, 0), 0), PushSeconds).Named(Push);
    }

    public static void StopPushed(DrawnObject pushedObj)
    {
        if (pushedObj.m_localPositionAnimTarget is not { } moved) return;

        Tween.Stop(moved, Push);
        Tween.Move(moved, pushedObj.m_originalPosition, BackSeconds).Named(Push);
    }

    public static void PlayTapBehaviorJitter(DrawnObject target)
    {
        Flasher.FlashWhite(target);
        if (target.m_localPositionAnimTarget is { } moved && Tween.Count(moved, TappedName) == 0)
            Tween.PunchMove(moved, new(Globals.Random(0, JitterX), Globals.Random(0, JitterY), 0), JitterSeconds).Named(TappedName);
    }

    /// <summary>Without swaying or hovering, until it is back at its place.</summary>
    static void HoldStill(DrawnObject one) => one.Node.Get<Component_BaseAnimTween>().Alive()?.StopAnim();

    public static void PlayDieFromTimeout(DrawnObject obj)
    {
        if (obj.m_root) Tween.Scale(obj.m_root, new(0.001f), DieSeconds).Named("DieFromTimeout");
    }

    public static void EaseToRestingScale(DrawnObject obj) => Tween.Scale(obj.Node, obj.m_restingScale, BackSeconds).Named("EaseScaleHome");
}
