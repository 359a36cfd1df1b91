using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

// What is bought is the player's at once. How often, and on which day it was, stands in the save under its id.
public sealed partial class IslandMenu_ItemDefinition
{
    public enum CardState { ToBuy, ToReceive, Tomorrow, Ended }

    SaveData_ShopLimitedItem? Bought => ShopSaveManager.Record.ShopLimitedItems.FindLast(item => item.m_prefabId == SaveID);

    bool IsLimited => BuyLimitOneCycle > 0 && BuyLimitCycleDays > 0;

    /// <summary>Since the running cycle began. Null when none runs.</summary>
    int? DaysOfCycle => Bought is { m_totalPurchased: > 0 } bought && TimeC.Helper.DaysAgo(bought.lastResetTime) is var days && days < BuyLimitCycleDays ? days : null;

    public override int? Left => !IsLimited ? null : Math.Max(0, BuyLimitOneCycle - (DaysOfCycle != null ? Bought!.m_totalPurchased : 0));
    public override DateTime? ComesBack => Left == 0 ? Bought!.lastResetTime.Date.AddDays(BuyLimitCycleDays) : DateTime.MinValue;
    public override ShipCollectData Delivered => ShipCollectData.Empty;

    protected override GemSpendTo Shop => GemSpendTo.IslandShop;

    public override int GetCurrentCost() => BaseCost;

    /// <summary>Of a card that gives vigour every day.</summary>
    public CardState State => !isSubscription || DaysOfCycle is not { } days ? CardState.ToBuy
        : days >= SubscriptionDays ? CardState.Ended
        : TimeC.Helper.IsLaterDay(LastReceived) ? CardState.ToReceive
        : CardState.Tomorrow;

    static DateTime LastReceived => LocalSaveManager.GetTime(Consts.IUS_LastWeekReceived);
    public static int DaysReceived { get => LocalSaveManager.GetInt(Consts.IUS_WeekReceivedTimes, 0); private set => LocalSaveManager.SetInt(Consts.IUS_WeekReceivedTimes, value); }

    /// <summary>Days on which it gives something still, today included while that is not taken.</summary>
    public int DaysLeft => SubscriptionDays - (DaysOfCycle ?? 0) - (State == CardState.ToReceive ? 0 : 1);

    /// <summary>False when it was taken today, or while the game may not save.</summary>
    public bool TryReceive() => State == CardState.ToReceive && OfferClaim.Run(GiveToday);

    void GiveToday()
    {
        LocalSaveManager.SetTime(Consts.IUS_LastWeekReceived, TimeC.Cn.Now);
        DaysReceived++;
        UI_EnergyShop_Btn.Give(RewardCount, IslandEnergySourceFrom.Billing);
    }

    /// <summary>What is sold for money was given with the payment. A card begins with its first day.</summary>
    protected override void CountPurchase()
    {
        PurchaseHistoryManager.IncPurchaseCount(SaveID);
        if (!isBilling) GameTaskHandler.TryTriggerAction(GameActionTypeID.UberShopBuy);
        CountInCycle();
        if (isSubscription)
        {
            DaysReceived = 0;
            GiveToday();
        }
        else if (!isBilling) UI_EnergyShop_Btn.Give(RewardCount, IslandEnergySourceFrom.Billing);
    }

    void CountInCycle()
    {
        if (!IsLimited) return;

        int before = DaysOfCycle != null ? Bought!.m_totalPurchased : 0;
        if (Bought is not { } bought) ShopSaveManager.Record.ShopLimitedItems.Add(bought = new() { m_prefabId = SaveID });
        if (before == 0) bought.lastResetTime = Endings.BeginOfPurchase;
        bought.m_totalPurchased = before + 1;
    }

    /// <summary>Whether or not the shop is open.</summary>
    internal static void CountPaid(int billingId)
    {
        foreach (var pack in Component_Vexa_IslandMenu.MenuItemDefinitions.Where(pack => pack.BillingID == billingId)) pack.CountPurchase();
    }
}
