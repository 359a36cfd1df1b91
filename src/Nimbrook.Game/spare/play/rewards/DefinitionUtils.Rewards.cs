/*
 * Turns texts from tables into items and rewards. TrySplit does the parsing for single entries,
 * and the list forms cut at semicolons and send each piece through SplitReward.
 */
namespace Nimbrook;

public static partial class DefinitionUtils
{
    /// <summary>Null for a text that is not a name and a number.</summary>
    public static PrefabItem? SplitItem(string? itemdStr) => TrySplit(itemdStr, out var name, out int num) ? new(name, num) : null;
    public static PrefabItem? SplitPrefabItem(string? itemStr) => SplitItem(itemStr);
    public static RewardItem? SplitReward(string? rewardStr) => TrySplit(rewardStr, out var name, out int num) ? new(name, num, RewardFromType.Default) : null;
    /// <summary>
    /// Pieces that cannot be split come back as null and are dropped by OfType, so a bad entry does
    /// not spoil its neighbours. Null text counts as empty.
    /// </summary>
    public static List<RewardItem> SplitRewards(string? rewards) => [.. (rewards ?? "").Split(';').Select(SplitReward).OfType<RewardItem>()];
    public static List<RewardItem> SplitRewards(ExcelCell? rewards) => SplitRewards(rewards?.String);
}
