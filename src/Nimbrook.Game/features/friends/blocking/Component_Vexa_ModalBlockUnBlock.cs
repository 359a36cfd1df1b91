namespace Nimbrook;

/// <summary>Says what it means to keep somebody away, or to let him come again.</summary>
public sealed class Component_Vexa_ModalBlockUnBlock : QuestionPopup
{
    public Label title = null!, description = null!, question = null!, bottomInfoText = null!, profileNameLabel = null!, actionButtonLabel = null!;

    ModalBlockUnBlockDefinition about = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        about = (ModalBlockUnBlockDefinition)definition;
        profileNameLabel.Text = about.friend.Name;
        string[] terms = about.isBlockAction ? ["Friend_Block_Button", "Block_Desc", "Block_Question", "Block_Desc2"] : ["Friend_Unblock_Button", "Unblock_Report_Desc", "Unblock_Question", "Unblock_Desc2"];
        string[] texts = Array.ConvertAll(terms, static term => LanguageManager.GetText($"Dialogs/{term}"));
        (title.Text, description.Text, question.Text, bottomInfoText.Text, actionButtonLabel.Text) = (texts[0], texts[1], texts[2], texts[3], texts[0]);
    }

    public void OnActionClicked() => Answer(about.onAction);
}
