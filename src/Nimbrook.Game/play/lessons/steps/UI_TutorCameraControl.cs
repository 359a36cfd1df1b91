namespace Brevin;

/// <summary>Sends the view to a place or a thing, or back to where it was before the lesson, and holds it there.</summary>
public sealed class UI_TutorCameraControl : UI_TutorAtomBaseData
{
    public bool isFocusItem, isFocusCategory, isWayBack;
    public string focusItem = "", focusCategory = "";
    public Filter filter;
    public Vector3 endPos;
    public float endSize;                               // half the height of what it shows, in the world
    public bool tweenMove;
    public float tweenTime, delayAutoNextTutorTime;
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => turn.Run(async () =>
    {
        await Wait.Until(static () => !CommonUISystem.IsOpeningCloudShowing);
        if (turn.IsOver) return;
        if (isWayBack) LookBack();
        else if (Aim() is { } aim) Look(CommonUISystem.ClearOfHud(aim, endSize), endSize);
        else
        {
            turn.GoOn();
            return;
        }

        Manager.PlayAnimator(animator, animatorState);
        turn.GoOnAfter(tweenTime + delayAutoNextTutorTime);
    });

    /// <summary>To what the player saw before the lesson.</summary>
    public void LookBack() => Look(Manager.ViewBefore.At, Manager.ViewBefore.Zoom);

    void Look(Vector2 view, float zoom)
    {
        if (CameraManager.Instance.Alive() is not { } camera) return;

        Manager.HoldView();
        camera.CameraView(zoom, tweenMove ? tweenTime : 0);
        if (tweenMove) camera.MoveTo(view, tweenTime);
        else camera.CenterAt(view);
    }

    /// <summary>Null when what it should show is not there.</summary>
    Vector2? Aim()
    {
        if (!isFocusItem) return Globals.Vec2(endPos);

        var things = TutorTargets.Of(isFocusCategory ? focusCategory : "", focusItem);
        var wanted = things.That(filter);
        if (wanted.Count == 0 && things.Count > 0) Log.Warn($"None of the things is a {filter}, so the first one is shown.");
        return (wanted.Count > 0 ? wanted : things) is [var first, ..] ? Globals.Vec2(first.DrawnCenter) : null;
    }
}
