namespace Nimbrook;

/// <summary>A line of the list: what it is, what it costs and how long it stays.</summary>
public sealed class Component_Vexa_CRMShopMenuScrollItem : Component
{
    // from the template
    public UICommonIconItem m_icon = null!;
    public Label m_productName = null!, m_cost = null!, m_remainingTime = null!, m_discount = null!;
    public Node gemIcon = null!, land = null!;

    OvCRMOffer? m_offer;

    /// <summary>Null hides it.</summary>
    public void SetInfo(OvCRMOffer? offer)
    {
        Node.IsOn = offer != null;
        if (offer == null) return;

        m_remainingTime.Text = UIGlobal.GetFormatTime(offer.EndTime - TimeC.Cn.Now);
        if (m_offer == offer) return;

        m_offer = offer;
        offer.Show(m_productName, m_cost, gemIcon, m_discount);
        land.IsOn = offer.OfferedItems.Count == 0;
        m_icon.Node.IsOn = !land.IsOn;
        if (m_icon.Node.IsOn) m_icon.Show(offer.OfferedItems[^1]);
    }

    public void Event_Pressed() => Modal_CRMOffer.Show(m_offer!);
}

/// <summary>What was put aside, one below the other.</summary>
public sealed class Component_Vexa_CRMOfferMenu : PackPanel
{
    public const string Template = "UIPanel_CRMOfferMenu";

    public List<Component_Vexa_CRMShopMenuScrollItem> Vexa_MenuItems = [];      // filled by the template

    protected override bool IsOffered => CRMOfferManager.IsOpen;

    /// <summary>One alone needs no list.</summary>
    public static void TriggerMenu()
    {
        if (CRMOfferManager.Offers is [var only]) Modal_CRMOffer.Show(only);
        else UIManager.Show(Template);
    }

    protected override void Refresh()
    {
        var offers = CRMOfferManager.Offers;
        for (int i = 0; i < Vexa_MenuItems.Count; i++) Vexa_MenuItems[i].SetInfo(offers.ElementAtOrDefault(i));
    }
}
