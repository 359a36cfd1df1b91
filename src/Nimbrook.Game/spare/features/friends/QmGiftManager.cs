/*
 * Holds the gifts with their weights and draws one of them.
 */
namespace Nimbrook;

public sealed record QmGiftVO(string rewardId, float chance);

/// <summary>A gift on its way from one player to another.</summary>
public sealed record QmGiftModel(string PlayerId, string GiftId, string GiftRequestKey);

/// <summary>What a gift may hold.</summary>
public static class QmGiftManager
{
    public static readonly QmGiftVO[] GiftData =
    [
        new(PrefabDB.kPrefabName_LifeFlower3, 0.0033f), new(PrefabDB.kPrefabName_LifeFlower2, 0.015f), new(PrefabDB.kPrefabName_Currency_Emblems, 0.285f), new("Life_Orb_1_Root", 0.285f), new("Dreamflower_1", 0.02f),
        new("Green_Tree_1", 0.02f), new("Green_Tree_2", 0.0033f), new("Elder_Tree_1", 0.0033f), new("Autumn_Tree_Leaf", 0.02f), new("Grass_1", 0),
        new("Unearthed Skeleton", 0), new("Dragon_Friend_0", 0.03f), new("Dragon_Friend_0_Fragment", 0.1f),
    ];

    public static QmGiftVO GetRandomGift() => GetRandomGift(Globals.RandomFloat());

    /// <param name="drawn">From 0 to 1.</param>
    internal static QmGiftVO GetRandomGift(float drawn)
    {
        // The chances are weights and need not add up to 1: they come to 0.7849, so a draw of 0.5
        // gives place 0.39245.
        float place = drawn * GiftData.Sum(static gift => gift.chance), reached = 0;
        // The running sum passes 0.39245 at the fourth gift, 0.5883. A chance of 0 is never hit,
        // and a draw of 1 falls back to the first gift.
        return Array.Find(GiftData, gift => place < (reached += gift.chance)) ?? GiftData[0];
    }
}
