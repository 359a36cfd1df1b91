/*
 * Runs the life of a press as a state machine: Handle calls one handler for the current State, and
 * the handlers move State on. A press on a selectable object selects it, its release leaves it
 * selected, and the next press takes it again, picks another or sends it to open land. Either
 * press on the object itself can become a drag. Handlers that work on activeObject first call
 * VerifyActiveObject, which falls back to None when the object is gone. EndPress breaks off a
 * press without its tap, move or swap.
 */
namespace Nimbrook;

// One step a frame for what the finger is doing now.
public sealed partial class MasterObjectMover
{
    void Handle()
    {
        switch (State)
        {
            case ObjectMovementStateID.None: WaitForTouch(); break;
            case ObjectMovementStateID.ObjectSelected_MouseDown: WaitForFirstRelease(); break;
            case ObjectMovementStateID.ObjectSelected_NoMouseDown: WaitForNextTouch(); break;
            case ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnSameObject: WaitForSecondRelease(); break;
            case ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNothingSelectable: WaitForReleaseBeside(); break;
            case ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNewSelectableObject: WaitForReleaseOnAnother(); break;
            case ObjectMovementStateID.ObjectDragging: Drag(); break;
            case ObjectMovementStateID.ObjectSwapTriggered_MouseStillDown: if (!InputManager.MainActionDown) State = ObjectMovementStateID.None; break;
            case ObjectMovementStateID.NoObjectSelected_MouseDown: WaitForReleaseOfNothing(); break;
        }
    }

    /// <summary>Nothing comes of it. What was selected before stays selected.</summary>
    void EndPress()
    {
        switch (State)
        {
            // This press made the selection, so the selection ends with it; the later presses
            // below fall back to the one they found.
            case ObjectMovementStateID.ObjectSelected_MouseDown: DeselectActiveObject(); break;
            case ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnSameObject:
                activeObject.Alive()?.SetLifted(false);
                State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
                break;
            case ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNothingSelectable or ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNewSelectableObject:
                State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
                break;
            case ObjectMovementStateID.NoObjectSelected_MouseDown: State = ObjectMovementStateID.None; break;
        }
    }

    void WaitForTouch()
    {
        if (!MainActionDownInsideSelectionArea) return;

        var touched = InputManager.ObjectUnderCursor;
        if (touched && (TrySelectObject(touched) || touched.MatchState == MatchStateID.SwoopingToCell)) return;   // what still glides can be held in a moment

        TouchLand();
        // Leaving None keeps a press that began on land from picking up an object it slides onto.
        State = ObjectMovementStateID.NoObjectSelected_MouseDown;
    }

    void WaitForReleaseOfNothing()
    {
        if (InputManager.MainActionDown) return;

        State = ObjectMovementStateID.None;
        if (InputManager.IsTap) Component_FogArea.TapAt(InputManager.MouseFingerPositionWorldSpace);
    }

    /// <summary>Dead land shows how much healing it needs.</summary>
    static void TouchLand()
    {
        if (InputManager.CellUnderCursor is { Fogged: false, DeathComponent: { } dead }) dead.TryShowMeterFromPlayerTouch();
    }

    void WaitForFirstRelease()
    {
        if (!VerifyActiveObject()) return;
        if (InputManager.MainActionDown)
        {
            TryInitiatingObjectDrag();
            return;
        }

        // Set before the tap, because TapIfQuick may deselect and put State to None, which must
        // not be overwritten.
        State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
        activeObject!.SetLifted(false);
        TapIfQuick();
    }

    void WaitForNextTouch()
    {
        if (!VerifyActiveObject() || !InputManager.MainActionDown) return;

        var touched = MainActionDownInsideSelectionArea ? InputManager.ObjectUnderCursor : null;
        bool isSame = touched && touched == activeObject;     // it may be taller than its cell
        // A refused touch leaves State as it is, so it is tested again in each frame while the
        // finger stays down.
        if (TutorialTouch.Binding is { } lesson && !(isSame ? lesson.CanBeSelectObject(touched!) : lesson.CanBeTouchNoMouseDown(InputManager.CellUnderCursor))) return;
        if (isSame)
        {
            // This way does not pass through TrySelectObject, so the grip is measured here anew;
            // the finger may have taken another cell of it.
            Grab();
            activeObject!.SetLifted(activeObject.IsInADraggableState());
            State = ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnSameObject;
            return;
        }

        cameraMovedMeanwhile = false;
        if (touched && touched.IsInASelectableState())
        {
            if (MouseDownOnNewObjectAlwaysSelectsNewObject) TrySelectObject(touched);
            else State = ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNewSelectableObject;
        }
        else
        {
            if (touched == null) TouchLand();
            State = ObjectMovementStateID.ObjectSelected_ReclickMouseDownOnNothingSelectable;
        }
    }

