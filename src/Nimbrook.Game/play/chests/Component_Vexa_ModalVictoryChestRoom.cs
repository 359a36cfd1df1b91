namespace Nimbrook;

/// <summary>The room with the chests that were won in levels.</summary>
public sealed class Component_Vexa_ModalVictoryChestRoom : PopupUIBase
{
    public List<Component_Vexa_VictoryChestRoom_ChestItem> chestItems = [];     // filled by the template, in the order of the places
    public Label gems = null!;

    public override void InitPanel()
    {
        InitAsPopup(speed: UITweenSpeed.Slow, cycle: UICycleType.Cycle);
        ShipSetting = new() { fullScreenShip = true };      // for the chest that films bring
        IsInit = true;
    }

    public override void OnShowBegin()
    {
        VictoryChestManager.UpdatedChests -= RefreshChests;
        VictoryChestManager.UpdatedChests += RefreshChests;
        RefreshChests();
    }

    public override void OnHideBegin() => VictoryChestManager.UpdatedChests -= RefreshChests;
    protected override void OnDestroyed() => VictoryChestManager.UpdatedChests -= RefreshChests;

    public void RefreshChests()
    {
        for (int i = 0; i < chestItems.Count; i++) chestItems[i].SetChest(i);
        gems.Text = Currencies.Premium.ToString("n0");
    }
}
