namespace Nimbrook;

/// <summary>A thing in a level that tells the level's tip when it is tapped. It shows itself until the tip was read.</summary>
public sealed class Component_TomeTipObj : Component
{
    public Node m_bouncingArrow = null!;

    TomeTip? m_tomeTip;

    DrawnObject Thing => Node.Get<DrawnObject>()!;

    protected override void OnStarted()
    {
        if (Thing.MatchState == MatchStateID.Icon || Game.Instance.CurrentLevel?.Data is not { } level) return;
        if (!level.HasTomeTip) Log.Error($"{Node.Name} stands in {level.LevelID}, which has no tip.");

        m_tomeTip = TomeTip.GetTip(level.TomeTipID);
        UpdateQuestionMarkAndEffectsState();
        m_bouncingArrow.IsOn &= level.ShowArrowOnTomeTip;
    }

    void UpdateQuestionMarkAndEffectsState() => m_bouncingArrow.IsOn = m_tomeTip is { EverViewed: false, MayShow: true };

    public void DrawnObjectTapped()
    {
        m_tomeTip?.Show(null, showNow: false, this);
        BouncingArrow.Disable(HelpArrowTypeID.TomeTipPointer);
    }

    public void CompletedTheTip()
    {
        UpdateQuestionMarkAndEffectsState();
        Thing.Deselect();
        if (m_tomeTip!.DeleteOnDone) Thing.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }
}
