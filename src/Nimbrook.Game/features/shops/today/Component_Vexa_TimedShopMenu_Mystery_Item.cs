namespace Nimbrook;

/// <summary>The shadow of what comes when one of each of the day's three things was bought, with a tick for each of them.</summary>
public sealed class Component_Vexa_TimedShopMenu_Mystery_Item : Component
{
    // from the template
    public List<Node> ticks = [];
    public Component_Vexa_DrawnObjectIcon m_drawnShopItemIcon = null!;

    public void InitItem(TimedShopMenu_ItemDefinition item)
    {
        if (DrawnObject.MakeIcon(item.PrefabName, m_drawnShopItemIcon, anchorToBottomOfBounds: true) is { m_root: { } root }) Silhouette.Set(root, true);
        RefreshTicks();
    }

    public void RefreshTicks()
    {
        int place = 0;
        foreach (var item in Component_Vexa_TimedShopMenu.RegularItems) ticks[place++].IsOn = item.WasBoughtToday;
    }
}
