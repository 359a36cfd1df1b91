namespace Nimbrook;

public enum EggContentSlot { None, Unopened, Decision1, Decision2, Decision3 }

/// <summary>What comes out of jewelled eggs, and what the surprise is.</summary>
public static class EggBankSheets
{
    const int MostDraws = 10;

    /// <param name="Type">An egg, or categories with commas between them.</param>
    /// <param name="IsCopy">One of those in the bank once more, where there are some.</param>
    sealed record Content(EggContentSlot Slot, string Type, bool IsCopy, float Chance);

    static readonly List<Content> contents = [];
    static readonly Dictionary<(string Thing, RangeI Count), float> surprises = [];
    static readonly Dictionary<EggContentSlot, string> offers = [];
    static readonly Dictionary<int, float> fromDailyChest = [];     // chances by their number

    /// <summary>The egg that is decided about, by its place. The three offers stay until then.</summary>
    public static int ProcessedEgg { get; set; }

    public static void Load()
    {
        contents.Clear();
        surprises.Clear();
        fromDailyChest.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("EggBank_DropRates").Rows)
            if (row.Cell("Event").String == "Daily Chest") fromDailyChest[row.Cell("Count").Int32] = row.Cell("Chance").Float;
        fromDailyChest[0] = Math.Max(0, 1 - fromDailyChest.Values.Sum());
        foreach (var row in new ExcelTextDatabase().InitByResources("EggBank_EggContent").Rows)
            if (Enum.TryParse(row.Cell("Slot").String.Replace(":", ""), out EggContentSlot slot)) contents.Add(new(slot, row.Cell("Type").String, row.Cell("Misc").String == "Dupe", row.Cell("Chance").Float));
        foreach (var row in new ExcelTextDatabase().InitByResources("EggBank_MysteryItems").Rows)
            surprises[(row.Cell("Prefab ID").String, new(row.Cell("Min Drops").Int32, row.Cell("Max Drops").Int32))] = row.Cell("Weight").Int32;
    }

    public static IReadOnlyDictionary<(string Thing, RangeI Count), float> Surprises => surprises;

    public static int DrawFromDailyChest() => Globals.RandomElementWeighted(fromDailyChest);

    public static (string Thing, int Count) DrawSurprise() => surprises.Count > 0 && Globals.RandomElementWeighted(surprises) is var (thing, count) ? (thing, count.Random()) : ("", 0);

    /// <summary>Empty when nothing fits.</summary>
    public static string Draw(EggContentSlot slot)
    {
        if (Globals.RandomElementWeighted(contents.Where(one => one.Slot == slot).ToDictionary(static one => one, static one => one.Chance)) is not { } content) return "";
        if (content.IsCopy
            && QmEggBankManager.CollectedEggs.FindAll(static egg => egg is not (QmEggBankManager.InitialEgg or QmEggBankManager.DecisionEgg)) is { Count: > 0 } there)
            return Globals.RandomElement(there)!;
        if (MatchObjectDefinition.ContainsKey(content.Type)) return content.Type;

        var kinds = content.Type.Split(',').Select(static name => Enum.TryParse(name, out CategoryID category) ? category : CategoryID.NONE).ToHashSet();
        return Globals.RandomElement(MatchObjectDefinition.Definitions.Values.Where(kind => kinds.Any(kind.HasCategory)).ToList())?.PrefabName ?? "";
    }

    /// <summary>Three that differ, as far as there are so many.</summary>
    public static string Offer(EggContentSlot slot)
    {
        for (int draw = 0; !offers.ContainsKey(slot) && draw < MostDraws; draw++)
            if (Draw(slot) is var egg && (egg != "" && !offers.ContainsValue(egg) || draw == MostDraws - 1)) offers[slot] = egg;
        return offers[slot];
    }

    public static void Decide(EggContentSlot slot)
    {
        QmEggBankManager.Open(ProcessedEgg, Offer(slot));
        offers.Clear();
    }
}
