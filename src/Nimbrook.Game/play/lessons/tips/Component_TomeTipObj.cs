namespace Nimbrook;

/// <summary>A thing that tells the tip of its level when it is tapped, if the level has one. It points itself out until the tip was read.</summary>
public sealed class Component_TomeTipObj : Component
{
    public Node m_bouncingArrow = null!;

    static LevelData? Level => Game.Instance.CurrentLevel?.Data;
    static TomeTip? Tip => TomeTip.GetTip(Level?.TomeTipID ?? "");

    DrawnObject Thing => Node.Get<DrawnObject>()!;

    protected override void OnFrame()
    {
        bool isPending = Level is { ShowArrowOnTomeTip: true } && Tip is { EverViewed: false, MayShow: true } && Thing.MatchState != MatchStateID.Icon;
        if (m_bouncingArrow.IsOn != isPending) m_bouncingArrow.IsOn = isPending;
    }

    /// <summary>False when it has nothing to tell.</summary>
    public bool DrawnObjectTapped()
    {
        if (Tip is not { } tip) return false;

        tip.Show(null, showNow: false, this);
        BouncingArrow.Disable(HelpArrowTypeID.TomeTipPointer);
        return true;
    }

    public void CompletedTheTip()
    {
        Thing.Deselect();
        if (Tip is { DeleteOnDone: true }) Thing.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }
}
