using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

public sealed partial class UIPanel_BattlePass
{
    Vector3[]? givesFrom;                               // the cards that are seen; what lies beyond them comes from the edge

    /// <summary>Takes everything that waits. Anything else is explained.</summary>
    internal void GiftTapped(UI_BattlePassItem card, bool isPaid)
    {
        if (Pass.StateOf(card.Level, isPaid, shownLevel) == BattlePassRewardState.Ready) ReceiveAllUnlockedReward();
        else if ((isPaid ? Pass.GetRewardPay(card.Level) : Pass.GetRewardNormal(card.Level))! is var gift && gift is RewardItemBuff blessing) UIGlobal.ShowBuffWindow(blessing, hideFirstUI: false);
        else UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(gift.PrefabName), hideFirstUI: false);
    }

    public void ReceiveAllUnlockedReward()
    {
        givesFrom = [.. Pass.Waiting().DistinctBy(static one => one.Item.PrefabName).Select(one => CardOf(one.Level) is { } card ? card.PlaceOf(one.IsPaid) : leftTag.WorldPosition)];
        if (GoodsShipManager.Instance.LetHop(static () => Pass.ReceiveAll() != null)) AudioPlayer.PlaySound("BpBook_RewardUpgrade");
    }

    public override Vector3[]? GetRewardItemsPos() => givesFrom;

    public void Event_BuyLevel()
    {
        if (Pass.NextLevelData is not { } next || Game.CanMakePurchase && !Currencies.CanAffordOrTip(CurrencyID.Premium, BattlePassActivity.LevelCost, useInfoText: false)) return;

        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            LanguageManager.GetText("UI/Battlepass/BuyLevel/Title"), LanguageManager.GetText("UI/Battlepass/BuyLevel/Tips").With(BattlePassActivity.LevelCost),
            CurrencyID.Premium, BattlePassActivity.LevelCost, MatchObjectDefinition.GetDefinition(next.normalRewardMonthly.PrefabName),
            eventPlayerConfirmed: () => Pass.BuyLevel(next.level)), UILayer.MostTop, hideOpenUI: false);
    }

    public void ClickActiveGoldPassBtn()
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_Purchase, UILayer.Popup, hideOpenUI: false);
        BattlePassSystem.TrackOffer(QmAnalyticsHelper.ActionType.Open);
    }

    public void Event_LevelReward() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_LevelReward, UILayer.Popup);
    public void Event_HelpClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_GoalBattlePassInfo, UILayer.PopupFront, hideOpenUI: false);

    public void Event_ElfRigelClicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_ElfIntroduce, UILayer.Tip, hideOpenUI: false,
        success: static panel => (panel as UIPanel_BattlePass_ElfIntroduce).Alive()?.PlayAnimator_TurnBP());
}
