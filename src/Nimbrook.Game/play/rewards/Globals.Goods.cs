/*
 * Turns lists of goods into their effects: currencies and purchases take effect on the spot, while
 * things go into a goods ship, onto the board or into a saved list. The long ClaimGoodsReward does
 * this work, and the shorter overloads only build a list for it. It first sorts the things into
 * two lists, then hands these to GoodsShipManager, which has to hold them before their flight is
 * shown and the game is saved. Messages, flights and windows go through OfferClaim.Show, and gains
 * with the same text are summed until the frame ends.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>Hands out rewards: currencies at once, things into the goods ship.</summary>
public sealed partial class Globals
{
    /// <summary>
    /// A ceiling for the energy the player has after the reward, not for the reward itself: with 25
    /// energy a reward of 10 credits 5, and with 30 or more it credits nothing.
    /// </summary>
    public const int MostEnergyByReward = 30;
    const string SleepingElves = "ElvesString268";      // names of creatures that wait to be fetched

    /// <summary>
    /// Also tells whether TellWhatCame is waiting: SayGot starts it only while this is empty, and
    /// it empties this when done.
    /// </summary>
    static readonly Dictionary<string, int> got = [];   // by the text that tells of it

    /// <summary>
    /// Keyed by the name of the goods type, or by the goods name for Special_OtherCurrency. Two
    /// features with the same key make ToDictionary throw at the first use.
    /// </summary>
    static Dictionary<string, Action<GoodsData, RewardFromType>> Givers => field ??= Features.All.SelectMany(static feature => feature.Goods).ToDictionary();
    /// <summary>
    /// The table is built once, but its functions are called at each check, so the answer follows
    /// the present state. Each source may appear in one feature only, or ToDictionary throws.
    /// </summary>
    static Dictionary<RewardFromType, Func<bool>> PaidRewards => field ??= Features.All.SelectMany(static feature => feature.PaidRewards).ToDictionary();

    /// <param name="showGoodsPanel">Only without a goods ship, which shows everything itself. Empty texts are the usual ones.</param>
    /// <param name="startTrans">From where the things fly into the ship of the panel that gives them; without it the panel says so.</param>
    /// <param name="giveLevel">Without a ship things lie on the board at once, with <paramref name="giveIsland"/> later on the island, otherwise later in the camp.</param>
    public static void ClaimGoodsReward(IReadOnlyList<GoodsData>? goodsList, RewardFromType rewardFromType, bool showGoodsPanel = false, string titleStr = "", string bodyStr = "", string subTextStr = "",
        bool giveLevel = false, int billingID = -1, bool giveIsland = false, Node? startTrans = null, Node? gemStartTrans = null, bool isGoldenBall = false, bool banFly = false, bool showTip = true)
    {
        // Also guarantees ShowGoods a first entry, which it reads for its usual text.
        if (goodsList is null or { Count: 0 }) return;

        var forShip = new List<ShipCollectData>();
        var forShore = new List<ShipCollectData>();
        // True outside the demon island, and also on it when the panel in front has only a home
        // ship. Things for the shore then go to the island by SendTo instead of into the ship.
        bool isAwayFromShore = !Game.InDemonIsland || UIManager.Instance.Alive()?.GetLastUseGoodsShipShowingUI().Alive()?.ShipSetting is { onlyHomeShip: true };
        foreach (var goods in goodsList)
        {
            int count = goods.goodsCount;
            // Such an entry gives nothing, yet it stays in the list that ShowGoods receives.
            if (count < 1) continue;

            switch (goods.goodsType)
            {
                case GoodsType.Item: GiveThings(goods.goodsName, count); break;
                case GoodsType.Special_ElfRetrieve:
                    // The count of the goods plays no part: each name in the saved text is given
                    // once. Empty entries drop out, so "a,,b" gives two things and an empty text
                    // none.
                    foreach (string elf in LocalSaveManager.GetString(SleepingElves, "").Split(',', StringSplitOptions.RemoveEmptyEntries)) GiveThings(elf, 1);
                    break;
                case GoodsType.Emblems:
                    Currencies.CreditOrPutBack(CurrencyID.Emblems, count, GetScreenCenter_WorldSpace());
                    if (showTip) SayGot(count, "Script/GotCoins");
                    break;
                case GoodsType.Premium: GiveGems(count, rewardFromType, gemStartTrans, showTip); break;
                // The room left can be negative, as with 34 energy, where it is -4. GiveEnergy
                // ignores that.
                case GoodsType.Energy: GiveEnergy(Math.Min(count, MostEnergyByReward - Currencies.Energy), showTip); break;
                case GoodsType.IslandEnergy:
                    Currencies.Credit(CurrencyID.IslandEnergy, count, true, "");
                    LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Billing, count);
                    break;
                case GoodsType.IslandPower:
                    Currencies.Credit(CurrencyID.IslandPower, count, true, "");
                    LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick, count);
                    break;
                case GoodsType.UnlimitedWork:
                    // Here the count is a length in seconds, so 900 means a quarter of an hour.
                    RewardItemSystem.EnableUnlimitedWorkSystem(TimeSpan.FromSeconds(count));
                    Say(LanguageManager.GetText("Obj/Name/Reward_UnlimitedElfEnergy").With(Timer.GetDisplayString(count, false)));
                    break;
                case GoodsType.Billing: GivePurchase(goods); break;
                case GoodsType.Special_OtherCurrency when goods.goodsName == ADTicketManager.TicketObjectPrefabName: ADTicketManager.Instance.AddADTicketAmount(count, "GainReward"); break;
                // Listed so that they pass silently instead of being logged as errors below.
                case GoodsType.None or GoodsType.Life or GoodsType.EventObjectData: break;
                default:
                    // Special_OtherCurrency covers several goods, so its name is the key: a
                    // mystery box ticket is sought as "MysteryBoxTicket", a hammer by its type,
                    // "HalloweenHammer". An unknown key is logged and the rest of the list is
                    // still given.
                    if (Givers.TryGetValue(goods.goodsType == GoodsType.Special_OtherCurrency ? goods.goodsName : goods.goodsType.ToString(), out var give)) give(goods, rewardFromType);
                    else Log.Error($"nobody gives {goods.goodsName} of the kind {goods.goodsType}");
                    break;
            }
        }

        GoodsShipManager.Instance.SendTo(Consts.LEVEL_ISLAND, RewardFromType.DemonIsland, forShore);
        if (forShip.Count > 0)
        {
            // Must come before the flight: ReadyFlyToShip sends a thing only to a small ship that
            // already holds it.
            GoodsShipManager.Instance.CollectToShip(rewardFromType, forShip, billingID, null, isGoldenBall);
            if (!banFly) OfferClaim.Show(() => GoodsShipManager.Instance.ReadyFlyToShip(forShip, startTrans));
            // Reached only when the ship got something; a claim of currencies alone does not save
            // here.
            Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
        }
        if (showGoodsPanel && !Game.GoodsShipOn) OfferClaim.Show(() => ShowGoods(goodsList, titleStr, bodyStr, subTextStr));

        // With the ship on, giveLevel and giveIsland have no effect. Without it giveLevel wins
        // over giveIsland, and with neither the things are saved for the camp. An unknown name is
        // logged and skipped.
        void GiveThings(string name, int count)
        {
            if (!MatchObjectDefinition.TryGetValue(name, out var kind)) { Log.Error($"there is no object \"{name}\" to give"); return; }
            // The island list takes the whole count in one call, so this must return before the
            // loop, which gives pieces one by one.
            if (!Game.GoodsShipOn && !giveLevel && giveIsland) { Level.SaveIslandRewardItemList(name, count); return; }

            for (; count > 0; count--)
                if (Game.GoodsShipOn) (isAwayFromShore && kind.IsForShore ? forShore : forShip).Add(new ShipCollectData(name, "", rewardFromType == RewardFromType.Mail));
                else if (giveLevel) PutOnBoard(name, sayIt: true).Forget();
                else SaveLoad.AddItemToSavedBringHomeRewards(name, BringHomeFromType.Level);
        }
    }

    /// <summary>
    /// Goods without a name give nothing, even when their type is a currency that needs none.
    /// </summary>
    public static void ClaimGoodsReward(GoodsData? goods, RewardFromType rewardFromType)
    {
        if (!string.IsNullOrEmpty(goods?.goodsName)) ClaimGoodsReward([goods], rewardFromType);
    }

    /// <summary>What is in a pack that was bought.</summary>
    public static void ClaimGoodsReward(PremiumCurrencyPackDefinition? packDef) =>
        ClaimGoodsReward(packDef?.BundleItems.ConvertAll(static item => new GoodsData(item.BundleItemID, item.Amount)), RewardFromType.Billing);

    /// <summary>Puts things straight onto the board, near the middle of the screen. Everything else in the list is left out.</summary>
    public static void ClaimGoodsRewardWithoutShip(IReadOnlyList<GoodsData>? goodsList)
    {
        // Only the name decides, not the goods type. The pieces are made without waiting, so the
        // method can return before they lie on the board.
        foreach (var goods in goodsList ?? [])
            if (MatchObjectDefinition.TryGetValue(goods.goodsName, out var kind) && kind.CanSpawnDirectly)
                for (int i = 0; i < goods.goodsCount; i++) PutOnBoard(goods.goodsName, sayIt: false).Forget();
    }

    /// <summary>Whether a reward was paid for, and lies in a golden ball.</summary>
    public static bool TryCheckGoldenBall(bool oriState, RewardFromType rewardFromType) =>
        IsRareGift(rewardFromType) || (PaidRewards.TryGetValue(rewardFromType, out var isPaid) ? isPaid() : oriState);

    /// <summary>It comes so seldom that a whole window may show it. What an owned pass brings every day doesn't.</summary>
    public static bool IsRareGift(RewardFromType from) => from is RewardFromType.Billing or RewardFromType.Special_ElfRetrieve or RewardFromType.BirthdayReward;

    static void GiveGems(int count, RewardFromType from, Node? gemStartTrans, bool showTip)
    {
        Currencies.Credit(CurrencyID.Premium, count, false, $"ClaimGoodsReward {from}");
        // Everything but a purchase counts as a reward in the day's tally, birthday gifts
        // included.
        LocalDB.UpdateGemSourceInOneDay(from == RewardFromType.Billing ? GemSourceFrom.Billing : GemSourceFrom.Reward, count);
        if (showTip) SayGot(count, "Script/Dialog_BoughtGems_Body");
        if (gemStartTrans) OfferClaim.Show(() => UICollectEffect.StartPlay(UICollectEffectType.Premium, gemStartTrans, UIPanel_MainPanel.Current?.Bar_Premium.Node, count));
    }

    /// <summary>No reward lifts the energy above its usual limit.</summary>
    static void GiveEnergy(int count, bool showTip)
    {
        if (count <= 0) return;

        Currencies.Credit(CurrencyID.Energy, count, true, "");
        if (showTip) Say(LanguageManager.GetText("Obj/Name/Reward_LevelEnergy").With(count));
    }

    /// <summary>A purchase that nobody pays for. A count of two stands for one whose goods are not known here.</summary>
    internal static void GivePurchase(GoodsData goods, bool isFestival = false)
    {
        // Only plain digits pass: "12" does, "-12" and " 12" do not. Without a number no payment
        // is reported, but the save below still runs.
        if (int.TryParse(goods.goodsName, NumberStyles.None, CultureInfo.InvariantCulture, out int id))
        {
            // Reports success as a payment would. When the lookup finds no data, the id alone is
            // reported.
            if ((goods.goodsCount == 2 ? new BillingData(id) : GetBillingDataByBillingId(id, isFestival)) is { } bought) Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, id, QmJson.Serialize(bought)!);
            else Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, id);
        }
        QmSaveLoad.TrySaveOrUpload(false, true);
    }

    /// <summary>What comes from several gifts in one frame is told as one.</summary>
    internal static void SayGot(int count, string text) => OfferClaim.Show(() =>
    {
        if (count <= 0) return;
        // Has to be asked before the count is added, or the dictionary would never be empty and
        // nothing would be told. Gifts of 5 and 7 with the same text become one line of 12.
        if (got.Count == 0) TellWhatCame().Forget();
        got[text] = got.GetValueOrDefault(text) + count;
    });

    static async Task TellWhatCame()
    {
        // Leaves the other gifts of this frame time to add their counts.
        await Wait.FrameEnd;
        foreach (var (text, count) in got) UIManager.ShowUIFloatingText(LanguageManager.Count(text, count));
        // Lets the next SayGot start a new telling.
        got.Clear();
    }

    static void Say(string text) => OfferClaim.Show(() => Toast.ShowTip(text, InfoTextColorID.Green, Toast.TextTypeID.Text));

    static async Task PutOnBoard(string name, bool sayIt)
    {
        const float inFront = 0.5f;
        // Without a made object there is nothing to name or show.
        if (await DrawnObject.CreateInFreeCell(name, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true, particleZPush: inFront) is not { } made) return;

        OfferClaim.Show(() =>
        {
            if (sayIt) FloatingText.CreateInfoText($"+{made.Definition!.Name}!", InfoTextColorID.Green, made);
            CameraManager.Instance.Alive()?.ShowGift(made);
        });
    }

    /// <summary>
    /// The usual body counts only the first entry: for 50 gems and 3 eggs it says 50. The list must
    /// therefore not be empty.
    /// </summary>
    static void ShowGoods(IReadOnlyList<GoodsData> goods, string title, string body, string subText) => UIManager.Show(new ModalDefinition_DailyPassConfirm_v2(goods,
        title != "" ? title : LanguageManager.GetText("Dialogs/BoughtGems_Title"),
        body != "" ? body : LanguageManager.Count("Script/Dialog_BoughtGems_Body", goods[0].goodsCount),
        subText != "" ? subText : LanguageManager.GetText("Dialogs/IAP_Bonus_Objects"),
        UIBtnType.Green, LanguageManager.GetText("UI/Btn/OK")), UILayer.Tip);
}
