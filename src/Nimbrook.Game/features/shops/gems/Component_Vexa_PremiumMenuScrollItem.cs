/*
 * Shows one pack of the gem shop and decides what a press on it does. SetInfo lays out the card
 * for a pack and ends with SetSoldOutAndSpecialStateIfApplicable, which can also be called alone
 * when only the state has changed. Monthly gives ownership and what is due for the kinds of pass,
 * both for the look and for the press. A press collects, opens a panel or starts a payment, and a
 * finished payment ends in ShowPurchase.
 */
namespace Nimbrook;

/// <summary>A pack that is sold for money: its gems, its things, its price. The monthly card is collected here once it is owned.</summary>
public sealed class Component_Vexa_PremiumMenuScrollItem : Component
{
    const float GemGap = 30, LoneThing = 1.4f;

    // from the template
    public Image window = null!, m_mainIcon = null!, buyButton = null!;
    public Label m_productName = null!, m_premiumCurrencyAmount = null!, m_cost = null!, MonthlyPassTipText = null!, m_sizzleLabel = null!;
    public Node goldenFrame = null!, gemCountGO = null!, m_sizzleLabelObj = null!, soldOutSign = null!, MonthlyPassTip = null!, gemIcon = null!;
    [MayBeEmpty] public Node bundleGrid = null!;        // beside gems alone there is nothing else
    [MayBeEmpty] public List<UICommonIconItem> bundles = [];

    PremiumCurrencyPackDefinition? m_packDefinition;
    /// <summary>
    /// Kept from the first showing, so each later picture is fitted into the same room and not into
    /// the size of the one before.
    /// </summary>
    Vector2? room;                                      // for the icon
    float? placeBesideThings;                           // of the icon
    bool isBestValue;

    public PremiumCurrencyPackDefinition? GetPackDef => m_packDefinition;

    /// <summary>Without a pack the card is not there.</summary>
    public void SetInfo(PremiumCurrencyPackDefinition? def)
    {
        (m_packDefinition, Node.IsOn) = (def, def != null);
        // The pack is cleared as well as the card hidden, so the other methods have nothing to act
        // on.
        if (def == null) return;

        // Kept in a field because the state can be drawn again later without SetInfo.
        isBestValue = PremiumShopSystem.IsBestValue(def);
        m_productName.Text = LanguageManager.GetText(def.PackNameKey);
        gemCountGO.IsOn = def.NumberOfGems > 0;
        m_premiumCurrencyAmount.Text = def.NumberOfGems.ToString("n0");
        // The gem goes to the left of the number, by its measured width and the gap: a width of
        // 120 puts it at -120 - 30 = -150.
        gemIcon.Position = gemIcon.Position with { X = -m_premiumCurrencyAmount.Measure(m_premiumCurrencyAmount.Text).X - GemGap };
        // This needs the gem's new position and whether the gems are shown, so it comes after
        // both.
        MakeRoomForName();
        ShowIcon(def.IconPrefab ?? "");
        // Things without a definition are dropped before the slots are filled, so they leave no
        // hole. Things beyond the number of slots are not shown.
        var things = def.BundleItems.Where(static item => MatchObjectDefinition.ContainsKey(item.BundleItemID)).ToList();
        for (int i = 0; i < bundles.Count; i++)
        {
            bundles[i].Node.IsOn = i < things.Count;
            if (i < things.Count) bundles[i].InitIconAsync(things[i].BundleItemID, things[i].Amount);
        }
        bundleGrid.Scale = things.Count == 1 ? new(LoneThing) : Vector3.One;
        // The place must be remembered before the next line can move the icon to 0; otherwise a
        // later pack with things would find the icon in the middle.
        placeBesideThings ??= m_mainIcon.Node.Position.X;
        m_mainIcon.Node.Position = m_mainIcon.Node.Position with { X = things.Count == 0 ? 0 : placeBesideThings.Value };
        SetSoldOutAndSpecialStateIfApplicable();
    }

