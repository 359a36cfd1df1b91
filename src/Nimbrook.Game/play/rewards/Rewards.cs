/*
 * Gives goods to the player. Give splits them: Credit books currencies and other effects at once,
 * while things go onto the board or, through LetWait, into a ship or the store of a distant place;
 * if there were any things, the level or camp is then saved. What the player sees of it is passed
 * to OfferClaim.Show. Gains gather in got and gotThings until TellWhatCame reports them together
 * and empties both.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>
/// The one way to give something to the player. It is his when <see cref="Give"/> returns: currencies are in the wallet, and things wait where
/// <see cref="RewardPlace"/> says. Whoever notes that it was taken does so in the same <see cref="OfferClaim"/>.
/// </summary>
public static class Rewards
{
    public const int MostEnergy = 30;                       // no reward lifts it above this
    const string SleepingElves = "ElvesString268";          // names of creatures that wait to be fetched

    const float SecondsToGather = 0.6f;                     // what comes from several gifts is told as one
    const int NamesAtOnce = 2;

    static readonly Dictionary<CurrencyID, int> got = [];
    static readonly List<string> gotThings = [];
    /// <summary>
    /// True while a TellWhatCame runs. Gains that come meanwhile just join the collections, and it
    /// reports them too.
    /// </summary>
    static bool isTelling;

    /// <summary>
    /// Built at first use from what the features offer. The key is the name of the goods for
    /// Special_OtherCurrency and the name of the kind for others; two features with the same key
    /// would make ToDictionary throw.
    /// </summary>
    static Dictionary<string, Action<GoodsData, RewardFromType>> Givers => field ??= Features.All.SelectMany(static feature => feature.Goods).ToDictionary();

    /// <param name="at">Left out, things wait where the player is; what was paid for waits in the camp.</param>
    /// <param name="show">Left out, things fly from the panel in front, and a word tells of currencies.</param>
    public static void Give(IReadOnlyList<GoodsData>? goods, RewardFromType from, RewardPlace? at = null, RewardShow? show = null)
    {
        if (goods is null or { Count: 0 }) return;
        // A letter takes the goods as they are: nothing is sorted, checked or saved here, and
        // neither source nor show plays a part.
        if (at is Letter letter) { letter.Carry(goods); return; }

        show ??= RewardShow.Usual;
        at ??= RewardPlace.For(from);
        // Decides about purchases. For a place out of sight, such as Shore, they are kept among
        // the things and open there later; for Here, Home or Board they are carried out now by
        // Credit. Places compare by value including ComesAs, so Home.InOrb is not Home and counts
        // as out of sight.
        bool opensThere = !at.IsInSight && at != RewardPlace.Board;
        var things = new List<GoodsData>();
        foreach (var one in goods.Where(static one => one.goodsCount > 0))
            if (one.goodsType == GoodsType.Item)
            {
                // An unknown name is reported and left out, so one bad entry does not stop the
                // rest.
                if (MatchObjectDefinition.ContainsKey(one.goodsName)) things.Add(one);
                else Log.Error($"there is no object \"{one.goodsName}\" to give");
            }
            else if (one.goodsType == GoodsType.Special_ElfRetrieve)
                things.AddRange(LocalSaveManager.GetString(SleepingElves, "").Split(',', StringSplitOptions.RemoveEmptyEntries)
                    .Where(MatchObjectDefinition.ContainsKey)
                    .Select(static elf => new GoodsData(GoodsType.Item, elf, 1)));
            else if (one.goodsType == GoodsType.Billing && opensThere) things.Add(one);
            else Credit(one, from, show);

        if (at == RewardPlace.Board) PutOnBoard(things, show);
        else
            foreach (var part in things.GroupBy(one => PlaceOf(one, at))) LetWait([.. part], from, part.Key, show);
        // Purchases that wait elsewhere count as things here. A gift of currencies alone does not
        // cause this save.
        if (things.Count > 0) Game.Instance.Alive()?.SaveLevelOrCamp(0, force: true);
    }

    /// <summary>What is in a pack that was bought.</summary>
    public static void Give(PremiumCurrencyPackDefinition? pack) => Give(pack?.BundleItems.ConvertAll(static item => new GoodsData(item.BundleItemID, item.Amount)), RewardFromType.Billing);

    /// <summary>Packs open by themselves when the player comes, and what is for the shore waits there.</summary>
    static RewardPlace PlaceOf(GoodsData thing, RewardPlace at) =>
        thing.goodsType == GoodsType.Billing ? at.Loose
        : at.IsInSight && at.LevelId != Consts.LEVEL_ISLAND && MatchObjectDefinition.GetDefinition(thing.goodsName) is { IsForShore: true } ? RewardPlace.Shore
        : at;

    static void LetWait(List<GoodsData> things, RewardFromType from, RewardPlace at, RewardShow show)
    {
        // One entry for each piece, so counts of 2 and 3 make five. The same list goes to the ship
        // and to the flight.
        var inShip = InShip(things, from);
        // In sight, things join a ship, which may be golden. Elsewhere they are only stored for
        // the place, and neither colour nor flight applies.
        if (at.IsInSight) GoodsShipManager.Instance.CollectToShip(from, inShip, at, show.IsGolden);
        else GoodsShipManager.Instance.LetWait(at, from, inShip);
        if (at.IsInSight && show.Flies) OfferClaim.Show(() => GoodsShipManager.Instance.ReadyFlyToShip(inShip, show.ThingsFrom));
    }

    /// <summary>One for each. What comes by post or was picked after a victory costs nothing to open.</summary>
    static List<ShipCollectData> InShip(List<GoodsData> things, RewardFromType from) =>
        [.. things.SelectMany(one => Enumerable.Repeat(new ShipCollectData(one.goodsName, "", from is RewardFromType.Mail or RewardFromType.BringHomeReward), one.goodsCount))];

    static void Credit(GoodsData goods, RewardFromType from, RewardShow show)
    {
        int count = goods.goodsCount;
        switch (goods.goodsType)
        {
            case GoodsType.Emblems:
                Currencies.CreditOrPutBack(CurrencyID.Emblems, count, Globals.GetScreenCenter_WorldSpace());
                if (show.Tells) SayGot(CurrencyID.Emblems, count);
                break;
            case GoodsType.Premium: GiveGems(count, from, show); break;
            // Cut to what fits below the limit: with 28 energy, a gift of 5 gives 2. At 30 or more
            // the result is zero or negative, and GiveEnergy does nothing.
            case GoodsType.Energy: GiveEnergy(Math.Min(count, MostEnergy - Currencies.Energy), show); break;
            case GoodsType.UnlimitedWork:
                // The count is a duration in seconds here, not a number of pieces.
                RewardItemSystem.EnableUnlimitedWorkSystem(TimeSpan.FromSeconds(count));
                Say(LanguageManager.GetText("Obj/Name/Reward_UnlimitedElfEnergy").With(Timer.GetDisplayString(count, false)));
                break;
            case GoodsType.Billing: GivePurchase(goods); break;
            // Other goods of this kind fail the condition and reach the default branch, where they
            // are looked up by name.
            case GoodsType.Special_OtherCurrency when goods.goodsName == ADTicketManager.TicketObjectPrefabName: ADTicketManager.Instance.AddADTicketAmount(count, "GainReward"); break;
            // Passed over in silence; without this case they would reach the default branch and,
            // with no giver, be logged as errors.
            case GoodsType.None or GoodsType.Life or GoodsType.EventObjectData: break;
            default:
                if (Givers.TryGetValue(goods.goodsType == GoodsType.Special_OtherCurrency ? goods.goodsName : goods.goodsType.ToString(), out var give)) give(goods, from);
                else Log.Error($"nobody gives {goods.goodsName} of the kind {goods.goodsType}");
                break;
        }
    }

    static void GiveGems(int count, RewardFromType from, RewardShow show)
    {
        Currencies.Credit(CurrencyID.Premium, count, false, $"ClaimGoodsReward {from}");
        // The day's gems are counted by source, with those from purchases apart from all others.
        LocalDB.UpdateGemSourceInOneDay(from == RewardFromType.Billing ? GemSourceFrom.Billing : GemSourceFrom.Reward, count);
        if (show.Tells) SayGot(CurrencyID.Premium, count);
        if (show.GemsFrom is { } start) OfferClaim.Show(() => UICollectEffect.StartPlay(UICollectEffectType.Premium, start, UIPanel_MainPanel.Current?.Bar_Premium.Node, count));
    }

    static void GiveEnergy(int count, RewardShow show)
    {
        if (count <= 0) return;

        Currencies.Credit(CurrencyID.Energy, count, true, "");
        if (show.Tells) Say(LanguageManager.GetText("Obj/Name/Reward_LevelEnergy").With(count));
    }

    /// <summary>A purchase that nobody pays for. A count of two stands for one whose goods are not known here.</summary>
    internal static void GivePurchase(GoodsData goods, bool isFestival = false)
    {
        // Only plain digits pass, with no sign or space. Any other name buys nothing, though the
        // save below is still requested.
        if (int.TryParse(goods.goodsName, NumberStyles.None, CultureInfo.InvariantCulture, out int id))
        {
            // A count of 2 builds the billing data from the id alone; otherwise it is looked up.
            // When the lookup finds nothing, the success is reported without a payload.
            if ((goods.goodsCount == 2 ? new BillingData(id) : Globals.GetBillingDataByBillingId(id, isFestival)) is { } bought)
                Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, id, QmJson.Serialize(bought)!);
            else Billing.Instance.OnPaymentResult(QuenbySdk.PaymentResult.Success, id);
        }
        QmSaveLoad.TrySaveOrUpload(false, true);
    }

    /// <summary>
    /// Amounts of one currency add up while they wait to be told: 5 gems and then 10 are reported
    /// as 15.
    /// </summary>
    internal static void SayGot(CurrencyID currency, int count) => OfferClaim.Show(() =>
    {
        if (count <= 0) return;

        got[currency] = got.GetValueOrDefault(currency) + count;
        if (!isTelling) TellWhatCame().Forget();
    });

    /// <summary>A panel with a small ship needs no words: there it is seen.</summary>
    internal static void SayGot(string thing) => OfferClaim.Show(() =>
    {
        // A name that is already waiting is not added again, so a thing is named once however many
        // came.
        if (GoodsShipManager.Instance.ShowsGains || gotThings.Contains(thing)) return;

        gotThings.Add(thing);
        if (!isTelling) TellWhatCame().Forget();
    });

    static async Task TellWhatCame()
    {
        // Set before the first await, while the caller still waits, so the next SayGot already
        // finds it and starts no second teller.
        isTelling = true;
        try
        {
            // Lets the other gifts of this frame add their amounts before the main panel is asked
            // to show them.
            await Wait.FrameEnd;
            foreach (var (currency, count) in got.ToArray())
                if (UIPanel_MainPanel.TryShowGain(currency, count)) got.Remove(currency);
            // What the main panel could show has left got by now. If nothing else is waiting, no
            // text is needed.
            if (got.Count + gotThings.Count == 0) return;

            await Wait.RealSeconds(SecondsToGather);
            // Gems have a text of their own; all other currencies share one.
            foreach (var (currency, count) in got) UIManager.ShowUIFloatingText(LanguageManager.GetText(currency == CurrencyID.Premium ? "Script/Dialog_BoughtGems_Body" : "Script/GotCoins").With(count));
            if (gotThings.Count > 0) UIManager.ShowUIFloatingText(LanguageManager.GetText("SceneUI/Receive_Reward").With(InShort(gotThings)));
        }
        finally
        {
            // Runs after an early return or an exception too. Otherwise old gains would be told
            // again, or a flag left standing would silence all later ones.
            got.Clear();
            gotThings.Clear();
            isTelling = false;
        }
    }

    /// <summary>
    /// Four names become "A, B +2"; up to two are written out in full.
    /// </summary>
    static string InShort(List<string> names) => string.Join(", ", names.Take(NamesAtOnce)) + (names.Count > NamesAtOnce ? $" +{names.Count - NamesAtOnce}" : "");

    static void Say(string text) => OfferClaim.Show(() => Toast.ShowTip(text, InfoTextColorID.Green, Toast.TextTypeID.Text));

    static void PutOnBoard(List<GoodsData> things, RewardShow show)
    {
        // Each piece is created on its own and nobody waits for it, so Give may return before they
        // are all on the board.
        foreach (var one in things)
            for (int i = 0; i < one.goodsCount; i++) PutOnBoard(one.goodsName, show).Forget();
    }

    static async Task PutOnBoard(string name, RewardShow show)
    {
        const float inFront = 0.5f;
        // Without a created object there is nothing to name or to point the camera at, so it ends
        // quietly.
        if (await DrawnObject.CreateInFreeCell(name, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true, particleZPush: inFront) is not { } made) return;

        OfferClaim.Show(() =>
        {
            if (show.Tells) FloatingText.CreateInfoText($"+{made.Definition!.Name}!", InfoTextColorID.Green, made);
            CameraManager.Instance.Alive()?.ShowGift(made);
        });
    }
}
