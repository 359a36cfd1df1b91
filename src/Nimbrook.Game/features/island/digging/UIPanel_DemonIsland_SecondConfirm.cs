namespace Nimbrook;

/// <summary>Asks before a large piece of vigour is used up.</summary>
public sealed class UIPanel_DemonIsland_SecondConfirm : PopupUIBase
{
    public Label lab_desc = null!;                      // filled by the template

    Action? use;

    public static void Ask(string thing, Action use) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_DemonIsland_SecondConfirm, UILayer.Normal, ShowUIType.AddFirst, hideOpenUI: false, static _ => { }, new Question(thing, use));

    sealed class Question(string thing, Action use) : PopupUIBaseData
    {
        public readonly string Thing = thing;
        public readonly Action Use = use;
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
        use = question.Use;
        lab_desc.Text = string.Format(LanguageManager.GetText("Shore/UseThing"), question.Thing);
    }

    public void OnConfirmBtnClicked()
    {
        Once.Call(ref use);
        ClickCloseBtnEvent();
    }
}
