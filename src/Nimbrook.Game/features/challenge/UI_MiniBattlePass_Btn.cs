/*
 * Adds to the common pass button a pip and a line of text for the time before the challenge is
 * begun, worked out afresh in CheckStats from saved flags and the system's state.
 */
namespace Nimbrook;

/// <summary>The merge challenge on the HUD of the camp.</summary>
public sealed class UI_MiniBattlePass_Btn : HalfWeekPassButton
{
    public Label notOpenYetText = null!;
    public Node Pip = null!;

    protected override IHalfWeekPass Pass => MiniBattlePassSystem.Instance;
    protected override UICollectEffectType Points => UICollectEffectType.MiniBattlePass;

    protected override void CheckStats()
    {
        base.CheckStats();
        // StartNext clears this flag and Open sets it, so the pip stays until the player opens the
        // challenge.
        Pip.IsOn = LocalSaveManager.GetInt(Consts.MBP_MainPanelBtnClickedBefore, 0) == 0;
        notOpenYetText.Node.IsOn = !Pass.IsSoon && MiniBattlePassSystem.IsNoticeTime;
        if (notOpenYetText.Node.IsOn) notOpenYetText.Text = LanguageManager.GetText(MiniBattlePassSystem.SystemOpenByPower ? "Challenge/New" : "Challenge/Later").With(MiniBattlePassSystem.SystemOpenPowerOut);
        processGo.IsOn = !MiniBattlePassSystem.IsNoticeTime;
    }
}
