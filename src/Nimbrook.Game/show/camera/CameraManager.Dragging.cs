namespace Nimbrook;

// The land sticks to the finger and coasts a little when it is let go. While the player moves the view, his finger moves nothing on the board.
public sealed partial class CameraManager
{
    const float CoastSeconds = 0.5f;
    const float SlowestCoast = 0.15f;                   // world units a second
    const int MovesRemembered = 4;
    const int FirstFreeGuideStep = 5;                   // before it the scripted first minutes hold the view

    readonly List<Vector2> moves = new(MovesRemembered + 1);    // of the latest frames of a drag, in world units a second
    readonly Timer coast = new(CoastSeconds);
    Vector2 coastSpeed;
    CameraStateID untouched;                            // what it did before the finger came
    bool hasJudgedPress;                                // who gets a press is decided once

    public bool CameraBeingDragged => State == CameraStateID.Drag;

    /// <summary>A finger is down on open land and may be about to drag the view.</summary>
    public bool CameraInPreDragBuffer => State == CameraStateID.PreDragBuffer;

    /// <summary>A finger drags, and the view stays where it is.</summary>
    public bool IsPulledWhileLocked => isLocked && CameraInPreDragBuffer && InputManager.MouseFingerMovementIsDrag;

    static bool IsHeldByGuide => GuidePlayManager.Instance.Alive() is { GuideStep: < FirstFreeGuideStep };

    /// <summary>A press on something that can be dragged is left to the mover.</summary>
    static bool IsForMover =>
        InputManager.allowDrag && InputManager.ObjectUnderCursor is { } touched && touched.IsInADraggableState()
        && !MasterObjectMover.HasSelectedObjectAndClickOnDifferentObject && MasterObjectMover.MainActionResidesInsideSelectionArea;

    bool TryBeginDrag()
    {
        if (hasJudgedPress || !InputManager.MainActionDown || InputManager.Vexa_HasPriority || IsHeldByGuide) return false;

        hasJudgedPress = true;
        if (IsForMover) return false;

        BeginDrag();
        return true;
    }

    /// <summary>The finger went down on something in the air before the land, and drags.</summary>
    internal bool TryTakeOver()
    {
        if (isLocked || IsHeldByGuide) return false;

        hasJudgedPress = true;
        BeginDrag();
        return true;
    }

    void BeginDrag()
    {
        untouched = State == CameraStateID.GlideToPosition ? State : CameraStateID.Idle;
        State = CameraStateID.PreDragBuffer;
        target = null;
        moves.Clear();
    }

    void WaitForDrag()
    {
        if (!InputManager.MainActionDown || MasterObjectMover.IsDraggingObject) State = untouched;
        else if (!isLocked && InputManager.MouseFingerMovementIsDrag) State = CameraStateID.Drag;
    }

    void Drag()
    {
        var moved = -InputManager.MouseFingerFrameDisplacementWorldSpace;
        DisplaceCamera(moved);
        if (Time.Delta > 0) moves.Add(moved / Time.Delta);
        if (moves.Count > MovesRemembered) moves.RemoveAt(0);
        if (InputManager.MainActionDown) return;

        State = CameraStateID.DragResidual;
        coast.Reset();
        coastSpeed = default;
        for (int i = 0; i < moves.Count - 1; i++) coastSpeed += moves[i] / (moves.Count - 1);     // the last one trembles as the finger lifts
    }

    void Coast()
    {
        if (InputManager.MainActionDown && !InputManager.Vexa_HasPriority)
        {
            State = CameraStateID.Idle;                 // a touch holds the land
            TryBeginDrag();
            return;
        }

        float left = MathF.Pow(MathF.Max(0, coast.PercentLeft), 3);
        DisplaceCamera(coastSpeed * (left * Time.Delta));
        coast.Update(Time.Delta);
        if (coast.Done || (coastSpeed * left).Length() <= SlowestCoast) State = CameraStateID.Idle;
    }
}
