namespace Nimbrook;

public partial class DrawnObject
{
    const float SecondsUntilDeselected = 6;             // when nothing is done with it

    Routine? autoDeselect;
    bool isLifted;

    public bool Selected { get; private set; }

    public virtual string GetDescriptionForInfoBar() => Definition?.DescriptionShort_Base ?? "";

    public virtual void Select()
    {
        CameraManager.Instance.Alive()?.ClearFollowTarget();
        Selected = true;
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
            if (!kind.Draggable && Game.InAHomeArea) TomeTip.ShowGameTip("Tip_ImmovableObjects");
            DeselectLater();
        }
        if (kind.Selected_GameTip != "") TomeTip.ShowDialog(kind);
    }

    void DeselectLater()
    {
        autoDeselect?.Stop();
        autoDeselect = DelayInvoke.DelayDo(() =>
        {
            if (isLifted) DeselectLater();
            else if (!IsDestroyed) Deselect();
        }, SecondsUntilDeselected);
    }

    public virtual void Deselect()
    {
        if (isDragging)
        {
            isDragging = false;
            EndShowingTakers();
            UpdateZ(forceUpdate: true);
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
        if (!IsDestroyed && !IsDying && !IsFlyingToUI && !IsFlyingToWorld) SettlePlace();
    }

    /// <summary>While a finger holds it.</summary>
    internal void SetLifted(bool value)
    {
        if (isLifted == value || IsDestroyed) return;

        isLifted = value;
        ObjectAnim.PlayLifted(this, value);
    }
}
