namespace Nimbrook;

/// <summary>The card of a chain in the book: its name, how much of it was found, its members, six in a row, and where to look for the next one.</summary>
public sealed class UI_Discovery_new_ItemChain : Component
{
    const int PerRow = 6, Row = 220, Around = 140, Gap = 20, Line = 44;

    public Widget plate = null!;
    public Node Grid_Items = null!;
    public Label title = null!, found = null!, where = null!;
    public Node futureObj = null!;
    public Component_Vexa_DrawnObjectIcon future = null!;       // the castle that a harbour will be

    readonly List<UI_Discovery_new_Item> Items = [];

    /// <summary>With the gap to the next card.</summary>
    public static int HeightOf(DiscoveryChain chain) => Around + Row * ((chain.ChainSize + PerRow - 1) / PerRow) + (NextOf(chain) == null ? 0 : Line);

    /// <summary>The first that the player has not met: the book shows its shadow.</summary>
    static MatchObjectDefinition? NextOf(DiscoveryChain chain) => Array.Find(chain.Chain, static kind => kind != null && !Menu_ItemsDiscovered.IsFound(kind));

    public void SetInfo(DiscoveryChain chain, Action<UI_Discovery_new_Item> tapped)
    {
        var members = chain.Chain.OfType<MatchObjectDefinition>().ToList();
        plate.Size = plate.Size with { Y = HeightOf(chain) - Gap };
        title.Text = LanguageManager.GetText(members[0].m_locKey_Chain);
        found.Text = LanguageManager.GetText("ElvesBook/Of").With(members.Count(Menu_ItemsDiscovered.IsFound), members.Count);
        where.Text = NextOf(chain) is { } next ? GoalText.WayTo(next) ?? "" : "";
        futureObj.IsOn = members[^1].HasCategory(CategoryID.castle) && !Menu_ItemsDiscovered.IsFound(members[^1]);
        if (futureObj.IsOn) future.Show(members[^1].PrefabName);
        UI_Discovery_new_Item.Fill(Items, members, Grid_Items, tapped, PerRow);
    }
}
