namespace Nimbrook;

/// <summary>One thing in a shop: what it is, what it costs, or why it cannot be had yet.</summary>
public sealed partial class CommonShopCardItem : UIBase, IHasButton
{
    const float IconGap = 8;

    // from the template
    public bool ontoBoard;                              // what is bought lies beside the player at once
    public Node Button => buyButton.Node;

    public Image buyButton = null!, m_drawnCurrencyIcon = null!;
    public Component_Vexa_DrawnObjectIcon m_drawnShopItemIcon = null!;
    public Label m_cost = null!, NotEnoughText = null!;
    public Node NotEnoughCurrencies = null!;

    // not on the small cards beside the land
    [MayBeEmpty] public Image window = null!;
    [MayBeEmpty] public Label m_itemName = null!, m_itemLevel = null!, m_itemDesc = null!, _quantityLeftLabel = null!, soldOutText = null!, nextPrice = null!;
    [MayBeEmpty] public Node goldenFrame = null!, nest = null!, nestFront = null!, lockIcon = null!, _soldOutLabelGO = null!, quantityLeft = null!, newTag = null!, freeTag = null!, dearer = null!, MaplePip = null!;

    ShopWare? ware;
    DrawnObject? shadow;                                // the picture that is only a shadow now
    int? shownPrice;

    /// <summary>Without a thing the card is not there.</summary>
    public void SetInfo(ShopWare? ware)
    {
        (this.ware, Node.IsOn, NotEnoughCurrencies.IsOn, shownPrice) = (ware, ware != null, false, null);
        if (ware == null) return;

        DrawnObject.MakeIcon(ware.PrefabName, m_drawnShopItemIcon, anchorToBottomOfBounds: true);
        m_itemDesc.Text = FirstSentence(ware.ObjectDef?.DescriptionShort_Base ?? "");
        nest.IsOn = nestFront.IsOn = ware.ObjectDef?.IsEgg == true;
        MaplePip.IsOn = ware.IsOfLeafSeason;
        UpdateInfo();
    }

    /// <summary>There is room for no more.</summary>
    internal static string FirstSentence(string text) => text.IndexOf(". ", StringComparison.Ordinal) is > 0 and var end ? text[..(end + 1)] : text;

    public void UpdateInfo()
    {
        if (ware == null) return;

        bool isSoldOut = ware.Unlocked && ware.IsSoldOut, isFree = ware.IsFree;
        window.PictureName = !ware.Unlocked || isSoldOut ? "window_mist" : isFree ? "window_sun" : "window_sky";
        (goldenFrame.IsOn, freeTag.IsOn, newTag.IsOn, lockIcon.IsOn, _soldOutLabelGO.IsOn) = (isFree, isFree, ware.ReadyToUnlock, ware.Locked, isSoldOut);
        if (isSoldOut) soldOutText.Text = ware.SoldOutText;
        bool isKnown = ware.Unlocked || ware.ObjectDef?.IsKnown == true;
        m_itemName.Text = isKnown ? ware.ObjectDef!.Name : LanguageManager.GetText("Dialogs/DragonBook_QuestionMarks");
        m_itemLevel.Text = ware.Locked ? LanguageManager.GetText("Shop/OfIslets") : isKnown ? ware.ObjectDef!.GetVisibleLevelText() : "";
        m_itemLevel.Node.IsOn = m_itemLevel.Text != "";
        ShowShadow(!isKnown);
        quantityLeft.IsOn = !isFree && ware is { Unlocked: true, Left: > 0 };     // a gift says "Today"
        if (quantityLeft.IsOn) _quantityLeftLabel.Text = LanguageManager.GetText("Script/Smart_Timed_Shop_Quantity_Left").With(ware.Left ?? 0);
        dearer.IsOn = !isFree && !isSoldOut && ware is { Unlocked: true, Left: not 1 } && ware.NextCost > ware.GetCurrentCost();
        if (dearer.IsOn) nextPrice.Text = LanguageManager.GetText("Shop/Then").With($"{ware.NextCost:n0}");
        UpdateBuyBtnState(isSoldOut);
    }

    void ShowShadow(bool isShadow)
    {
        if (m_drawnShopItemIcon.DrawnObj is not { m_root: { } root } picture || shadow == picture == isShadow) return;

        Silhouette.Set(root, isShadow);
        shadow = isShadow ? picture : null;
    }

    void UpdateBuyBtnState(bool isSoldOut)
    {
        int price = ware!.GetCurrentCost();
        if (ware.ReadyToUnlock) Say(UIBtnType.Green, "", LanguageManager.GetText("Script/TapToUnlock"));
        else if (ware.Locked) Say(UIBtnType.Grey, "icon_islet_star", $"{LevelDataManager.TotalLevelStarsEarned}/{ware.StarsToUnlock}");
        else if (isSoldOut && !ontoBoard && ware.ComesBack is { } time) Say(UIBtnType.Grey, "icon_clock", UIGlobal.GetFormatTime(time - TimeC.Cn.Now));
        else if (isSoldOut) Say(UIBtnType.Grey, "icon_check", "");          // the sign above says it
        else if (price < 1) Say(UIBtnType.Green, "", LanguageManager.GetText("Script/FreeExclamation"));
        else Say(UIBtnType.Yellow, Currencies.PictureOf(ware.CurrencyType), price.ToString("n0"));
        Currencies.MarkPrice(m_cost, !ware.Unlocked || isSoldOut || Currencies.CanAfford(ware.CurrencyType, price));
        if (price > shownPrice) Tween.PunchScale(m_cost.Node, new(0.3f, 0.3f, 0), PunchSeconds);        // something like it was bought
        shownPrice = price;
    }

    void Say(UIBtnType look, string icon, string text)
    {
        UIGlobal.SetButtonLook(buyButton, m_cost, look);
        m_cost.Text = text;
        m_drawnCurrencyIcon.Node.IsOn = icon != "";
        float room = icon == "" ? 0 : m_drawnCurrencyIcon.Size.X + IconGap, half = (room + m_cost.Measure(text).X) / 2;
        m_cost.Node.Position = m_cost.Node.Position with { X = room / 2 };
        if (icon == "") return;

        m_drawnCurrencyIcon.PictureName = icon;
        m_drawnCurrencyIcon.Node.Position = m_drawnCurrencyIcon.Node.Position with { X = (room - IconGap) / 2 - half };
    }
}
