namespace Nimbrook;

/// <summary>Asks whether to leave a panel on which something may be lost.</summary>
public sealed class UIPanel_SecondConfirm : PopupUIBase
{
    public enum KeyType { None, ResourcePack, BPReclaim, BuyBPTips }

    static readonly string[] tips = ["", "UI/Elves Promotion/ConfirmExit/Tips", "UI/Elves Promotion/ConfirmExit/Tips2", "UI/Elves Promotion/ConfirmExit/Tips3"];

    public Label keyTitle = null!;                  // filled by the template

    PopupUIBase? father;
    KeyType type;
    Action? leave;

    /// <summary>The one that asks stays open behind the question, and goes with it when the player says yes.</summary>
    /// <param name="leave">What leaving means, such as settling a pass. Once, before both panels close.</param>
    public static void Ask(PopupUIBase father, KeyType type, Action? leave = null) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_SecondConfirm, UILayer.MostTop, hideOpenUI: false, afferentData: new Question(father, type, leave));

    sealed class Question(PopupUIBase father, KeyType type, Action? leave) : PopupUIBaseData
    {
        public readonly PopupUIBase Father = father;
        public readonly KeyType Type = type;
        public readonly Action? Leave = leave;
    }

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        var question = (Question)data;
        (father, type, leave) = (question.Father, question.Type, question.Leave);
        keyTitle.Text = LanguageManager.GetText(tips[(int)question.Type]);
    }

    public void Event_OnCancel() => ClickCloseBtnEvent();

    /// <summary>Whoever presses Escape on an offer and again on the question has answered it. Gifts are left behind only by the button.</summary>
    public override void TapBeside()
    {
        if (type == KeyType.ResourcePack) Event_OnConfirm();
        else Event_OnCancel();
    }

    /// <summary>The first answer counts.</summary>
    public void Event_OnConfirm()
    {
        if (father is not { } left) return;

        father = null;
        Once.Call(ref leave);
        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        UIManager.Instance.CloseUIPanel(left);
    }
}
