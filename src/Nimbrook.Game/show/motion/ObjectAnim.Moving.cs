namespace Nimbrook;

// What is seen while things are picked up, carried and moved aside. Each ends where the object rests.
public static partial class ObjectAnim
{
    const string Lift = "Lift", Push = "Push";
    const float GrabGrowth = 0.2f;
    const float PushCells = 0.3f, PushSeconds = 0.3f;
    const float DropSeconds = 0.5f, SecondsUntilGrown = 0.75f, GrowSeconds = 0.25f;
    const float LiftSeconds = 0.14f;

    static readonly Vector3 liftedBy = new(0, 0.2f, -1);
    static readonly Vector2 pushLeft = Board.MapGridToWorld(-PushCells, 0), pushRight = Board.MapGridToWorld(PushCells, 0);

    /// <summary>Up to the finger or down again. Its shadow stays on the ground, and it comes before what lies around it.</summary>
    public static void PlayLifted(DrawnObject obj, bool isUp)
    {
        Tween.Stop(obj.Node, Lift);
        Tween.Move(obj.Node, isUp ? liftedBy : default, LiftSeconds).With(isUp ? Ease.OutBack : Ease.OutQuad).Named(Lift);
        if (obj.Node.Child("Shadow") is not { } shadow) return;

        Tween.Stop(shadow, Lift, finish: true);
        Tween.MoveBy(shadow, isUp ? -liftedBy : liftedBy, LiftSeconds).Named(Lift);
    }

    public static void PlayGrabbed(DrawnObject drawnObject)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) BrevinTween.PunchScale(drawnObject, "Grabbed_ObjectAnim", xGrowth: GrabGrowth);
    }

    /// <summary>A creature lets it fall.</summary>
    public static void PlayDropFromCarry(DrawnObject drawnObject, Vector2 worldSpaceDestination)
    {
        BrevinTween.MoveTo_Root(drawnObject, "DropFromCarry", DropSeconds, worldSpaceDestination.X, worldSpaceDestination.Y);
        PlayDropFromCarry_ScaleUpOnly(drawnObject);
    }

    /// <summary>At once when it is changing its size already.</summary>
    public static void PlayDropFromCarry_ScaleUpOnly(DrawnObject drawnObject)
    {
        if (BrevinTween.ObjectHasScaleAnimPlaying(drawnObject))
        {
            Tween.Stop(drawnObject.Node, Appear);
            BrevinTween.EaseBackToOriginalScale(drawnObject);
        }
        else BrevinTween.ScaleTo(drawnObject, "EaseScaleHome", GrowSeconds, drawnObject.m_restingScale.X, drawnObject.m_restingScale.Y).After(SecondsUntilGrown);
    }

    /// <summary>Aside, away from the middle of what is held over it. It stays there until StopPushed.</summary>
    public static void PlayPushed(DrawnObject pushedObj, MetaCell? pushZone)
    {
        if (pushedObj.m_localPositionAnimTarget is not { } moved) return;

        BrevinTween.StopBaseAnims(pushedObj);
        BrevinTween.EaseBackToOriginalRotation(pushedObj);
        bool toLeft = pushedObj.m_metaCell is not { } place || place.OverlapsLeftwardOn(pushZone);
        var aside = Globals.Vec2(pushedObj.m_originalPosition) + (toLeft ? pushLeft : pushRight);
        Tween.Stop(moved, Push);
        BrevinTween.MoveTo(moved, Push, isLocal: true, PushSeconds, aside.X, aside.Y);
    }

    public static void StopPushed(DrawnObject pushedObj)
    {
        if (pushedObj.m_localPositionAnimTarget is { } moved) Tween.Stop(moved, Push);
        BrevinTween.EaseBackToOriginalPosition(pushedObj);
    }
}
