namespace Nimbrook;

/// <summary>A member of a chain: known, hidden behind its gift, the shadow of what comes next, or a question.</summary>
public sealed class UI_Discovery_new_Item : Component
{
    public Node knownObj = null!, LightObj = null!, bgMask = null!, arrowObj = null!, wonderObj = null!, chosenObj = null!;
    public Image gift = null!;
    public Label itemName = null!;
    public Component_Vexa_DrawnObjectIcon icon = null!;

    public MatchObjectDefinition ObjectDefinition { get; private set; } = null!;

    /// <summary>As many as there are members. Rows end without an arrow.</summary>
    public static void Fill(List<UI_Discovery_new_Item> items, List<MatchObjectDefinition> members, Node parent, Action<UI_Discovery_new_Item> tapped, int perRow)
    {
        while (items.Count < members.Count) items.Add(PrefabDB.Find(Consts.UI_DiscoveryBook_Item)!.Create(parent).Get<UI_Discovery_new_Item>()!);
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < members.Count;
            if (i < members.Count) items[i].SetInfo(members[i], shouldHideArrow: i == members.Count - 1 || i % perRow == perRow - 1, tapped);
        }
    }

    void SetInfo(MatchObjectDefinition kind, bool shouldHideArrow, Action<UI_Discovery_new_Item> tapped)
    {
        ObjectDefinition = kind;
        var state = Menu_ItemsDiscovered.StateOf(kind);
        bool isKnown = state == DiscoveryItemStateID.Discovered, isGift = state == DiscoveryItemStateID.JustDiscoveredAndUnlockable;
        bool isNext = !isKnown && !isGift && (Game.InDemonIsland || kind.ChainObj!.GetPreNotNullBegin(kind) is not { } before || Menu_ItemsDiscovered.IsFound(before));
        knownObj.IsOn = isKnown || isNext;
        LightObj.IsOn = isGift;
        bgMask.IsOn = !isKnown && !isGift && !isNext;
        arrowObj.IsOn = !shouldHideArrow;
        wonderObj.IsOn = isKnown && (kind.HasCategory(CategoryID.Wonders) || kind.HasCategory(CategoryID.EventWonder));
        chosenObj.IsOn = false;
        gift.PictureName = Menu_ItemsDiscovered.Gift.Picture;
        itemName.Text = bgMask.IsOn ? "" : kind.Name;
        if (knownObj.IsOn)
        {
            icon.Show(kind.PrefabName);
            if (icon.DrawnObj is { m_root: { } root }) Silhouette.Set(root, isNext);
        }
        Node.On().Tapped = _ => tapped(this);
    }

    /// <summary>All that wait in the book come with it, and are in the wallet before they fly. Answers how much it was.</summary>
    public int TakeGift(out bool isTimeToReveal)
    {
        isTimeToReveal = false;
        var (currency, amount, _) = Menu_ItemsDiscovered.Gift;
        if (!Menu_ItemsDiscovered.TryClaim(ObjectDefinition)) return 0;

        amount *= 1 + Menu_ItemsDiscovered.TakeAll();
        UIPanel_MainPanel.ShowGain(currency, amount, from: Node);
        PrefabDB.Find("ParticleRoot_DiscoveryUnlock").Alive()?.Create(Node);
        isTimeToReveal = Menu_ItemsDiscovered.PlayUnlocked(ObjectDefinition);
        return amount;
    }
}
