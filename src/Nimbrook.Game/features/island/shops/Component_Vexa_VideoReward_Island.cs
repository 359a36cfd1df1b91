using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>What clips bring for work on the island.</summary>
public sealed class Component_Vexa_VideoReward_Island : ClipGiftsPanel
{
    internal const string Area = "D_";                  // begins its keys

    // Clips for a gift, gifts a day, seconds between clips.
    const string Gifts = """
        {"videos":{
            "video1":{"items":{"item_1":"DI_A_StormPort_2,1"},"set":"1,3,60"},
            "video2":{"items":{"item_1":"DI_Item_Horn_1,1"},"set":"1,3,60"},
            "video3":{"items":{"item_1":"DI_Item_CraftsmanHammer_1,1"},"set":"1,3,60"},
            "video4":{"items":{"item_1":"DI_Item_CraftsmanGem_1,1"},"set":"1,3,60"},
            "video5":{"items":{"item_1":"DI_Chest_Craftsman_1,1"},"set":"3,1,60"}}}
        """;

    static List<VideoRewardSlot>? slots;

    /// <summary>The first one is a piece for the castle on which the player works. It is chosen once in each run.</summary>
    public static IReadOnlyList<VideoRewardSlot> VideoRewardItems => slots ??= [.. RewardItemSystem.ParseData(JsonNode.Parse(Gifts))!
        .Select(static (item, i) => new VideoRewardSlot(i, i == 0 ? WithPiece(item) : item, Area, $"demonisland_shopvideo{i}"))];

    protected override IReadOnlyList<VideoRewardSlot> Slots => VideoRewardItems;

    static RewardItemSystem.VideoRewardItem WithPiece(RewardItemSystem.VideoRewardItem item) =>
        CastleHelp.PieceOf(CastleHelp.Next, tier: 2) is not { } piece ? item : item with { rewardGroup = [new([new(piece, 1)])] };
}
