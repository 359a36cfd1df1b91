namespace Nimbrook;

/// <summary>The player says what is wrong with somebody. Without a word about it there is nothing to report.</summary>
public sealed class Component_Vexa_ModalReport : QuestionPopup
{
    static readonly string[] reasons = ["name", "gifts", "other"];      // as they are counted

    public Label reportLabel = null!;
    public List<Toggle> reasonRows = [];                // in the order of the reasons
    public TextField detailInput = null!;
    public Button reportButton = null!;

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
        reportLabel.Text = LanguageManager.GetText("Script/Report_Desc").Replace("{0}", ((ModalReportDefinition)definition).friend.Name);
        detailInput.Text = "";
        reasonRows[0].Value = true;
        selectedReason = reasons[0];
        UpdateButton();
    }

    void UpdateButton() => reportButton.IsEnabled = !string.IsNullOrWhiteSpace(detailInput.Text);

    public void OnReportClicked() => Answer(() =>
    {
        QmAnalyticsHelper.SendPlain("friends_system", ($"report_{selectedReason}", 1));
        UIManager.ShowUIFloatingText(LanguageManager.GetText("Friends/Reported"), UILayer.Tip);
    });
}
