namespace Nimbrook;

public static partial class Features
{
    static Feature Dialogs()
    {
        return new()
        {
            Gallery =
            [
                new("UIPanel_GenericPopup1", static () => GameUtil.ShowGenericPopup(Say("Dialog_LevelUpdated_Title"), Say("Dialog_LevelUpdated_Body"))),
                new("UIPanel_GenericPopup1WithObject", static () => UIGlobal.ShowDrawnObjectInfoWindow(Thing, false)),
                new("UIPanel_Goodbye", static () => Game.Instance.Quit()),
                new("UIPanel_GenericPopup2", static () => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(LanguageManager.GetText("Pass/Leave"),
                    LanguageManager.GetText("UI/Elves Promotion/ConfirmExit/Tips3"), LanguageManager.GetText("Pass/Leave/Yes"), obscureScreen: true, null))),
                new("UIPanel_GenericPopupChooseLevel", static () => GameUtil.ShowGenericPopup_ChooseLevel(Say("Dialog_LevelUpdated_Title"), Say("Dialog_LevelUpdated_Body"))),
                new("UIPanel_GenericScrollableText", static () => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(
                    Thing.Name, string.Join("\n\n", MatchObjectDefinition.Definitions.Values.Take(20).Select(static thing => thing.DescriptionShort_Base))))),
                new("UIPanel_SimpleTipPanel", static () => UIGlobal.ShowSimpleTipPanel_1(new() { Title = Say("Dialog_LevelUpdated_Title"), Body = Say("Dialog_LevelUpdated_Body"), ButtonName = Say("Button_Okay") })),
                new("UIPanel_CommonPopupSmall", static () => UIManager.Show(new UIPanelData_CommonPopupSmall(Say("Dialog_ResetLevel_Title"), Say("Dialog_ResetLevel_Body"), UIBtnType.Red, Say("Button_Reset")))),
                new("UIPanel_CommonPopupDoubleBtn", static () => UIManager.Show(new UIPanelData_CommonPopupDoubleBtn(
                    Say("Dialog_ResetLevel_Title"), Say("Dialog_ResetLevel_Body"), UIBtnType.Red, Say("Button_Reset"), UIBtnType.Green, Say("Button_Cancel")))),
                new("UIPanel_ConfirmPurchase", static () => UIManager.Show(
                    ModalDialogDefinition.Presets.PurchaseConfirmation(
                        Say("UnlockAsk"), Say("Dialog_ConfirmUnlock_Body").With(Thing.Name), CurrencyID.Emblems, 30, Thing),
                    UILayer.Normal)),
                new("UIPanel_UpgradeConfirm", static () => UIManager.Show(new UpgradeConfirmationDefinition(Kind("Lantern_1"), Kind("Lantern_2"), Kind("Dreamflower_1"), bonusQuantity: 6, upgradeCost: 40))),
                new(Consts.UIPanel_SpendEvenings, static () => UIManager.Show(new EveningsQuestion { Title = Thing.Name, Price = 3, Has = 4, Note = LanguageManager.GetText("Shop/Evenings/More"), Goods = [new(Thing.PrefabName, 1)] })),
            ],
        };

        static string Say(string key) => LanguageManager.GetText("Script/" + key);
        static MatchObjectDefinition Kind(string name) => MatchObjectDefinition.Definitions[name]!;
    }

    static MatchObjectDefinition Thing => MatchObjectDefinition.Definitions.Values.First(static thing => thing.DescriptionShort_Base != "");
}
