using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Something that the game sells under a billing id. What it takes are evenings; prices are whole yuan, which only count, for nobody pays them.</summary>
/// <param name="Called">The text by which players know it; empty when there is none.</param>
/// <param name="Picture">Of what is no thing.</param>
sealed record Product(string Title, int Price, int Evenings, string Called = "", string Picture = "");

/// <summary>The price list. Whoever sells something new enters it there first.</summary>
static class Products
{
    const int UsualPrice = 6;                                  // that of one evening
    const float Rise = 0.75f;
    const string Free = "Take", Moon = "\u263E";                // on buttons, in place of a price and before one
    const int FirstPricePoint = 1001, LastPricePoint = 1100;    // for goods that the player puts together: number 20 costs 20

    static readonly Dictionary<int, Product> known = Read();

    public static Product Of(int id) => known.GetValueOrDefault(id) ?? WithUsual($"Pack {id}", UsualPrice);

    /// <summary>Whoever saves gets more for each evening. What ends before anybody has saved for it takes fewer: its row says how many.</summary>
    static Product WithUsual(string title, int price) => new(title, price, Math.Max(1, (int)MathF.Round(MathF.Pow((float)price / UsualPrice, Rise))));

    /// <summary>What the game may know of it.</summary>
    /// <param name="isFree">Otherwise it costs evenings.</param>
    public static JsonObject DataOf(int id, bool isFree)
    {
        var product = Of(id);
        return new() { ["price"] = isFree ? Free : $"{Moon} {product.Evenings}", ["evenings"] = isFree ? 0 : product.Evenings, ["rmb"] = $"{product.Price}", ["title"] = product.Title, ["called"] = product.Called, ["picture"] = product.Picture, ["billId"] = id, ["feeValue"] = product.Price * 100 };
    }

    public static JsonObject DataOfAll(bool isFree) => new(known.Keys.Order().Select(id => KeyValuePair.Create($"{id}", (JsonNode?)DataOf(id, isFree))));

    static Dictionary<int, Product> Read()
    {
        var products = Enumerable.Range(1, LastPricePoint - FirstPricePoint + 1).ToDictionary(static price => FirstPricePoint - 1 + price, static price => WithUsual("Your own choice", price));
        foreach (string[] row in Table.Rows("products"))
            if (row is [var first, var last, var title, var price, var evenings, var called, .. var picture])
                for (int id = int.Parse(first); id <= int.Parse(last); id++) products.Add(id, new(title, int.Parse(price), int.Parse(evenings), called, picture is [var name] ? name : ""));
        return products;
    }
}
