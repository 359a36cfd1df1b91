using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>At the end of the way: what the last two levels gave can be had once more, one for gems and one for money.</summary>
public sealed class UI_BattlePassDLC : Component
{
    public Component_Vexa_DrawnObjectIcon DrawnObjectIcon = null!, VIPDrawnObjectIcon = null!;
    public Node LockBG = null!, CollectedBG = null!, buyButton = null!, VIPLockBG = null!, VIPCollectedBG = null!, vipBuyButton = null!;
    public Label GemCost = null!, VIPCost = null!;

    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static string Thing => Pass.GetRewardPay(BattlePassData.LEVEL_MAX - 1)!.PrefabName;
    static string VipThing => Pass.GetRewardPay(BattlePassData.LEVEL_MAX)!.PrefabName;

    public void SetInfo()
    {
        DrawnObjectIcon.Show(Thing);
        VIPDrawnObjectIcon.Show(VipThing);
        GemCost.Text = $"{BattlePassActivity.ExtraPackCost}";
        VIPCost.ShowPrice(Billing.BattlePassDLCBillingID);
        bool isOpen = Pass.NextLevelData == null;
        Show(isOpen, Pass.m_isPayDLC, LockBG, CollectedBG, buyButton);
        Show(isOpen && Pass.m_isPayGoldPass, Pass.m_isPayVipDLC, VIPLockBG, VIPCollectedBG, vipBuyButton);
    }

    static void Show(bool isOpen, bool isBought, Node locked, Node bought, Node buy) => (locked.IsOn, bought.IsOn, buy.IsOn) = (!isOpen, isOpen && isBought, isOpen && !isBought);

    public void Event_Item_Pressed() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(Thing), hideFirstUI: false);
    public void Event_VIPItem_Pressed() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(VipThing), hideFirstUI: false);
    public void Event_VIPBuy_Pressed() => Pass.PayVipDLC();

    public void Event_Buy_Pressed()
    {
        if (Game.CanMakePurchase && !Currencies.CanAffordOrTip(CurrencyID.Premium, BattlePassActivity.ExtraPackCost, useInfoText: false)) return;

        var kind = MatchObjectDefinition.GetDefinition(Thing)!;
        ModalConfirmPurchaseDefinition.Ask(UILayer.PopupNear, kind.Name, CurrencyID.Premium, BattlePassActivity.ExtraPackCost, kind, () => Buy(kind));
    }

    void Buy(MatchObjectDefinition kind)
    {
        if (Pass.BuyDLC() != TradeResult.Done) return;

        GoodsShipManager.Instance.ReadyFlyToShip([new(kind.PrefabName, "", false)], DrawnObjectIcon.Node);
        GoodsShipManager.Instance.SayGain($"+{kind.Name}!");
        AudioPlayer.PlaySound("SFX_BuyFromShop");
    }
}
