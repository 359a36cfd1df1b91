namespace Nimbrook;

/// <summary>What the boat has brought.</summary>
public sealed class UIPanel_DemonShip_ReceiveReward : PopupUIBase
{
    // filled by the template
    public Grid Grid = null!;
    public Label tips = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        tips.Text = LanguageManager.GetText(Game.InDemonIsland ? "UI/DemonIsland/DemonShip/DemonTips" : "UI/DemonIsland/DemonShip/Tips");
        foreach (string name in DemonShipManager.Instance.Arrived.FindAll(DemonShipManager.IsKnown)) PrefabDB.Find("DemonShip/Brought")!.Create(Grid.Node).Get<UICommonIconItem>()!.InitIconAsync(name, 0);
    }

    public void Event_ReceiveClicked()
    {
        if (!isShowUI) return;

        ClickCloseBtnEvent();
        DemonShipManager.Instance.GiveRemainReward();
    }
}
