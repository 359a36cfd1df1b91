/*
 * Holds the shop's pack settings against the table of products and the places on the cards.
 * CheckPacks walks the JSON tree with All, so a part is examined at whatever depth it lies, and
 * has CheckThings count the rewards of single packs and cards.
 */
using System.Text.Json.Nodes;

namespace Nimbrook.Content;

partial class ContentCheck
{
    const string Packs = "content/platform/settings/packs.json";

    /// <summary>The cards have places for so many things, the shop has to know each number, and stages are counted from 1.</summary>
    void CheckPacks()
    {
        var sold = Tables.Read("content/platform/products.tsv");
        var texts = Names(English);
        foreach (var product in sold.Where(product => product["Called"] != "" && !texts.Contains(product["Called"]))) Report(product.Place("Called"), $"there is no text {product["Called"]}");
        var packs = JsonNode.Parse(File.ReadAllText(Packs))!;
        foreach (var part in All(packs))
        {
            // Both ends of a range belong to the product: 10 to 12 covers 10, 11 and 12. A missing
            // billingID or 0 is not looked up.
            if ((int?)part["billingID"] is > 0 and var id && !sold.Exists(product => product.Number("First id") <= id && id <= product.Number("Last id"))) Report(Packs, $"{id} is sold, but no product");
            // Compares two yes-or-no answers: cost 5 with billingID 0 is reported, and so is cost
            // 0 with billingID 7.
            if (part["cost"] is { } cost && (int)cost > 0 != (int)part["billingID"]! > 0) Report(Packs, $"card {part["ID"]} is neither free nor sold");
            if (part["dataList"] is JsonArray stages && stages.Index().Any(static stage => (int)stage.Item!["phase"]! != stage.Index + 1)) Report(Packs, $"{part.GetPath()} does not count 1, 2, 3");
        }
        foreach (var choice in packs["ThreeChooseOneConfig"]!.AsObject()) CheckThings(choice.Value!, "rewards", 3, 5);
        CheckThings(packs["LimitCumulativeConfig"]!, "rewards", 3);
        CheckThings(packs["LimitCumulativeConfig"]!, "cumulativeRewards", 3);
        foreach (var card in All(packs).Where(static part => part["ID"] != null)) CheckThings(card, "reward", 1, 2, 3);
    }

    void CheckThings(JsonNode pack, string list, params int[] places)
    {
        // Counts the pieces between semicolons: "a;b;c" is 3, and a closing semicolon would add
        // one.
        int things = ((string)pack[list]!).Split(';').Length;
        if (!places.Contains(things)) Report(Packs, $"{pack.GetPath()} has {things} {list}, for which there is no room");
    }

    /// <summary>
    /// Parents come before what they hold; plain values and null end the descent.
    /// </summary>
    static IEnumerable<JsonObject> All(JsonNode? node) => node switch
    {
        JsonObject part => part.SelectMany(static member => All(member.Value)).Prepend(part),
        JsonArray list => list.SelectMany(All),
        _ => [],
    };
}
