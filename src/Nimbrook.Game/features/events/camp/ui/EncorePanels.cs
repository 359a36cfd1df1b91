namespace Nimbrook;

/// <summary>After the event: the next gift, for the points that were missing.</summary>
public sealed class Component_Vexa_ModalLiveEvent_Upsell : PackPanel
{
    // from the template
    public SongScene scene = null!;
    public EventLadder ladder = null!;
    public UICommonIconItem reward = null!;
    public Label EventOverItemDescription = null!, ButtonDescription = null!;

    SaveData_Event eventSaveData = null!;

    protected override bool IsOffered => EventEncore.ForNextGift == eventSaveData;
    protected override DateTime Ends => EventEncore.Ends(eventSaveData);

    public override void OnShowBegin()
    {
        if (EventEncore.ForNextGift is not { } record) { ClickCloseBtnEvent(); return; }

        eventSaveData = record;
        int next = QmEventManager.ProgressOf(record).level;
        scene.Show(next, record.m_rewardIds.Count);
        ladder.Show(record);
        reward.InitIconAsync(record.m_rewardIds[next], 0);
        EventOverItemDescription.Text = LanguageManager.GetText("Song/Almost").With(EventEncore.Missing(record));
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        ButtonDescription.Text = $"{EventEncore.PriceOfNextGift(eventSaveData)}";
        Currencies.MarkPrice(ButtonDescription, Currencies.CanAfford(CurrencyID.Premium, EventEncore.PriceOfNextGift(eventSaveData)));
    }

    public void OnPurchaseClicked()
    {
        if (!EventEncore.BuyNextGift(eventSaveData)) return;

        AudioPlayer.PlaySound("SFX_BuyFromShop");
        ClickCloseBtnEvent();
    }

    public void OnNoThanks()
    {
        var gift = MatchObjectDefinition.GetDefinition(eventSaveData.m_rewardIds[QmEventManager.ProgressOf(eventSaveData).level]);
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            gift?.Name ?? "", LanguageManager.GetText("Song/GiveUp"),
            LanguageManager.GetText("Song/GiveUp/Yes"), LanguageManager.GetText("Script/Button_Cancel"), GiveUp, focalObject: gift), UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>Next time there is something else behind the button.</summary>
    void GiveUp()
    {
        eventSaveData.m_hasUserSeenEventUpSellPopup = true;
        Game.Instance.SaveLevelOrCamp(0, force: false);
        ClickCloseBtnEvent();
    }
}

/// <summary>A gift that was reached, and the wheel below it that says whether it comes once more.</summary>
public sealed class Component_Vexa_LiveEvent_RewardDisc_Slot : Component
{
    const float Height = 70, Shortest = 1.2f, LongerEach = 0.2f, Turns = 5;      // of a face of the wheel; seconds

    public UICommonIconItem rewardIcon = null!;         // from the template
    public Node FrameGlow = null!, wheel = null!;

    public void Show(string reward)
    {
        Node.IsOn = reward != "";
        FrameGlow.IsOn = false;
        SetWheel(0.5f);
        if (reward != "") rewardIcon.InitIconAsync(reward, 0);
    }

    /// <summary>At whole numbers the gift comes twice, between them once.</summary>
    void SetWheel(float turned) => wheel.Position = new(0, (turned - MathF.Floor(turned)) * 2 * Height, 0);

    public void SpinTheWheel(bool isTwice, int slotIndex, Action done)
    {
        FrameGlow.IsOn = false;
        float end = isTwice ? Turns : Turns + 0.5f;
        Tween.Value(0, 1, Shortest + slotIndex * LongerEach, share => { if (!IsDestroyed) SetWheel(end * share); }).With(Ease.OutBack).Then(() =>
        {
            if (IsDestroyed) return;

            SetWheel(end);
            FrameGlow.IsOn = isTwice;
            done();
        });
    }
}

/// <summary>After the event: some of the gifts come once more. The drums decide which, as often as the player likes.</summary>
public sealed class Component_Vexa_ModalLiveEvent_DoubleItems : PackPanel
{
    // from the template
    public SongScene scene = null!;
    public List<Component_Vexa_LiveEvent_RewardDisc_Slot> slots = [];
    public Label EventOverItemDescription = null!, ButtonDescription = null!;
    public Node CollectButton = null!, PurchaseButton = null!, LeaveButton = null!;

    SaveData_Event eventSaveData = null!;
    int numSlotsSpinning;

    bool HasRolled => eventSaveData.m_rewardsDoubled.Count > 0;
    protected override bool IsOffered => HasRolled || EventEncore.ForDoubling == eventSaveData;
    protected override DateTime Ends => EventEncore.Ends(eventSaveData);

    public override void OnShowBegin()
    {
        if (EventEncore.ForDoubling is not { } record) { ClickCloseBtnEvent(); return; }

        (eventSaveData, numSlotsSpinning) = (record, 0);
        int reached = QmEventManager.ProgressOf(record).level;
        scene.Show(reached, record.m_rewardIds.Count);
        for (int i = 0; i < slots.Count; i++) slots[i].Show(i < reached ? record.m_rewardIds[i] : "");
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        int price = EventEncore.PriceOfRoll(eventSaveData.m_doubleRolls);
        bool isStill = numSlotsSpinning == 0;
        (CollectButton.IsOn, PurchaseButton.IsOn, LeaveButton.IsOn) = (isStill && HasRolled, isStill, isStill && !HasRolled);
        EventOverItemDescription.Text = LanguageManager.GetText(isStill && HasRolled ? "Song/AgainGifts" : "Song/Twice");
        ButtonDescription.Text = $"{price}";
        Currencies.MarkPrice(ButtonDescription, Currencies.CanAfford(CurrencyID.Premium, price));
    }

    public void OnPurchaseClicked()
    {
        if (numSlotsSpinning > 0 || !EventEncore.Roll(eventSaveData)) return;

        AudioPlayer.PlaySound("SFX_Moon_GachaHit");
        var spinning = slots.FindAll(static slot => slot.Node.IsOn);
        numSlotsSpinning = spinning.Count;
        foreach (var (index, slot) in spinning.Index())
            slot.SpinTheWheel(eventSaveData.m_rewardsDoubled.Contains(index), index, () =>
            {
                numSlotsSpinning--;
                Follow();
            });
        Follow();
    }

    public void OnCollectClicked()
    {
        if (numSlotsSpinning == 0) ClickCloseBtnEvent();
    }

    /// <summary>However it is closed, nothing that was paid for is left behind.</summary>
    public override void ClickCloseBtnEvent()
    {
        GivesFrom = [.. slots.Where(static slot => slot.FrameGlow.IsOn).Select(static slot => slot.Node)];
        EventEncore.TakeDoubled();
        base.ClickCloseBtnEvent();
    }
}
