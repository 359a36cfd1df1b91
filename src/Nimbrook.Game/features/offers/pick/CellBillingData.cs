using System.Globalization;

namespace Nimbrook;

/// <summary>A thing that can be picked. Prices are for one, in the shop's money.</summary>
/// <param name="extraPremium">Gems that come with it.</param>
public sealed record CellBillingData(string goodsName, float originPrice, float discountPrice, int extraPremium)
{
    /// <summary>From "Dreamflower_6,2.48,1.73,30". Null for anything that could not be sold.</summary>
    public static CellBillingData? ParseData(string? text) =>
        text?.Split(',') is [var name, var before, var now, var gems, ..]
            && Number(before) is { } originPrice
            && Number(now) is { } discountPrice
            && int.TryParse(gems, CultureInfo.InvariantCulture, out int extraPremium)
            && GroupLibData.Instance.GetRandomName(name, GroupLibUseType.TimeLimitPack, (int)TimeLimitedPackData.GetRemainSeconds, name) is var thing
            && MatchObjectDefinition.ContainsKey(thing)
            ? new(thing, originPrice, discountPrice, extraPremium)
            : null;

    static float? Number(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : null;
}
