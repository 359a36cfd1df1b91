using System.Globalization;

namespace Nimbrook;

/// <summary>Tells how likely everything is that may come out of a thing. Where no chance has a hand in it, there is no button.</summary>
public sealed class Component_Vexa_LootInfoButton : Component
{
    string header = "", body = "";

    /// <param name="isPacked">What it gives lies in it already, but for what comes besides.</param>
    public void SetObject(MatchObjectDefinition? kind, bool isPacked = false) => Set(kind?.Name ?? "", kind == null ? "" : GetObjectLootInfo(kind, isPacked));

    /// <summary>One of them is drawn.</summary>
    public void SetSurprise(string header, IReadOnlyDictionary<(string Thing, RangeI Count), float> weights) => Set(header, string.Join('\n', weights.OrderByDescending(static one => one.Value)
        .Select(one => $"{Percent(one.Value / weights.Values.Sum())}  {NameOf(one.Key.Thing)} ×{one.Key.Count.ToReadableString()}")));

    void Set(string header, string body)
    {
        (this.header, this.body) = (header, body);
        Node.IsOn = NimbrookAppConfig.LOOT_BOX_INFO_ENABLED && body != "" && !LocalDB.IsFirstVisit;
    }

    public void ShowLootInfo() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(header, body), UILayer.Tip, hideOpenUI: false);

    /// <summary>How many things come, and how likely each of them is what.</summary>
    internal static string GetObjectLootInfo(MatchObjectDefinition kind, bool isPacked = false)
    {
        if (kind.TapBehavior is not { } tap) return "";

        var lines = new List<string>();
        if (!isPacked) AddLootTable(tap.CreateOnTap, kind.Content);
        AddLootTable(tap.BonusLoot, tap.BonusLootCount_Range);
        AddLootTable(tap.BonusLoot_2, tap.BonusLoot_2_CountRange, tap.BonusLoot_2_Chance);
        if (lines.Count > 0 && tap.BonusLootList is { } list) lines.AddRange([$"[b]{LanguageManager.GetText("UI/CertainItem")}[/b]", .. list.Items.Select(static item => $"{NameOf(item.ItemID)} ×{item.Count}")]);
        return string.Join('\n', lines);

        void AddLootTable(LootTable? table, RangeI count, float chance = 1)
        {
            if (table?.Outcomes()
                .GroupBy(static outcome => outcome.Prefab)
                .Select(static same => (Prefab: same.Key, Chance: same.Sum(static outcome => outcome.Chance))).ToList() is not { Count: > 1 } outcomes)
                return;

            lines.Add($"[b]×{count.ToReadableString()}[/b]{(chance < 1 ? $" ({Percent(chance)})" : "")}");
            lines.AddRange(outcomes.OrderByDescending(static outcome => outcome.Chance).Select(static outcome => $"{Percent(outcome.Chance)}  {NameOf(outcome.Prefab)}"));
        }
    }

    static string Percent(float chance) => LanguageManager.Percent(chance.ToString("0.0%", CultureInfo.InvariantCulture));

    static string NameOf(string thing) => MatchObjectDefinition.GetDefinition(thing) is { } kind ? $"{kind.Name} {kind.GetVisibleLevelTextShortParenthetical()}".TrimEnd() : thing;
}
