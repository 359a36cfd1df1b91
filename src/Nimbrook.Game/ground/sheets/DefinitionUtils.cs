namespace Nimbrook;

/// <summary>Reads what the cells of definition sheets hold: "Name,3" and "Name,3;Other,1".</summary>
public static partial class DefinitionUtils
{
    public static GiftReward SplitGiftReward(string? rewardStr) => TrySplit(rewardStr, out var name, out int num) ? new(name, num) : default;

    /// <summary>Only those with a name and at least one to give.</summary>
    public static List<GiftReward> SplitGiftRewardsBySign(string? rewardListStr) =>
        [.. (rewardListStr ?? "").Split(';').Select(SplitGiftReward).Where(reward => !string.IsNullOrEmpty(reward.name) && reward.num > 0)];

    static bool TrySplit(string? text, out string name, out int number)
    {
        string[] parts = (text ?? "").Split(',');
        name = parts[0];
        number = parts.Length == 2 ? parts[1].Int32() : 0;
        return parts.Length == 2;
    }

    public static string Combine(string? str, params ReadOnlySpan<string?> list) => str + string.Concat(list);

    public static bool AddListOverNull<T>(List<T> list, List<T>? add)
    {
        if (add is not { Count: > 0 }) return false;

        list.AddRange(add);
        return true;
    }

    /// <summary>The first value for an empty text. A name that does not exist is an error.</summary>
    public static T GetEnum<T>(string? enumName) where T : struct, Enum => string.IsNullOrEmpty(enumName) ? default : Enum.Parse<T>(enumName);
}