    /// <summary>From the card's edge to the gem.</summary>
    void MakeRoomForName()
    {
        var name = m_productName.Node;
        // With the left edge at -300, the gem count at 200 and the gem at -150, the right edge is
        // 200 - 150 - 30 = 20: the name becomes 320 wide around -140. Without gems it mirrors the
        // left edge, 600 wide around 0. The left edge comes out at -300 again next time, so
        // repeated calls do not shift it.
        float left = name.Position.X - m_productName.Size.X / 2, right = gemCountGO.IsOn ? gemCountGO.Position.X + gemIcon.Position.X - GemGap : -left;
        m_productName.Size = m_productName.Size with { X = right - left };
        name.Position = name.Position with { X = (left + right) / 2 };
    }

    /// <summary>As large as there is room.</summary>
    void ShowIcon(string prefabName)
    {
        m_mainIcon.Picture = PrefabDB.PictureOf(prefabName);
        m_mainIcon.ShowFitted(m_mainIcon.Picture, room ??= m_mainIcon.Size);
    }

    public void SetSoldOutAndSpecialStateIfApplicable()
    {
        // Before a pack is set there is no state to show.
        if (m_packDefinition is not { } def) return;

        var (isOwned, canCollect, daysLeft) = Monthly(def);
        // The daily limit is looked at only when the weekly one does not already close the pack.
        // isWeekly is kept apart because the button names a different day of return.
        bool isWeekly = def.LimitToOneTimeOneWeek && ShopSaveManager.IsBuyThisWeek(def), isSold = isWeekly || def.LimitToOneTimeOneDay && ShopSaveManager.IsBuyToday(def);
        bool isBest = isBestValue && !isSold;
        // A sold pack loses the frame of the best value, but a pass with something to collect has
        // it in any case.
        goldenFrame.IsOn = isBest || canCollect;
        window.PictureName = isSold ? "window_mist" : goldenFrame.IsOn ? "window_sun" : "window_sky";
        // A label text of the pack's own goes before the one for the best value, and neither is
        // shown once it is sold.
        m_sizzleLabelObj.IsOn = isBest || def.SizzleTextLocKey != "" && !isSold;
        if (m_sizzleLabelObj.IsOn) m_sizzleLabel.Text = LanguageManager.GetText(def.SizzleTextLocKey != "" ? def.SizzleTextLocKey : "Packs/BestValue");
        soldOutSign.IsOn = isSold;
        // The length of the pass, not what is left of it. Two kinds have a fixed length elsewhere;
        // others take it from the pack, and 0 hides the tip.
        int days = def.FirstTag switch { Consts.PremiumShop_Tag_Subscription => LocalDB.DaysOfSubscription, Consts.PremiumShop_Tag_ConcentrateWork => ConcentrateWorkC.DaysOfPass, _ => def.SubscriptionDays };
        MonthlyPassTip.IsOn = days > 0;
        // Somebody who does not own it reads the full length, an owner the days left. Less than
        // one whole day is told as the last hours, so "0 days" is not shown.
        if (MonthlyPassTip.IsOn) MonthlyPassTipText.Text = !isOwned ? LanguageManager.GetText("Bag/Days").With(days)
            : daysLeft < 1 ? LanguageManager.GetText("Shop/LastHours")
            : LanguageManager.GetText("Script/Smart_Timed_Shop_Day_Left").With(daysLeft);

        // The order matters: sold out goes before collecting, and collecting before owned, since
        // canCollect is true only for an owner. What is left can be bought and shows its price.
        if (isSold) Say(UIBtnType.Grey, LanguageManager.GetText(isWeekly ? "Shop/BackNextWeek" : "Shop/BackTomorrow"));
        else if (canCollect) Say(UIBtnType.Green, LanguageManager.GetText("Dialogs/Messaging_Claim"));
        else if (isOwned) Say(UIBtnType.Grey, LanguageManager.GetText("Shop/BackTomorrow"));
        else Say(UIBtnType.Green, null);
    }

