namespace Nimbrook;

/// <summary>Little gifts of a place, each for a clip or some. They begin anew each day.</summary>
public abstract class ClipGiftsPanel : PopupUIBase, IGivesForClips
{
    // From the template.
    public Component_Vexa_VideoReward_Item cloneItem = null!;
    public Node grid = null!, shipPlace = null!;
    public Label TimeToUpdate = null!;

    readonly List<Component_Vexa_VideoReward_Item> items = [];
    int shownSecond = -1;

    public Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom { get; set; } = [];

    protected abstract IReadOnlyList<VideoRewardSlot> Slots { get; }

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        ShipSetting = new() { closeToCollectToShipImmediately = false, levelShipPos = shipPlace };
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (Slots.Count == 0) ClickCloseBtnEvent();
        foreach (var slot in Slots.Skip(items.Count))
        {
            items.Add(cloneItem.Node.Copy(grid).Get<Component_Vexa_VideoReward_Item>()!);
            items[^1].SetItemInfo(slot, this);
        }
        foreach (var slot in Slots) slot.Seen();
    }

    protected override void OnFrame()
    {
        int second = Tools.GetCurrentDayRemainSeconds();
        if (second == shownSecond) return;

        shownSecond = second;
        TimeToUpdate.Text = LanguageManager.GetText("FreeGifts/New").With(Tools.GetCurrentDayRemainString());
        foreach (var item in items) item.Refresh();
    }

    public void UpdatePIP() { }

    public override Vector3[]? GetRewardItemsPos() => Component_Vexa_VideoReward_Item_DrawnObject.PlacesOf(GivesFrom);
}
