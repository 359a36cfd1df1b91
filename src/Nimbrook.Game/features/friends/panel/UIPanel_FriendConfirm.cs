/*
 * Fills a yes-or-no popup from a FriendConfirmModalDefinition: its name goes into the question,
 * confirming answers with its part and closing answers with null, so the asker can tell the two
 * apart.
 */
namespace Nimbrook;

/// <summary>Asks before somebody is no longer a friend.</summary>
public sealed class UIPanel_FriendConfirm : QuestionPopup
{
    public Label question = null!;

    FriendConfirmModalDefinition mFriendConfirmDef = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        mFriendConfirmDef = (FriendConfirmModalDefinition)definition;
        question.Text = LanguageManager.GetText("Dialogs/FriendHelp10").With(mFriendConfirmDef.name);
    }

    public void Click_DealConfirm() => Answer(mFriendConfirmDef.part);
    public void Click_CloseUI() => Answer(null);
}
