namespace Nimbrook;

/// <summary>The player says what is wrong with somebody. Without a word about it there is nothing to report.</summary>
public sealed class Component_Vexa_ModalReport : QuestionPopup
{
    static readonly string[] reasons = ["Name", "Gifts", "Other"];      // as their texts are called

    public Label reportLabel = null!;
    public List<Toggle> reasonRows = [];                // in the order of the reasons
    public TextField detailInput = null!;
    public Button reportButton = null!;

    QmUserModel friend = null!;
    string selectedReason = reasons[0];

    public override void InitPanel()
    {
        base.InitPanel();
        detailInput.Changed = _ => UpdateButton();
        foreach (var (row, reason) in reasonRows.Zip(reasons)) row.Changed = isOn => { if (isOn) selectedReason = reason; };
    }

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        friend = ((ModalReportDefinition)definition).friend;
        reportLabel.Text = LanguageManager.GetText("Script/Report_Desc").With(friend.Name);
        detailInput.Text = "";
        reasonRows[0].Value = true;
        selectedReason = reasons[0];
        UpdateButton();
    }

    void UpdateButton() => reportButton.IsEnabled = !string.IsNullOrWhiteSpace(detailInput.Text);

    public void OnReportClicked() => Answer(() =>
    {
        QmAnalyticsHelper.SendPlain("friends_system", ($"report_{selectedReason.ToLowerInvariant()}", 1));
        FirestoreSocialDataManager.Instance.RequestReport(
            friend.Id, selectedReason, detailInput.Text.Trim(),
            static isGood => UIManager.ShowUIFloatingText(LanguageManager.GetText(isGood ? "Friends/Reported" : "UI/DataLoadingFailed"), UILayer.Tip));
    });
}
