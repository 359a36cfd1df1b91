namespace Nimbrook;

public static partial class DefinitionUtils
{
    public static GiftReward SplitGiftReward(string? rewardStr) => TrySplit(rewardStr, out var name, out int num) ? new(name, num) : default;

    /// <summary>Only those with a name and at least one to give.</summary>
    public static List<GiftReward> SplitGiftRewardsBySign(string? rewardListStr) =>
        [.. (rewardListStr ?? "").Split(';').Select(SplitGiftReward).Where(reward => !string.IsNullOrEmpty(reward.name) && reward.num > 0)];

    public static bool AddListOverNull<T>(List<T> list, List<T>? add)
    {
        if (add is not { Count: > 0 }) return false;

        list.AddRange(add);
        return true;
    }

    /// <summary>The first value for an empty text. A name that does not exist is an error.</summary>
    public static T GetEnum<T>(string? enumName) where T : struct, Enum => string.IsNullOrEmpty(enumName) ? default : Enum.Parse<T>(enumName);

    public static string Combine(string? str, params ReadOnlySpan<string?> list) => str + string.Concat(list);
}
