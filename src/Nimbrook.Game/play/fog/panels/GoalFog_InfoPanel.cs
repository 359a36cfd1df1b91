namespace Nimbrook;

public sealed class ModalDefinition_GoalFogInfo(string objectiveCount, string goalText, string goalText2) : ModalDialogDefinition(Consts.UIPanel_GoalFogInfo)
{
    public readonly string objectiveCount = objectiveCount, goalText = goalText, goalText2 = goalText2;
}

/// <summary>What a sign in the mist asks for. Its button leads on to the places where the camp's Glow grows.</summary>
public sealed class GoalFog_InfoPanel : PopupUIBase, IModalDialog
{
    public Label FogGoals_ObjectiveCount = null!, FogGoals_GoalText = null!, FogGoals_GoalText2 = null!;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var asked = (ModalDefinition_GoalFogInfo)definition;
        (FogGoals_ObjectiveCount.Text, FogGoals_GoalText.Text, FogGoals_GoalText2.Text) = (asked.objectiveCount, asked.goalText, asked.goalText2);
    }

    public void ClickCloseBtn()
    {
        ClickCloseBtnEvent();
        UIPanel_GoalFogInfo_GoPanel.ShowWay();
    }
}

/// <summary>The same without a sign: what the Glow of the camp is for.</summary>
public sealed class UIPanel_GoalFogInfo_ElfPowerPanel : PopupUIBase
{
    public Label Glow = null!;

    public override void OnShowBegin() => Glow.Text = $"{DrawnObject.TotalDragonPower}";

    public void ClickCloseBtn()
    {
        ClickCloseBtnEvent();
        UIPanel_GoalFogInfo_GoPanel.ShowWay();
    }
}

/// <summary>Where new brooklings come from. What the player has not met yet is still locked.</summary>
public sealed class UIPanel_GoalFogInfo_GoPanel : PopupUIBase
{
    const int WinsToChooseLevels = 5, PowerOfFeatures = 40;

    public Node Button_Level = null!, Button_Level_Unlock = null!, Button_Shop = null!, Button_Shop_Unlock = null!, Button_ElfBook = null!, Button_ElfBook_Unlock = null!;

    static bool IsMapOpen => LevelDataManager.GetNumLevelsWon() >= WinsToChooseLevels || UIPanel_MainPanel.Current?.btn_Home_ChooseLevel.IsOn == true;
    static bool IsShopOpen => IsThere(Consts.UIPanel_UberShop) && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore);
    static bool IsBookOpen => IsThere(Consts.UIPanel_ElvesBook) && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DragonBook);

    /// <summary>To what can be done now: in the book of brooklings, on the land, else on the islets. Whoever knows all places may choose.</summary>
    public static void ShowWay()
    {
        if (Lessons.WayToBrighter is { } merge)
        {
            merge();
            return;
        }
        if (Lessons.ShowWhatGlows())
        {
            UIManager.Instance.CloseAllUI();            // nothing covers it
            return;
        }

        if (IsMapOpen && !(IsShopOpen && IsBookOpen)) UIPanel_MainPanel.Current?.Event_WorldMapButtonClicked();
        else UIManager.Show(Consts.UIPanel_GoalFogInfo_Go);
    }

    /// <summary>New eggs and brooklings of any kind: what can merge, what the purse is enough for, else the islets.</summary>
    public static void ShowWayToEggs()
    {
        UIManager.Instance.CloseAllUI();
        if (Lessons.ShowWhatGlows()) return;

        if (Features.All.Select(static feature => feature.WayToEggs?.Invoke()).FirstOrDefault(static way => way != null) is { } buy) buy();
        else if (IsMapOpen) UIPanel_MainPanel.Current?.Event_WorldMapButtonClicked();
        else UIManager.Show(Consts.UIPanel_GoalFogInfo_Go);
    }

    public override void OnRefresh()
    {
        Show(Button_Level, Button_Level_Unlock, IsMapOpen);
        Show(Button_Shop, Button_Shop_Unlock, IsShopOpen);
        Show(Button_ElfBook, Button_ElfBook_Unlock, IsBookOpen);
    }

    static bool IsThere(string panel) => Assets.Has<Template>(panel);
    static void Show(Node button, Node locked, bool isOpen) => (button.IsOn, locked.IsOn) = (isOpen, !isOpen);

    public void GoLevel()
    {
        ClickCloseBtnEvent();
        UIPanel_MainPanel.Current?.Event_WorldMapButtonClicked();
    }

    /// <summary>To the eggs.</summary>
    public void GoShop()
    {
        ClickCloseBtnEvent();
        Features.Run(static feature => feature.OpenShop, ShopTab.Egg);
    }

    public void GOElf()
    {
        ClickCloseBtnEvent();
        UIManager.Show(Consts.UIPanel_ElvesBook);
    }

    public void unlockClick() => UIManager.ShowUIFloatingText(LanguageManager.GetText("UIGoalFogInfo/Tip_FunctionUnlock").With(PowerOfFeatures));
}