    /// <summary>
    /// A pass counts only while it runs; otherwise the default says not owned, nothing due, 0 days.
    /// For the subscription, Days cuts off the hours: 1 day and 20 hours give 1, 5 hours give 0,
    /// and a time already past is held at 0.
    /// </summary>
    static (bool IsOwned, bool CanCollect, int DaysLeft) Monthly(PremiumCurrencyPackDefinition def) => def.FirstTag switch
    {
        Consts.PremiumShop_Tag_MonthlyCard when DailyPass.DaysLeft is > 0 and var days => (true, DailyPass.HasGemsToCollectToday(), days),
        Consts.PremiumShop_Tag_Subscription when LocalDB.subscribeState =>
            (true, !LocalDB.GetSubscribeReceiveState(), Math.Max(0, (LocalDB.GetSubscribeLastPayTime().AddDays(LocalDB.DaysOfSubscription) - TimeC.Cn.Now).Days)),
        Consts.PremiumShop_Tag_ConcentrateWork when ConcentrateWorkC.IsBuyAndValid => (true, !ConcentrateWorkC.IsReceiveToday, ConcentrateWorkC.GetRemainDay),
        _ => default,
    };

    /// <param name="text">None: its price.</param>
    void Say(UIBtnType look, string? text)
    {
        UIGlobal.SetButtonLook(buyButton, m_cost, look);
        // Called only after the pack was found to be set, hence no test here.
        m_cost.ShowPrice(m_packDefinition!.BillingId, text);
    }

    /// <summary>What is due is collected; everything else is bought.</summary>
    public void Event_Pressed()
    {
        // Without a pack, or before billing is ready, a press does nothing.
        if (m_packDefinition is not { } def || !Billing.Ready) return;

        // Asked anew at the press, because a day may have turned or a gift been collected since
        // the card was drawn.
        var (isOwned, canCollect, _) = Monthly(def);
        if (isOwned)
        {
            // An owner who has already collected today gets the panel of his pass instead; the
            // three flags tell it which one.
            if (canCollect) UI_VipClaim_Btn.Pressed();
            else UIPanel_MonthlyCollect.Open(def.FirstTag == Consts.PremiumShop_Tag_MonthlyCard, def.FirstTag == Consts.PremiumShop_Tag_Subscription, def.FirstTag == Consts.PremiumShop_Tag_ConcentrateWork);
        }
        else if (def.IsPrimaryPack) UIPanel_PrimaryPack.Open();
        else if (IsPass(def))
        {
            // A pass with an order still open is not offered again, so a press does nothing until
            // that order is settled.
            if (!Billing.HasOpenOrder(def.BillingId)) UIPanel_MonthlyCard.Open(def, UI_VipClaim_Btn.CheckStats);
        }
        else if (!soldOutSign.IsOn && (IsUnlimited(def) || !Billing.HasOpenOrder(def.BillingId))) Billing.Instance.MainPayWithCallBack(def.BillingId, null, () => ShowPurchase(def));
    }

    /// <summary>It has more to say than there is room on a card.</summary>
    static bool IsPass(PremiumCurrencyPackDefinition def) => def.IsSubscription || def.FirstTag is Consts.PremiumShop_Tag_Subscription or Consts.PremiumShop_Tag_ConcentrateWork;

    /// <summary>Of all others a second one could be paid before the first has arrived.</summary>
    static bool IsUnlimited(PremiumCurrencyPackDefinition def) => def is { LimitToOneTimeOneDay: false, LimitToOneTimeOneWeek: false, FirstTag: not Consts.PremiumShop_Tag_LifeOneTimeCard };

    /// <summary>It is the player's already. The shop may be closed by then.</summary>
    static void ShowPurchase(PremiumCurrencyPackDefinition bought)
    {
        // The claim button is checked after each purchase, also when no popup follows: packs
        // without gems and subscriptions show none here.
        UI_VipClaim_Btn.CheckStats();
        if (bought.NumberOfGems > 0 && !bought.IsSubscription) Component_Vexa_ModalBoughtGems.Show(bought);
    }
}
