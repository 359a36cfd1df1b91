namespace Nimbrook;

/// <summary>All gifts of a driftland side by side, and the button that takes what is reached. The entry and the land itself show the same.</summary>
public sealed class EventTrackBoard : Component
{
    const float Width = 1070, WidthOfStep = 152, HangsAt = 308;

    // From the template.
    public UI_EventLevelEnter_RewardItem rewardItemPrefab = null!;
    public Node rewardItemGrid = null!, cord = null!, takeButton = null!, buyButton = null!, goldenNote = null!;
    public Label points = null!, hint = null!, price = null!;

    readonly List<UI_EventLevelEnter_RewardItem> itemList = [];
    EventArea area = null!;
    EventLevelID shownFor = EventLevelID.Undefine;

    public void Show(EventArea of)
    {
        area = of;
        if (shownFor != area.Current) Build();
        UpdateItems();
    }

    void Build()
    {
        foreach (var item in itemList) item.Node.Destroy();
        itemList.Clear();
        shownFor = area.Current;
        var steps = area.Track.Steps;
        float gap = Width / Math.Max(1, steps.Count), scale = MathF.Min(1, gap / WidthOfStep);
        cord.Position = cord.Position with { Y = HangsAt * scale };
        for (int i = 0, before = 0; i < steps.Count; before += steps[i++].goalScore)
        {
            var item = rewardItemPrefab.Node.Copy(rewardItemGrid).Get<UI_EventLevelEnter_RewardItem>()!;
            item.Node.Position = new((i - (steps.Count - 1) / 2f) * gap, 0, 0);
            item.Node.Scale = new(scale);
            item.Node.IsOn = true;
            item.Show(area.Track, i, before);
            int step = i;
            item.Again = () => UIPanel_GiftAgain.Open(area, step, () => { if (Node) UpdateItems(); });
            itemList.Add(item);
        }
    }

    public void UpdateItems()
    {
        var track = area.Track;
        for (int i = 0; i < itemList.Count && i < track.scoreRewardList.Count; i++) itemList[i].UpdateStatus(track, i);
        takeButton.IsOn = track.HasWaiting;
        buyButton.IsOn = !track.isPayVip && !track.HasWaiting && area.IsRunning && !GameCfgC.IsBlockPayment();
        goldenNote.IsOn = track.isPayVip && !track.HasWaiting;
        UIGlobal.SetButtonLook(buyButton.Get<Image>()!, price, UIBtnType.Yellow);
        price.ShowPrice(track.BillingId, GameCfgC.GetUseNewEventSetting() || area.IsFestival ? null : $"{ScoreRewardTrack.BuyVipCost}");
        points.Text = $"{track.Steps.Take(track.IsFullLevel ? track.Steps.Count : track.curRewardIdx).Sum(static step => step.goalScore) + (track.IsFullLevel ? 0 : track.curRewardCollectedScore):N0}";
        hint.Text = track.IsFullLevel ? LanguageManager.GetText("Event/AllLit") : LanguageManager.GetText("Event/Next").With(track.curRewardNeedScore - track.curRewardCollectedScore);
    }

    public void ReceiveAllUnlockedReward()
    {
        if (!area.Track.GiveReached()) return;

        AudioPlayer.PlaySound("lotto_common");
        UpdateItems();
        EventLevelScoreRewardPanel.Refresh();
    }

    public void Event_BuyVip()
    {
        if (area.IsFestival || GameCfgC.GetUseNewEventSetting()) area.Track.BuyVipBilling(CallBack_BuyVip);
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, ScoreRewardTrack.BuyVipCost, useInfoText: false))
            ModalConfirmPurchaseDefinition.Ask(UILayer.MostTop, LanguageManager.GetText("UI/EventReward/Title"), CurrencyID.Premium, ScoreRewardTrack.BuyVipCost, null,
                () => { if (area.Track.BuyVip()) CallBack_BuyVip(); });
    }

    void CallBack_BuyVip()
    {
        EventLevelScoreRewardPanel.Refresh();
        if (Node) UpdateItems();
    }
}
