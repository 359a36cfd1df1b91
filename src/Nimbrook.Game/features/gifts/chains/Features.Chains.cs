using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature Chains() => new()
    {
        Json = ChainsJson.Default,
        Buttons =
        [
            Icon_BasePack.Of("Icon_InfinityPack", 40, "post_snail", InfinityPackManager.OpenInfinityPackPanel, static () => InfinityPackManager.IsOpenInfinityPack,
                static () => InfinityPackManager.GetCurrentPackEndTime, static () => InfinityPackManager.CheckIfLeftFree, static () => InfinityPackManager.Track(QmAnalyticsHelper.ActionType.Show))
                with { Take = static () => InfinityPackManager.TakeFree(InfinityPackManager.Taken) },
            Icon_BasePack.Of("Icon_MysteryBox", 60, "casket_great_3", MysteryBoxManager.OpenPanel, static () => MysteryBoxManager.IsValid,
                static () => MysteryBoxManager.Ends,
                static () => MysteryBoxManager.GetFreeDrawState,
                static () => MysteryBoxManager.Track(QmAnalyticsHelper.ActionType.ButtonShow),
                static () => !MysteryBoxManager.HasWatchADThisTime)
                with { TakeAll = static () => MysteryBoxManager.PlayDice(1) },
        ],
        Purchases = Of((Billing.InfinityPackBillingIDList, InfinityPackManager.OnBuyInfinityPackSuccess), (Billing.MysteryBoxBillingIDList, MysteryBoxManager.OnBuySuccess)),
        Goods = { [GoodsData.TicketForBox] = static (tickets, _) => MysteryBoxManager.GainTicket(tickets.goodsCount) },
        Tools = [new("ten tickets for boxes", static () => MysteryBoxManager.GainTicket(10))],
        Gallery =
        [
            new("UIPanel_MysteryBox_DrawAnim", static () => UIPanel_MysteryBox_DrawAnim.Show(
                [.. Enumerable.Range(0, 10).Select(static i => new RewardData { rewardStr = i == 6 ? Globals.k_DEFAULT_EGG + ",1" : "gems,5", rarity = i % 5, isSpReward = i == 6 })])),
        ],
        PlaceReady = static () => { if (Game.InAHomeArea) MysteryBoxManager.CheckSaveAndSend(); },
        EverySecond = static () => { if (Game.InAHomeArea) MysteryBoxManager.CheckIfNeedRefresh(); },
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(InfinityConfigData))]
sealed partial class ChainsJson : JsonSerializerContext;
