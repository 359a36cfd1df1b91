using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>A gift on the way.</summary>
public sealed record ProgressData(int Score, GoodsData Reward);

/// <summary>What the operator says about a board. Without it there is none.</summary>
/// <param name="Stages">By their points.</param>
/// <param name="Places">What each place brings in the end, from 1.</param>
public sealed record RankSettings(bool IsOpen, List<ProgressData> Stages, Dictionary<int, List<GoodsData>> Places)
{
    public static RankSettings Read(JsonObject? text)
    {
        var places = new Dictionary<int, List<GoodsData>>();
        foreach (string[] part in Parts(text, "rank_reward"))
        {
            var goods = part[2..].SelectMany(GoodsData.GetGoodsData).Where(static one => one.goodsCount > 0).ToList();
            for (int place = Number(part[0]); place <= Number(part[1]); place++) places[place] = goods;
        }
        return new(text?["isopen"]?.ToString() == "true",
            [.. Parts(text, "stage_reward")
                .Where(static part => Number(part[0]) > 0)
                .SelectMany(static part => GoodsData.GetGoodsData(part[2]).Select(goods => new ProgressData(Number(part[1]), goods)))
                .OrderBy(static stage => stage.Score)],
            places);
    }

    /// <summary>"4;10;gems,20;Dreamflower_5,1"</summary>
    static IEnumerable<string[]> Parts(JsonObject? text, string name) => (text?[name] as JsonArray ?? []).Select(static one => $"{one}".Split(';')).Where(static part => part.Length > 2);

    static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
