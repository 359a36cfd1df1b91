namespace Nimbrook;

/// <summary>One reward in the choice after a victory.</summary>
public sealed class UI_BringHomeReward_Item : Component
{
    const float IconSize = 92, IconAmongMany = 118, PriceAmongMany = 0.86f, PunchSeconds = 0.4f;
    const float SecondsOfGoodChest = 36000;
    const float EndOfCount = 56, Edge = -54, HalfLine = 20, HalfPlate = 22;     // from the middle: where the number ends, and the price begins below it

    // filled by the template
    public Image chestBg = null!, m_drawnMainIcon = null!;
    public Label m_countLabel = null!, m_labelCost = null!;
    public Node m_labelFree = null!, m_cost = null!, m_iconCheckMark = null!, info = null!;

    TakeHomeOffer? offer;
    bool isSmall;

    static LevelWin? Win => Game.Instance.CurrentLevel?.Win;
    static UIPanel_BringHomeReward? Menu => CommonUISystem.Instance.bringHomeMenu;

    /// <summary>Many gifts are small, but not their pictures and numbers. There the mark alone tells what comes along for nothing.</summary>
    public void SetSize(float scale)
    {
        isSmall = scale < 1;
        info.IsOn = !isSmall;
        m_countLabel.Node.Scale = new(1 / scale, 1 / scale, 1);
        m_cost.Scale = m_countLabel.Node.Scale * (isSmall ? PriceAmongMany : 1);
        m_countLabel.Node.Position = new(EndOfCount - m_countLabel.Size.X / 2 / scale, Edge + HalfLine / scale, 0);
        m_cost.Position = m_cost.Position with { Y = Edge - HalfPlate / scale };
    }

    /// <summary>Without an offer the place is not there.</summary>
    public void SetInfo(TakeHomeOffer? offer)
    {
        this.offer = offer;
        Node.IsOn = offer != null;
        if (offer == null) return;

        m_drawnMainIcon.ShowFitted(PrefabDB.PictureOf(offer.PrefabName), isSmall ? IconAmongMany : IconSize);
        float secondsToOpen = MatchObjectDefinition.GetDefinition(offer.PrefabName)?.TimedUnlockSeconds ?? 0;
        chestBg.PictureName = secondsToOpen >= SecondsOfGoodChest ? "card_gold" : "slot";
        m_countLabel.Text = offer.Slot == TakeHomeDraw.ChestSlot ? UIGlobal.GetFormatTime((int)secondsToOpen) : offer.Count > 1 ? $"x{offer.Count}" : "";
        m_labelCost.Text = offer.Price.ToString("n0");
        m_labelFree.IsOn = offer.Free && !isSmall;
        m_cost.IsOn = offer is { Free: false, Taken: false };
        m_iconCheckMark.IsOn = offer.Free || offer.Taken;   // what is free comes along in any case
        UpdateAffordability();
    }

    /// <summary>A price that is too high is red.</summary>
    public void UpdateAffordability()
    {
        if (offer is { Free: false }) m_labelCost.Color = Game.CanMakePurchase && Currencies.GetCurrencyAmount(CurrencyID.Premium) >= offer.Price ? Color.White : new(1, 0.45f, 0.42f);
    }

    public void Event_Pressed()
    {
        if (offer is not { Taken: false }) return;

        if (offer.Free) Take();
        else if (!Game.CanMakePurchase || Currencies.CanAffordOrTip(CurrencyID.Premium, offer.Price, false)) AskBeforeBuying();
    }

    public void TakeIfFree()
    {
        if (offer is { Free: true, Taken: false }) Take();
    }

    /// <summary>What it is and what it is good for.</summary>
    public void Event_IconClick() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(offer!.PrefabName), hideFirstUI: false);

    /// <summary>Where buying is switched off, it says so instead.</summary>
    void AskBeforeBuying()
    {
        var kind = MatchObjectDefinition.GetDefinition(offer!.PrefabName);
        if (offer.FirstName == null) ModalConfirmPurchaseDefinition.Ask(UILayer.Tip, kind?.Name ?? "", CurrencyID.Premium, offer.Price, kind, Take);
        else ModalConfirmPurchaseDefinition.Ask(UILayer.Tip, kind!.Name, LanguageManager.GetText("Menu/ComesAlong").With(offer.FirstName), CurrencyID.Premium, offer.Price, kind, Take);
    }

    /// <summary>It is the player's before anything is seen of it.</summary>
    void Take()
    {
        if (offer == null || Win?.TryTake(offer.Slot) != true) return;

        if (offer.Slot == TakeHomeDraw.FirstFreeSlot) Game.Instance.CurrentLevel!.RememberFirstReward();
        SetInfo(offer with { Taken = true });
        Tween.PunchScale(m_drawnMainIcon.Node, new(0.3f, 0.3f, 0), PunchSeconds);
        AudioPlayer.PlaySound("SFX_ButtonClick1");
        if (Sting is { } sting) AudioPlayer.PlaySound(sting);
        if (Menu.Alive() is not { } menu) return;

        menu.FlyHome(m_drawnMainIcon);
        menu.UpdateAffordabilityOfAllItems();
    }

    string? Sting => MatchObjectDefinition.GetDefinition(offer!.PrefabName)?.Rarity?.Rareness switch
    {
        RarityID.Common => "SFX_SpendLow",
        RarityID.Uncommon => "SFX_SpendMed",
        RarityID.Rare => "SFX_SpendHigh",
        RarityID.Epic or RarityID.Legendary or RarityID.Mythical => "SFX_SpendEpic",
        _ => null,
    };
}
