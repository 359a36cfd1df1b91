/*
 * Selects a thing and lets it go again. Select lifts it if it can be dragged and, unless its kind
 * hides this, lights it, shows its info and starts a timer. Deselect, which that timer also calls,
 * undoes this and lastly has SettlePlace decide where it lands. Being lifted is a state of its
 * own: SetLifted moves the drawings to the hand's layer and back, and raised keeps the layers to
 * restore.
 */
namespace Nimbrook;

public partial class DrawnObject
{
    const float SecondsUntilDeselected = 6;             // when nothing is done with it

    Routine? autoDeselect;
    List<(Drawing Drawing, Layer Before)>? raised;      // while it is lifted

    public bool Selected { get; private set; }
    public double LastSelected { get; private set; } = double.NegativeInfinity;

    /// <summary>The plate has a button for it: it stays until the player has chosen.</summary>
    protected virtual bool AsksForChoice => false;

    public virtual string GetDescriptionForInfoBar() => Definition?.DescriptionAfter(m_tapsLeft) ?? "";

    public virtual void Select()
    {
        CameraManager.Instance.Alive()?.ClearFollowTarget();
        Selected = true;
        LastSelected = Time.Now;
        Home.Alive()?.SetFocused();
        WakeUp();
        ObjectAnim.PlayGrabbed(this);
        SetLifted(Definition is { Draggable: true });
        AudioPlayer.PlaySound("SFX_SelectObject1");
        if (Definition is not { } kind) return;

        if (!kind.HideInfoAndHighlight)
        {
            HighlightGreen();
            if (!UI_TutorManager.Instance.IsTutoring()) Component_ObjectInfoBar.Show(this);      // somebody speaks there
            if (kind is { Draggable: false, TapBehavior: null } && Game.InAHomeArea) TomeTip.ShowGameTip("Tip_ImmovableObjects");
            DeselectLater();
        }
        if (kind.Selected_GameTip != "") TomeTip.ShowDialog(kind);
    }

    void DeselectLater()
    {
        autoDeselect?.Stop();
        autoDeselect = DelayInvoke.DelayDo(() =>
        {
            // Still held or waiting for a choice, it gets a whole new wait: let go at second 7, it
            // is deselected at 12.
            if (raised != null || AsksForChoice) DeselectLater();
            else if (!IsDestroyed) Deselect();
        }, SecondsUntilDeselected);
    }

    public virtual void Deselect()
    {
        if (isDragging)
        {
            isDragging = false;
            EndShowingTakers();
        }
        autoDeselect?.Stop();
        MasterObjectMover.Instance.DeselectIfActiveObject(this, calledFromDrawnObjectDeselect: true);
        Selected = false;
        SetLifted(false);
        RemoveHighlight(removeSameObjHightlight: true);
        DestroyMergeTipNumObj();
        Component_ObjectInfoBar.Hide(this);
        m_targetMetaCell?.UnhighlightAnyRedCells();
        ClearCurrentPushList();
        // Comes last, since landing may merge it, and Selected, light and push list must be
        // cleared by then.
        if (!IsDestroyed && !IsDying && !IsFlyingToUI && !IsFlyingToWorld) SettlePlace();
    }

    /// <summary>While a finger holds it. Then it is seen before all that stands on the land or floats over it; only its shadow stays below.</summary>
    internal void SetLifted(bool value)
    {
        // A list in raised, even an empty one, means lifted, so a repeated call cannot note InHand
        // as the layer to return to.
        if (raised != null == value || IsDestroyed) return;

        if (value) Raise();
        else PutBack();
        ObjectAnim.PlayLifted(this, value);
    }

    void Raise()
    {
        var drawings = new List<Drawing>();
        Node.AllBelow(drawings, hidden: true);
        // Noted before any layer changes. Drawings already at InHand or above are left out, so
        // PutBack does not touch them.
        raised = [.. drawings.Where(static drawing => drawing.Layer < Layer.InHand && !Globals.IsShadow(drawing)).Select(static drawing => (drawing, drawing.Layer))];
        foreach (var (drawing, _) in raised) drawing.Layer = Layer.InHand;
    }

    void PutBack()
    {
        // Drawings destroyed while it was lifted are skipped.
        foreach (var (drawing, before) in raised!)
            if (drawing) drawing.Layer = before;
        raised = null;
    }
}
