using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Something that the game sells under a billing id. Prices are whole yuan: they only count, for nobody pays them.</summary>
sealed record Product(string Title, int Price);

/// <summary>The price list. Whoever sells something new enters it there first.</summary>
static class Products
{
    const int UsualPrice = 6;
    const string OnButtons = "Take";                           // in place of a price
    const int FirstPricePoint = 1001, LastPricePoint = 1100;    // for goods that the player puts together: number 20 costs 20

    static readonly Dictionary<int, Product> known = Read();

    public static Product Of(int id) => known.GetValueOrDefault(id) ?? new($"Pack {id}", UsualPrice);

    /// <summary>What the game may know of it.</summary>
    public static JsonObject DataOf(int id)
    {
        var product = Of(id);
        return new() { ["price"] = OnButtons, ["rmb"] = $"{product.Price}", ["title"] = product.Title, ["billId"] = id, ["feeValue"] = product.Price * 100 };
    }

    public static JsonObject DataOfAll() => new(known.Keys.Order().Select(static id => KeyValuePair.Create($"{id}", (JsonNode?)DataOf(id))));

    static Dictionary<int, Product> Read()
    {
        var products = Enumerable.Range(1, LastPricePoint - FirstPricePoint + 1).ToDictionary(static price => FirstPricePoint - 1 + price, static price => new Product("Your own choice", price));
        foreach (string[] row in Table.Rows("products"))
            if (row is [var first, var last, var title, var price])
                for (int id = int.Parse(first); id <= int.Parse(last); id++) products.Add(id, new(title, int.Parse(price)));
        return products;
    }
}
