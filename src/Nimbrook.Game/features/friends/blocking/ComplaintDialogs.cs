namespace Nimbrook;

/// <summary>Others have complained about the player, and he may not meet them for a while.</summary>
public sealed class Component_Vexa_ModalBanReceived : PopupUIBase
{
    public Label reportReasonLabel = null!, countDownLabel = null!;

    long shownSecond = -1;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        QmAnalyticsHelper.SendPlain("friends_system", ("ban_received_popup", 1));
        reportReasonLabel.Text = FirestoreSocialDataManager.Complaint?.ReasonName ?? "";
    }

    protected override void OnFrame() => UpdateCountdownLabel();

    void UpdateCountdownLabel()
    {
        if (!isShowUI || (long)(FirestoreSocialDataManager.Complaint?.Left.TotalSeconds ?? 0) is var left && left == shownSecond) return;

        shownSecond = left;
        if (left > 0) countDownLabel.Text = UIGlobal.GetFormatTime((int)left);
        else ClickCloseBtnEvent();
    }
}

/// <summary>Others have complained about the player. Nothing follows from it yet.</summary>
public sealed class Component_Vexa_ModalReportReceived : PopupUIBase
{
    public Label reportReasonLabel = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        QmAnalyticsHelper.SendPlain("friends_system", ("warn_received_popup", 1));
        reportReasonLabel.Text = FirestoreSocialDataManager.Complaint?.ReasonName ?? "";
    }
}
