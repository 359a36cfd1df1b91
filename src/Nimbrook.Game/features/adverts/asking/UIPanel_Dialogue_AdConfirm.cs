namespace Nimbrook;

/// <summary>Watch a film for it? Some begin by themselves, and say in how many seconds.</summary>
public sealed class UIPanel_Dialogue_AdConfirm : PopupUIBase, IModalDialog
{
    const float SecondsAtZero = 0.5f;

    public Label label_title = null!, label_Body = null!, label_play = null!, timeSub = null!;
    public Node icon_energy = null!, icon_time = null!;

    ModalDefinition_AD question = null!;
    Timer? WaitForToTime;
    Action? played, cancelled;
    int ShowTime;

    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        question = (ModalDefinition_AD)definition;
        (played, cancelled) = (question.clickPlayBtnCB, question.clickCancelBtnCB);
        (label_title.Text, label_Body.Text) = (question.titleStr, question.DescStr);
        icon_energy.IsOn = question.adTag == AdManager.ADTag.Energy;
        icon_time.IsOn = question.adTag == AdManager.ADTag.ChestRoom;
        timeSub.Text = "-" + UIGlobal.GetFormatTime(question.timeSpan);
        label_play.Text = LanguageManager.GetText("Script/RV_VideoRewards_Button");
        (WaitForToTime, ShowTime) = (question.DelayTime > 0 ? new(question.DelayTime + SecondsAtZero) : null, -1);
    }

    protected override void OnFrame()
    {
        if (WaitForToTime == null) return;
        if (WaitForToTime.IsUpdateDone(Time.Delta)) { Click_OKBtn(); return; }

        int left = (int)WaitForToTime.TimeLeft;
        if (left != ShowTime) label_play.Text = LanguageManager.GetText("Script/RV_Chalice_Autoplay_Play").With(ShowTime = left);
    }

    public void Click_OKBtn()
    {
        if (played is not { } watched) return;

        (WaitForToTime, played, cancelled) = (null, null, null);
        ClickCloseBtnEvent();
        AdManager.PlayAd(question.adTag, watched);
    }

    public override void ClickCloseBtnEvent()
    {
        (WaitForToTime, played) = (null, null);
        Once.Call(ref cancelled);
        base.ClickCloseBtnEvent();
    }
}
