namespace Nimbrook;

/// <summary>Leads to the question whether somebody shall be kept away, or to a report about him.</summary>
public sealed class Component_Vexa_ModalBlockOrReport : QuestionPopup
{
    public Label profileNameLabel = null!;

    ModalBlockOrReportDefinition about = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        about = (ModalBlockOrReportDefinition)definition;
        profileNameLabel.Text = about.friend.Name;
    }

    public void OnBlockClicked() => Answer(() => UIManager.Show(new ModalBlockUnBlockDefinition(true, about.friend, about.onBlockAction)));
    public void OnReportClicked() => Answer(() => UIManager.Show(new ModalReportDefinition(about.friend)));
}
