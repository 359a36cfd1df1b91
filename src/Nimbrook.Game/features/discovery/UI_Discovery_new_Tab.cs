namespace Nimbrook;

/// <summary>The tab of a family, with the number of gifts that wait there.</summary>
public sealed class UI_Discovery_new_Tab : Component
{
    public Node chooseOn = null!, families = null!, Pip = null!;     // the pictures bear the names of their families
    public Label pipCount = null!, label = null!;

    public DiscoveryPage Page { get; private set; } = null!;

    public void SetInfo(DiscoveryPage page, Action<DiscoveryPage> tapped)
    {
        Page = page;
        foreach (var family in families.Children) family.IsOn = family.Name == page.Name;
        label.Text = LanguageManager.GetText($"Discovery/{page.Name}");
        Node.On().Tapped = _ => tapped(page);
    }

    public void SwitchTabTo(bool isChosen) => chooseOn.IsOn = isChosen;

    public void UpdatePipCount()
    {
        int waiting = Menu_ItemsDiscovered.KindsWaiting.Count(Page.Shows);
        Pip.IsOn = waiting > 0;
        pipCount.Text = waiting.ToString();
    }
}
