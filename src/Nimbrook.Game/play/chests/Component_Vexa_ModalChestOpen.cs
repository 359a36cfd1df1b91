namespace Nimbrook;

/// <summary>Shows what may be in a chest, before it is paid for and opens. One that is not there yet can only be looked at.</summary>
public sealed class Component_Vexa_ModalChestOpen : PopupUIBase, IModalDialog
{
    const float Middle = -90;                                       // of the arc on which the contents hang
    const float ChestSize = 430;
    const float SecondsBetweenThings = 0.14f, SecondsOfJump = 0.35f, SecondsToLook = 0.9f;
    const float Small = 0.3f;                                       // in the chest

    // filled by the template
    public Label m_header = null!, m_costLabel = null!, freeText = null!, info = null!;
    public Node BuyBtn = null!, FreeBtn = null!, mustHave = null!;
    public Image chest = null!;                                     // open
    public UICommonIconItem m_drawnFocalObject = null!;             // what is inside for sure
    public List<UICommonIconItem> mayDropContainers = [];           // from left to right
    public Component_Vexa_LootInfoButton lootInfo = null!;

    Action? m_purchaseConfirmedCallback, m_purchaseCancelledCallback;
    CurrencyID m_currencyType;
    int m_currencyCost;
    bool isOnlyToLook;

    public override bool AsksForGems => m_currencyCost > 0;

    public override void InitPanel() => InitAsPopup();

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var def = (ModalConfirmPurchaseWithPreviewDefinition)definition;
        (m_purchaseConfirmedCallback, m_purchaseCancelledCallback) = (def.ConfirmCallback, def.CloseCallback);
        (m_currencyType, m_currencyCost) = (def.CurrencyType, Math.Max(0, def.Cost));
        isOnlyToLook = m_purchaseConfirmedCallback == null;
        (BuyBtn.IsOn, FreeBtn.IsOn) = (m_currencyCost > 0, m_currencyCost == 0);
        freeText.Text = LanguageManager.GetText(isOnlyToLook ? "Script/Button_Okay" : "Chests/Open");
        m_costLabel.Text = m_currencyCost.ToString("n0");
        Currencies.MarkPrice(m_costLabel, Currencies.CanAfford(m_currencyType, m_currencyCost));
        if (def.FocalObjectDefinition is not { } kind) return;

        m_header.Text = kind.Name;
        chest.ShowFitted(OpenPictureOf(kind.PrefabName), ChestSize);
        ShowContents(ChestContents.Of(kind, def.DrawnObject));
        lootInfo.SetObject(kind, def.DrawnObject.Alive() is { HasCustomLoot: true });
    }

    /// <summary>"chest_2" is closed, "chest_open_2" is open. What has no lid looks as always.</summary>
    static Picture? OpenPictureOf(string thing)
    {
        string closed = PrefabDB.PictureOf(thing).Alive()?.Address ?? "";
        string open = closed.LastIndexOf('_') is > 0 and var end ? closed.Insert(end, "_open") : "";
        return Assets.Has<Picture>(open) ? Assets.Get<Picture>(open) : PrefabDB.PictureOf(thing);
    }

    void ShowContents(ChestContents contents)
    {
        info.Text = LanguageManager.GetText(contents.IsPacked ? "UI/CertainItem" : "UI/RandomItem");
        info.Node.IsOn = contents.Possible.Count > 0;
        m_drawnFocalObject.Node.IsOn = mustHave.IsOn = contents.Certain != "";
        if (contents.Certain != "") m_drawnFocalObject.InitIconAsync(contents.Certain, 0);
        for (int i = 0; i < mayDropContainers.Count; i++)
        {
            mayDropContainers[i].Node.IsOn = i < contents.Possible.Count;
            if (i < contents.Possible.Count) mayDropContainers[i].InitIconAsync(contents.Possible[i], 0);
        }
        Arrange();
    }

    /// <summary>What is certain hangs in the middle, the others on both sides.</summary>
    void Arrange()
    {
        var shown = mayDropContainers.FindAll(static item => item.Node.IsOn);
        if (m_drawnFocalObject.Node.IsOn) shown.Insert(shown.Count / 2, m_drawnFocalObject);
        RewardArc.Hang(shown, Middle);
    }

    /// <summary>Pays, or opens it for nothing. Without enough gems it stays.</summary>
    public void ConfirmButtonPressed()
    {
        if (isOnlyToLook) { ClickCloseBtnEvent(); return; }
        if (m_purchaseConfirmedCallback == null || !Currencies.CanAffordOrTip(m_currencyType, m_currencyCost, useInfoText: true)) return;

        var things = new List<string>();
        Component_OnTapBehavior.CameOut += things.Add;
        try { Once.Call(ref m_purchaseConfirmedCallback); }
        finally { Component_OnTapBehavior.CameOut -= things.Add; }
        if (things.Count == 0) ClickCloseBtnEvent();
        else ShowOpened(things).Forget();
    }

    /// <summary>They are the player's already. Here they jump out one by one, so that each is seen; a tap beside it is as good as waiting.</summary>
    async Task ShowOpened(List<string> things)
    {
        BuyBtn.IsOn = FreeBtn.IsOn = info.Node.IsOn = mustHave.IsOn = false;
        List<UICommonIconItem> places = [m_drawnFocalObject, .. mayDropContainers], shown = places[..Math.Min(things.Count, places.Count)];
        foreach (var place in places) place.Node.IsOn = false;
        RewardArc.Hang(shown, Middle);
        foreach (var (number, item) in shown.Index())
        {
            var (to, size) = (item.Node.Position, item.Node.Scale);
            (item.Node.Position, item.Node.Scale) = (chest.Node.Position, size * new Vector3(Small, Small, 1));
            item.Node.IsOn = true;
            item.InitIconAsync(things[number], 0);
            _ = Tween.Move(item.Node, to, SecondsOfJump).With(Ease.OutBack);
            _ = Tween.Scale(item.Node, size, SecondsOfJump).With(Ease.OutBack);
            AudioPlayer.PlaySound("SFX_JustDiscoveredItem");
            await Wait.Seconds(SecondsBetweenThings);
            if (!IsOpen) return;
        }
        await Wait.Seconds(SecondsOfJump + SecondsToLook);
        if (IsOpen) ClickCloseBtnEvent();
    }

    bool IsOpen => this && Node.IsShown;

    public override void ClickCloseBtnEvent()
    {
        Once.Call(ref m_purchaseCancelledCallback);
        base.ClickCloseBtnEvent();
    }
}
