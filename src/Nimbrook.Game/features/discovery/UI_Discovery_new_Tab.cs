namespace Nimbrook;

/// <summary>The tab of a family, with the number of gifts that wait there.</summary>
public sealed class UI_Discovery_new_Tab : Component
{
    public Node chooseOn = null!, families = null!, Pip = null!;     // the pictures bear the names of their families
    public Label pipCount = null!, label = null!;

    public DiscoveryItemType ItemType { get; private set; }

    public void SetInfo(DiscoveryItemType type, Action<DiscoveryItemType> tapped)
    {
        ItemType = type;
        foreach (var family in families.Children) family.IsOn = family.Name == type.ToString();
        label.Text = LanguageManager.GetText($"Discovery/{type}");
        Node.On().Tapped = _ => tapped(type);
    }

    public void SwitchTabTo(bool isChosen) => chooseOn.IsOn = isChosen;

    public void UpdatePipCount()
    {
        int waiting = Menu_ItemsDiscovered.KindsWaiting.Count(kind => Menu_ItemsDiscovered.GetFirstChainDefinition(kind)?.itemType == ItemType);
        Pip.IsOn = waiting > 0;
        pipCount.Text = waiting.ToString();
    }
}
