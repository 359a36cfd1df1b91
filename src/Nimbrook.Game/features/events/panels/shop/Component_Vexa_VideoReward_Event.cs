using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Little gifts of a driftland, each for a clip or some. They begin anew each day.</summary>
public sealed class Component_Vexa_VideoReward_Event : PopupUIBase, IGivesForClips
{
    const int Slots = 5;

    // Clips for a gift, gifts a day, seconds between clips.
    const string Gifts = """
        {"videos":{"video1":{"items":{"item_1":"Dreamflower_5,1"},"set":"3,3,30"},"video2":{"items":{"item_1":"Life_Orb_4_Root,1"},"set":"1,5,30"},"video3":{"items":{"item_1":"Mystery_Egg_1,1"},"set":"3,1,30"},"video4":{"items":{"item_1":"Event_Point_2,2"},"set":"1,5,30"},"video5":{"items":{"item_1":"Element_EventVideoShop_Chest,1"},"set":"3,3,30"}}}
        """;

    // From the template.
    public Component_Vexa_VideoReward_Item cloneItem = null!;
    public Node grid = null!, shipPlace = null!;
    public Label TimeToUpdate = null!;

    readonly List<Component_Vexa_VideoReward_Item> items = [];
    int shownSecond = -1;

    public Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom { get; set; } = [];

    public static List<VideoRewardSlot> SlotsOf(EventArea area) =>
        [.. RewardItemSystem.ParseData(JsonNode.Parse(Gifts))!.Select((item, i) => new VideoRewardSlot(i, item with { rewardGroup = item.rewardGroup.ConvertAll(group => new RewardItemSystem.RewardGroup(group.groupData.ConvertAll(gift => gift with { name = area.ObjectOf(gift.name) }))) }, area.Prefix + "_"))];

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        ShipSetting = new() { closeToCollectToShipImmediately = false, levelShipPos = shipPlace };
        IsInit = true;
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        foreach (var slot in SlotsOf(area))
        {
            items.Add(cloneItem.Node.Copy(grid).Get<Component_Vexa_VideoReward_Item>()!);
            items[^1].SetItemInfo(slot, this);
        }
    }

    protected override void OnFrame()
    {
        int second = Tools.GetCurrentDayRemainSeconds();
        if (second == shownSecond) return;

        shownSecond = second;
        TimeToUpdate.Text = LanguageManager.GetText("FreeGifts/New").Replace("{0}", Tools.GetCurrentDayRemainString());
        foreach (var item in items) item.Refresh();
    }

    public void UpdatePIP() { }

    public override Vector3[]? GetRewardItemsPos() => [.. GivesFrom.Where(static picture => picture.IsThing).Select(static picture => picture.Node.WorldPosition)];

    /// <summary>The land has gone.</summary>
    public static void Reset(EventArea area)
    {
        foreach (string key in new[] { Consts.AD_VideoReward, Consts.AD_VideoRewardCollected, Consts.AD_VideoRewardTimes, Consts.AD_VideoRewardUnlock, Consts.AD_VideoRewardWatched, Consts.AD_VideoRewardNewDayUpdate })
            for (int i = 0; i < Slots; i++) LocalSaveManager.DeleteKey($"{area.Prefix}_{key}{i}");
    }
}
