using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>What the player can put into a pack of his own.</summary>
public static class OptionalBillingData
{
    const string Usual = "Dreamflower_6,2.48,1.73,30;Mushroom_5,2.48,1.73,30;Green_Tree_5,2.48,1.73,30;Elder_Tree_4,2.48,1.73,30;RainbowFlower_4,2.48,1.73,30;Dragon_Sharp_Nest,2.43,1.70,30";

    static readonly PackConfig<JsonObject> config = new("fairy_store");

    static JsonObject? readFrom;
    static List<CellBillingData>? list;

    /// <summary>In the order in which it is configured.</summary>
    public static List<CellBillingData> GetBillingDataList
    {
        get
        {
            if (list != null && readFrom == config.Value) return list;

            readFrom = config.Value;
            return list = [.. (readFrom?.Select(static entry => entry.Value?.ToString()) ?? Usual.Split(';')).Select(CellBillingData.ParseData).OfType<CellBillingData>()];
        }
    }
}
