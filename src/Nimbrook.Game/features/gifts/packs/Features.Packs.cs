/*
 * Joins the packs beside the board to the game as one Feature. Its buttons ask the managers
 * whether a pack is open, when it ends and whether something can be taken. A purchase reaches the
 * manager of its kind through a table keyed by billing id, and OnPaySuccessAction lets
 * CumulativePaymentManager add up what was paid. A tick each second settles periods that have
 * ended.
 */
using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    /// <summary>
    /// The Take actions may try every gift or phase, because each claim method checks for itself:
    /// with one purchase made, ClaimRightReward accepts gift 0 and refuses 1 and 2.
    /// </summary>
    static Feature Packs() => new()
    {
        Packs = static () => Billing.GrowthFundBillingIDList.Select(static id => new BillingData(id)),
        Tables = [new("packs beside the board", static () => Billing.OnPaySuccessAction += CumulativePaymentManager.SetPayNum)],
        Buttons =
        [
            Icon_BasePack.Of("Icon_ThreeChooseOnePack", 20, "gems_bucket", ThreeChooseOneManager.OpenThreeChooseOnePanel, static () => ThreeChooseOneManager.IsOpenThreeChooseOnePack,
                static () => ThreeChooseOneManager.GetCurrentPackEndTime, seen: static () => ThreeChooseOneManager.Track(QmAnalyticsHelper.ActionType.Show)),
            Icon_BasePack.Of("Icon_LimitCumulativePack", 30, "fruit_4", LimitCumulativeManager.OpenLimitCumulativePanel, static () => LimitCumulativeManager.IsOpenLimitCumulativePack,
                static () => LimitCumulativeManager.GetCurrentPackEndTime, static () => LimitCumulativeManager.CheckIfCanClaim, static () => LimitCumulativeManager.Track(QmAnalyticsHelper.ActionType.Show))
                with { Take = static () => { for (int gift = 0; gift < LimitCumulativeManager.MostPurchases; gift++) LimitCumulativeManager.ClaimRightReward(gift); } },
            Icon_BasePack.Of("Icon_CumulativePayment", 50, "star_violet", CumulativePaymentManager.OpenPanel, static () => CumulativePaymentManager.IsOpen,
                static () => CumulativePaymentManager.Ends, static () => CumulativePaymentManager.CheckIfCanReceive, static () => CumulativePaymentManager.Track(QmAnalyticsHelper.ActionType.ButtonShow))
                with { Take = static () => { foreach (var phase in CumulativePaymentManager.Phases) CumulativePaymentManager.Receive(phase); } },
            Icon_BasePack.Of(
                "Icon_GrowthFund", 70, "flower_2", GrowthFundManager.OpenPanel, static () => GrowthFundManager.IsOpen,
                canTake: static () => GrowthFundManager.HasGift, isNew: static () => GrowthFundManager.IsNew)
                with { Take = static () => { foreach (var phase in GrowthFundManager.Config!.dataList.ToList()) GrowthFundManager.Receive(phase); } },
        ],
        GlowAim = GrowthFundManager.NextGift,
        Json = PacksJson.Default,
        Purchases = Of(
            (Billing.ThreeChooseOnePackBillingIDList, ThreeChooseOneManager.BuyPackSuccess),
            (Billing.LimitCumulativePackBillingIDList, LimitCumulativeManager.BuyPackSuccess),
            (Billing.GrowthFundBillingIDList, GrowthFundManager.OnBuyPassSuccess)),
        EverySecond = static () =>
        {
            if (!Game.InAHomeArea) return;

            // Posts amounts that were reached but not taken once their period is over, and starts
            // the count anew if an event is open.
            CumulativePaymentManager.CheckIfNeedRefresh();
            // Without this call, gifts left from an ended week would wait until the player buys
            // the pack again. It returns early while no purchase is saved.
            LimitCumulativeManager.SendLeftovers();
            // Opens no panel; it sets the mark that IsNew reads when a higher phase is reached.
            GrowthFundManager.TryAutoPopup();
        },
    };

    /// <summary>The same for all packs of a kind.</summary>
    static Dictionary<int, Action<int, List<GoodsData>>> Of(params ReadOnlySpan<(int[] BillingIds, Action<int, List<GoodsData>> Receive)> kinds)
    {
        // Maps each billing id to its handler: 536 to 544 lead to ThreeChooseOneManager, 545 to
        // 547 to LimitCumulativeManager. An id listed under two kinds raises no error; the later
        // kind replaces the earlier.
        var purchases = new Dictionary<int, Action<int, List<GoodsData>>>();
        foreach (var (ids, receive) in kinds)
            foreach (int id in ids) purchases[id] = receive;
        return purchases;
    }
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(CumulativePaymentConfig))]
[JsonSerializable(typeof(GrowthFundConfig_New))]
[JsonSerializable(typeof(LimitCumulativeConfig))]
[JsonSerializable(typeof(ThreeChooseOneConfig))]
sealed partial class PacksJson : JsonSerializerContext;
