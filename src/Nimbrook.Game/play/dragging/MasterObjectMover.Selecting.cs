namespace Nimbrook;

// Who is selected. One object at a time.
public sealed partial class MasterObjectMover
{
    DrawnObject? seenInPassing;                         // where the finger went down

    public bool TrySelectObject(DrawnObject one)
    {
        if (DrawnObject.BlockTapAndDrag || DrawnObject.BlockTapAndDragOnce || !one.IsInASelectableState()) return false;

        if (activeObject != one) DeselectActiveObject();
        if (TutorialTouch.Binding is { } lesson && !lesson.CanBeSelectObject(one)) return false;

        activeObject = one;
        Grab();
        State = ObjectMovementStateID.ObjectSelected_MouseDown;
        one.Select();
        return true;
    }

    /// <summary>What stands in the air over things is tapped. A finger that drags it means what lies behind, and if that is nothing to hold, the land.</summary>
    bool TakeFromBehindBubble()
    {
        if (!Board.Exists || InputManager.FingerCount != 1 || !Ui.HasLeft(Board.InWorldUIRoot)) return false;

        var from = Input.Touches[0].From;
        var behind = Globals.GetObjectUnderScreenPoint((int)from.X, (int)from.Y);
        if (behind && Globals.Floats(behind)) behind = Globals.MovableBelow(behind, InputManager.WorldPointAt(from));
        bool isTaken = behind && behind!.IsInADraggableState() && TrySelectObject(behind);
        if (!isTaken && CameraManager.Instance.Alive()?.TryTakeOver() != true) return false;

        Ui.HandOver();
        ignoresUntilRelease = !isTaken;
        return isTaken;
    }

    /// <summary>While the view drives to mist that lifts nobody taps anything. Whoever drags a thing all the same plays on, and the land holds still for him.</summary>
    bool TakeFromMovingView()
    {
        if (!Game.IsFlyDragonToUnFog || InputManager.FingerCount != 1) return false;

        if (InputManager.InputJustPressed()) seenInPassing = Globals.GetObjectUnderScreenPoint((int)InputManager.MouseFingerPosition.X, (int)InputManager.MouseFingerPosition.Y);
        if (seenInPassing.Alive() is not { } wanted || !wanted.IsInADraggableState() || !Ui.HasLeft(CommonUISystem.Instance.Obj_BlockAllInput)) return false;

        seenInPassing = null;
        Game.StopWatchingMist();
        Ui.HandOver();
        return TrySelectObject(wanted);
    }

    /// <summary>Without a touch, as when a question about it has been closed.</summary>
    public void SelectAgain(DrawnObject one)
    {
        if (one.IsDestroyed || !one.IsInASelectableState()) return;

        if (activeObject != one) DeselectActiveObject();
        activeObject = one;
        State = ObjectMovementStateID.ObjectSelected_NoMouseDown;
        one.Select();
        one.SetLifted(false);
    }

    /// <summary>The object's own Deselect says so and is not called again.</summary>
    public void DeselectActiveObject(bool calledFromDrawnObjectDeselect = false)
    {
        State = ObjectMovementStateID.None;
        if (activeObject is not { } left) return;       // also one that has just been destroyed has marks to remove

        activeObject = null;
        if (!calledFromDrawnObjectDeselect) left.Deselect();
    }

    public void DeselectIfActiveObject(DrawnObject one, bool calledFromDrawnObjectDeselect)
    {
        if (ReferenceEquals(activeObject, one)) DeselectActiveObject(calledFromDrawnObjectDeselect);
    }

    /// <summary>Whether there is still something to hold on to. Else nothing is selected any more.</summary>
    bool VerifyActiveObject()
    {
        if (activeObject && activeObject is { IsDying: false, IsFlyingToUI: false, IsInOthersHands: false }) return true;

        DeselectActiveObject();
        return false;
    }
}
