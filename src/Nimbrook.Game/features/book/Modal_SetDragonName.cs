using MyGame;

namespace Nimbrook;

/// <summary>Gives a brookling a name of its own. A refused one can be mended.</summary>
public sealed class Modal_SetDragonName : PopupUIBase, IModalDialog
{
    public Label Header = null!;
    public Node FirstDragonLabel = null!;
    public TextField Input = null!;
    public Component_Vexa_DrawnObjectIcon DragonIconObj = null!;

    Monster? creature;
    Action<string>? named;

    public override void InitPanel()
    {
        base.InitPanel();
        ListenToMask();
        Input.Entered = _ => Event_OkayPressed();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not SetDragonNamePopupDefinition { Dragon: var dragon } asked) return;

        (creature, named) = (dragon, asked.Callback);
        Header.Text = LanguageManager.GetText(asked.IsFirstDragon ? "Script/FirstDragon_Header" : "Dialogs/Modal_RenameDragon_Header");
        FirstDragonLabel.IsOn = asked.IsFirstDragon;
        DragonIconObj.Show(dragon.GetPrefabName ?? "");
        Input.Text = dragon.FirstName;
    }

    public override void OnShowEnd() => Input.SelectAll();

    public void Event_OkayPressed()
    {
        if (creature.Alive() is not { } dragon) { ClickCloseBtnEvent(); return; }

        string name = Input.Text;
        if (!IsOneWord(name))
        {
            GameUtil.ShowGenericPopup(LanguageManager.GetText("Dialogs/Modal_RenameDragon_Header"), LanguageManager.GetText("Dialogs/Modal_RenameDragon_OneWord"));
            return;
        }
        if (ContentCheck.Instance.FindSensitiveWords2(name) || ProfanityCheck.IsProfane(name))
        {
            ProfanityCheck.ShowNameNotAllowedModal(name);
            return;
        }

        dragon.FirstName = name;
        if (dragon.Selected) dragon.SetLabel(name);
        Game.Instance.SaveLevelOrCamp(0, force: false);
        named?.Invoke(name);
        ClickCloseBtnEvent();
    }

    static bool IsOneWord(string name) => Label.Shows(name) && !name.Any(char.IsWhiteSpace) && !ProfanityCheck.IsProfaneCN(name);
}
