using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>Little gifts of a driftland, each for a clip or some. They begin anew each day.</summary>
public sealed class Component_Vexa_VideoReward_Event : ClipGiftsPanel
{
    const int SlotCount = 5;

    // Clips for a gift, gifts a day, seconds between clips.
    const string Gifts = """
        {"videos":{
            "video1":{"items":{"item_1":"Dreamflower_5,1"},"set":"3,3,30"},
            "video2":{"items":{"item_1":"Life_Orb_4_Root,1"},"set":"1,5,30"},
            "video3":{"items":{"item_1":"Mystery_Egg_1,1"},"set":"3,1,30"},
            "video4":{"items":{"item_1":"Event_Point_2,2"},"set":"1,5,30"},
            "video5":{"items":{"item_1":"Element_EventVideoShop_Chest,1"},"set":"3,3,30"}}}
        """;

    protected override IReadOnlyList<VideoRewardSlot> Slots => field ??= EventArea.Here is { } area ? SlotsOf(area) : [];

    public static List<VideoRewardSlot> SlotsOf(EventArea area) =>
        [.. RewardItemSystem.ParseData(JsonNode.Parse(Gifts))!.Select((item, i) => new VideoRewardSlot(i, OfArea(item, area), area.Prefix + "_"))];

    static RewardItemSystem.VideoRewardItem OfArea(RewardItemSystem.VideoRewardItem item, EventArea area) => item with
    {
        rewardGroup = item.rewardGroup.ConvertAll(group => new RewardItemSystem.RewardGroup(
            group.groupData.ConvertAll(gift => gift with { name = area.ObjectOf(gift.name) }))),
    };

    /// <summary>The land has gone.</summary>
    public static void Reset(EventArea area)
    {
        foreach (string key in new[]
        {
            Consts.AD_VideoReward, Consts.AD_VideoRewardCollected, Consts.AD_VideoRewardTimes, Consts.AD_VideoRewardUnlock, Consts.AD_VideoRewardWatched,
            Consts.AD_VideoRewardNewDayUpdate,
        })
            for (int i = 0; i < SlotCount; i++) LocalSaveManager.DeleteKey($"{area.Prefix}_{key}{i}");
    }
}
