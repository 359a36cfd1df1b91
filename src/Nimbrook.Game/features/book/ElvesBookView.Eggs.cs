namespace Nimbrook;

// The card of the egg: what it costs at Odda's, how many there are for money during a sale, or else where such eggs come from.
public sealed partial class ElvesBookView
{
    const float BesideCurrency = 26;

    // From the template.
    public Node eggOffer = null!;
    public Label eggPrice = null!, saleEnds = null!;
    public Image eggCurrency = null!;

    int shownSecond;

    string EggName => breed.Ages[0].PrefabName;
    ShopWare? EggWare => Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.EggShop).FirstOrDefault(ware => ware.Wanted == EggName);
    bool IsOnSale => ElvesBook.IsDiscovered(breed) && ElvesBookBillingManager.CheckEggCanBuy(EggName, out _);

    void ShowEggOffer()
    {
        var ware = EggWare;
        bool isOnSale = IsOnSale, isSold = ware is { Locked: false, IsSoldOut: false };
        eggOffer.IsOn = isOnSale || isSold;
        saleEnds.Node.Parent!.IsOn = isOnSale;
        UIGlobal.SetButtonLook(eggOffer.Get<Image>()!, eggPrice, UIBtnType.Yellow);
        eggCurrency.Node.IsOn = !isOnSale && ware is { IsFree: false };
        eggPrice.Node.Position = eggPrice.Node.Position with { X = eggCurrency.Node.IsOn ? BesideCurrency : 0 };
        if (isOnSale) ShowSale();
        else if (isSold) ShowCost(ware!);
        else if (ware is { Locked: true }) egg.way!.Text = LanguageManager.GetText("SceneUI/DragonBookUI/GetWayByLevel");
        else if (breed.Rarity == RarityID.Event) egg.way!.Text = LanguageManager.GetText("SceneUI/DragonBookUI/GetWayByEvent");
    }

    void ShowSale()
    {
        ElvesBookBillingManager.CheckEggCanBuy(EggName, out int left);
        var pack = ElvesBookBillingManager.LoadBillingDataByUserLevel(EggName);
        var eggs = pack.goodsList![0];
        egg.way!.Text = $"{MatchObjectDefinition.GetDefinition(eggs.goodsName)!.Name} ×{eggs.goodsCount} · {Say("Left", left)}";
        saleEnds.Text = UIGlobal.GetFormatTime(ElvesBookBillingManager.GetRemainTime);
        eggPrice.ShowPrice(pack.billingId);
        eggPrice.Color = Color.White;
        ElvesBookBillingManager.CountLook(pack, EggName);
    }

    /// <summary>A sale counts down. After it the page shows what the egg costs on other days.</summary>
    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow || !isShowUI || !saleEnds.Node.Parent!.IsOn) return;

        shownSecond = (int)Time.RealNow;
        if (IsOnSale) ShowSale();
        else ShowAges();
    }

    void ShowCost(ShopWare ware)
    {
        int price = ware.GetCurrentCost();
        eggPrice.ShowPrice(0, instead: ware.IsFree ? LanguageManager.GetText("Script/FreeExclamation") : $"{price}");
        if (ware.ObjectDef is { EggsInside: { } eggs } nest) egg.way!.Text = $"{nest.Name}: {eggs.Name} ×{nest.Content.ToReadableString()}";
        eggCurrency.PictureName = Currencies.PictureOf(ware.CurrencyType);
        Currencies.MarkPrice(eggPrice, Currencies.CanAfford(ware.CurrencyType, price));
    }

    public void BuyEggsTapped()
    {
        if (IsOnSale)
        {
            var pack = ElvesBookBillingManager.LoadBillingDataByUserLevel(EggName);
            Billing.Instance.MainPayWithCallBack(pack.billingId, pack.goodsList, SeeEggs);
        }
        else if (EggWare is { Locked: false } ware) BuyEgg(ware, ware.GetCurrentCost());
    }

    /// <summary>Nobody spends gems by mistake.</summary>
    void BuyEgg(ShopWare ware, int price)
    {
        if (!Currencies.CanAffordOrTip(ware.CurrencyType, price, useInfoText: true)) return;
        if (ware.CurrencyType != CurrencyID.Premium) { CompletePurchase(ware, price); return; }

        ModalConfirmPurchaseDefinition.Ask(UILayer.PopupFront, ware.ObjectDef!.Name, CurrencyID.Premium, price, ware.ObjectDef, () => CompletePurchase(ware, price));
    }

    /// <summary>It lies on the land behind the book. Where there is no room for another one, the book closes.</summary>
    void CompletePurchase(ShopWare ware, int price)
    {
        if (ware.ReadyToUnlock) OfferClaim.Run(() => ShopSaveManager.NewUnlockActivated(ware.SaveID));
        if (ware.BuyOntoBoard(price, GemSpendTo.ElfBookEgg) != TradeResult.Done) return;

        UIManager.ShowUIFloatingText(ware.Gain);
        AudioPlayer.PlaySound("SFX_BuyFromShop");
        SeeEggs();
        if (!IsDestroyed && isShowUI && Board.Instance.BoardTooFullFor(ware.ObjectDef!)) ClickCloseBtnEvent();
    }

    void SeeEggs()
    {
        if (IsDestroyed || !isShowUI) return;

        ElvesBook.Update();
        ShowTabs();
        ShowAges();
        Choose(chosen!);
    }
}
