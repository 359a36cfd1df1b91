namespace Nimbrook;

/// <summary>The packs for somebody who has come back, a row each. What is sold out goes to the end.</summary>
public sealed class UIPanel_WelcomeBack : UI_BillingGroup_Item
{
    // from the template
    public Label TimeLeft = null!, TimeLeftToday = null!;
    public UI_WelcomeBack_Item cloneItem = null!;
    public Grid UiGrid = null!;
    public ScrollView ScrollView = null!;

    readonly List<UI_WelcomeBack_Item> WelcomeBackItems = [];

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.WelcomeBack_Pip, 1);
        foreach (var pack in UI_WelcomeBack_Btn.Packs.OrderBy(static pack => pack.Left < 1))
        {
            WelcomeBackItems.Add(cloneItem.Node.Copy(UiGrid.Node).Get<UI_WelcomeBack_Item>()!);
            WelcomeBackItems[^1].SetItemInfo(pack);
        }
        UiGrid.Arrange();
        ScrollView.ToStart();
    }

    public override void OnRefresh()
    {
        foreach (var item in WelcomeBackItems) item.UpdateItemInfo();
        TimeLeft.Text = UIGlobal.GetFormatTime(UI_WelcomeBack_Btn.TimeLeft);
        TimeLeftToday.Text = LanguageManager.GetText("FreeGifts/New").With(Tools.GetCurrentDayRemainString());
    }
}
