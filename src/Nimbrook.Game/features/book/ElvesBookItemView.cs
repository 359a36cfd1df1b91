namespace Nimbrook;

/// <summary>One age of a breed, or its egg. Whoever is not known yet is a shadow, which says of whom he will come.</summary>
public sealed class ElvesBookItemView : Component
{
    const int Needed = 3;

    public Node facts = null!, countBadge = null!, chosenFrame = null!;
    public Node? known, unknown, parents, mergeButton;   // the card of an egg has none
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label nameLabel = null!, itemCount = null!;
    public Label? dragonPower, way;
    public Image? firstParent, secondParent, thirdParent;

    MatchObjectDefinition? parent;

    public Action<MatchObjectDefinition>? Tapped, MergeTapped;
    public MatchObjectDefinition? Kind { get; private set; }

    protected override void OnCreated() => Node.On().Tapped = _ => Tapped?.Invoke(Kind!);

    public void Show(MatchObjectDefinition kind, MatchObjectDefinition? from, ElvesBreed breed)
    {
        (Kind, parent) = (kind, from);
        bool isKnown = kind.IsEgg || ElvesBook.IsKnown(kind);
        facts.IsOn = isKnown;
        if (known) known.IsOn = isKnown;
        if (unknown) unknown.IsOn = !isKnown;
        icon.Show(kind.PrefabName);
        if (icon.DrawnObj is { m_root: { } root }) Silhouette.Set(root, !isKnown);
        nameLabel.Text = kind.Name;
        if (dragonPower) dragonPower.Text = kind.DragonPower.ToString();
        int count = ElvesBook.CountOf(kind);
        countBadge.IsOn = count > 0;
        itemCount.Text = "×" + count;
        if (way) way.Text = CommonShopCardItem.FirstSentence(kind.DescriptionShort_Base);
        if (from != null) ShowParents(from, breed);
    }

    void ShowParents(MatchObjectDefinition from, ElvesBreed breed)
    {
        var heads = new[] { firstParent, secondParent, thirdParent };
        for (int i = 0; i < Needed; i++)
        {
            heads[i]!.PictureName = breed.Head;
            Silhouette.Set(heads[i]!.Node, i >= ElvesBook.CountOf(from));
        }
    }

    public void MergeClicked() => MergeTapped?.Invoke(parent!);

    /// <param name="chosen">Stands on the other page, and has the button there.</param>
    public void SetChosen(MatchObjectDefinition chosen)
    {
        chosenFrame.IsOn = Kind == chosen;
        if (parent == null) return;

        mergeButton!.IsOn = unknown!.IsOn && parent != chosen && ElvesBook.MergeSize(parent) > 0;
        parents!.IsOn = unknown.IsOn && !mergeButton.IsOn && ElvesBook.IsKnown(parent);
    }
}