    void WaitForSecondRelease()
    {
        if (!VerifyActiveObject()) return;
        if (InputManager.MainActionDown)
        {
            TryInitiatingObjectDrag();
            return;
        }

        // Comes before deselecting, since the tap reads activeObject. Unlike the first release,
        // this one ends the selection, so a second tap puts the object down again.
        TapIfQuick();
        DeselectActiveObject();
    }

    void WaitForReleaseBeside()
    {
        if (!VerifyActiveObject() || InputManager.MainActionDown) return;

        if (cameraMovedMeanwhile) State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
        else SendTo(InputManager.MouseFingerPositionWorldSpace);
        cameraMovedMeanwhile = false;
    }

    void WaitForReleaseOnAnother()
    {
        if (!VerifyActiveObject() || InputManager.MainActionDown) return;

        var other = cameraMovedMeanwhile ? null : InputManager.ObjectUnderCursor;
        cameraMovedMeanwhile = false;
        if (!other || other == activeObject) State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
        else if (AllowTapTapToSwapObjects && activeObject!.TrySwapObjectWith_OrMatchOverlap(other))
        {
            DeselectActiveObject();
            // Set after DeselectActiveObject, which puts State to None. The finger is already up
            // here, so the state passes to None at the next step unless a new press has begun.
            State = ObjectMovementStateID.ObjectSwapTriggered_MouseStillDown;
        }
        else TrySelectObject(other);
    }

    /// <summary>A tap on open land sends the selected object there.</summary>
    void SendTo(Vector2 point)
    {
        if (!Board.Instance.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true))
        {
            // Outside the land the selection is kept; a point inside ends it, even when the object
            // could not go there.
            State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
            return;
        }

        var sent = activeObject!;
        if (!sent.IsInADraggableState()) { }
        else if (!sent.RequiresCellPlacement) sent.SwoopOffGridTo(point.X, point.Y, showGreenArrow: true, userDirected: true);
        else if (Board.Instance.GetMetaCell_CenteredOn(point.X, point.Y, sent) is { } place && place.CanBeOccupiedBy(sent) && !place.IsFullyOccupiedBy(sent, requireSizeParity: true))
            sent.UpdateDragOrClickTargetCell(place, createGreenArrowFeedback: true);
        DeselectActiveObject();
    }

    void TryInitiatingObjectDrag()
    {
        // A finger at rest for longer than a tap also starts the drag of a monster with likes to
        // call; anything else has to be moved.
        if (!InputManager.MouseFingerMovementIsDrag && !(HasFingerRested && activeObject is Monster { HasLikesToCall: true })) return;
        // When TrySelectObject refuses, it may already have cleared activeObject, so the test
        // returns before reading it. On success activeObject is the thing meant from here on.
        if (MeantByDrag() is { } meant && !TrySelectObject(meant) || !activeObject!.IsInADraggableState()) return;

        bool isPartner = TutorialTouch.Running?.IsPartner(activeObject) == true;
        // Drop sends a partner back to this place when it has nothing to merge with.
        cameFrom = isPartner ? activeObject.m_metaCell : null;
        // With no lesson running the comparison is also unequal to true, so GiveWay is called then
        // too.
        if (!isPartner && TutorialTouch.Running?.CanBeSelectObject(activeObject) != true) UI_TutorManager.Instance.GiveWay();
        State = ObjectMovementStateID.ObjectDragging;
        // Offset counts from here: for a thing that needs no cell, about half of the grip is left
        // after 0.05 of the 0.1 seconds.
        dragBegan = Time.Now;
        (looked, drawnTo) = (default, null);
        activeObject.StartingDrag();
        Drag();
    }

    /// <summary>
    /// Who drags at once means what a bubble, a boat or a creature has come before. Who wants the creature taps it first, or holds it for a moment; or he
    /// has just put down one of its kind.
    /// </summary>
    DrawnObject? MeantByDrag()
    {
        // There is a touch to read, because the callers come here only while the main action is
        // down.
        var press = Input.Touches[0];
        var place = InputManager.WorldPointAt(press.From);
        if (Globals.Floats(activeObject!)) return Globals.MovableBelow(activeObject!, place);
        if (activeObject is not Monster { IsWaiting: false } creature || State != ObjectMovementStateID.ObjectSelected_MouseDown || TutorialTouch.Running != null) return null;

        // A longer press yields null, and the creature itself is dragged.
        return Time.Now - press.Began <= Gesture.TapSeconds ? Globals.LyingBehind(creature, place) : null;
    }

    void TapIfQuick()
    {
        if (!InputManager.IsTap) return;

        var tapped = activeObject!;
        if (Globals.ToBeTappedBehind(tapped, InputManager.MouseFingerPositionWorldSpace) is { } meant)
        {
            DeselectActiveObject();
            tapped = meant;
        }
        if (taps.IsSecond(tapped)) tapped.DoubleTapped();
        else tapped.Tapped();
    }
}
