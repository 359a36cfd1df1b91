namespace Nimbrook;

/// <summary>The merge challenge.</summary>
public sealed class UIPanel_MiniBattlePass : HalfWeekPassPanel
{
    protected override IHalfWeekPass Pass => MiniBattlePassSystem.Instance;

    /// <summary>The first time that something else counts he is told why.</summary>
    public override void OnShowEnd()
    {
        base.OnShowEnd();
        if (LocalSaveManager.GetInt(Consts.MBP_NewBPUpdateReady, 0) == 0) return;

        LocalSaveManager.SetInt(Consts.MBP_NewBPUpdateReady, 0);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MiniBPUpdate, hideOpenUI: false);
    }

    /// <summary>Who has looked in on the last day hears of its offer.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        PaymentPackManager.Instance.TryOpenPanelAuto_MergeChallenge(level: 0);
    }
}
