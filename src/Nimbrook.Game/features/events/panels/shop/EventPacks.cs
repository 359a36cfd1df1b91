using System.Globalization;

namespace Nimbrook;

/// <summary>A pack that is sold, or given, on driftlands.</summary>
/// <param name="Mark">What of it was taken; the area's letter comes before it.</param>
/// <param name="Most">How often.</param>
/// <param name="BillingId">0 for what is given to whoever has bought all others of its kind.</param>
/// <param name="Compared">What its goods would cost by themselves, in yuan.</param>
public sealed record EventPack(string Mark, int Most, int BillingId, string Goods, int Compared = 0)
{
    public List<GoodsData> GoodsOn(EventArea area) => GoodsData.GetGoodsData(Goods).ConvertAll(thing => thing with { goodsName = area.ObjectOf(thing.goodsName) });

    /// <summary>Festlings come to the player's camp as well.</summary>
    internal RewardPlace Place => Mark.StartsWith(EventPacks.Points, StringComparison.Ordinal) ? RewardPlace.Here : RewardPlace.HereAndHome;

    /// <summary>Light that is inside.</summary>
    public int Light => GoodsData.GetGoodsData(Goods).Sum(static thing => EventPoints.WorthOf(thing.goodsName) * thing.goodsCount);
}

/// <summary>Three kinds of packs. They may be paid for long after they were ordered: the order's note says on which land that was.</summary>
public static class EventPacks
{
    public const string Points = "PP1", Festlings = "PP2", Choice = "PP3";
    const int MailDays = 14;

    static readonly EventPack[] onEvents =
    [
        new("PP1_PaidA", 1, Billing.EventPaidPack1BillingIDA, "Event_Point_5,5;Event_PointMaker_1,2"),
        new("PP1_PaidB", 1, Billing.EventPaidPack1BillingIDB, "Event_Point_6,3;Event_PointMaker_3,2"),
        new("PP1_PaidC", 1, Billing.EventPaidPack1BillingIDC, "Event_Point_7,3;Event_PointMaker_4,2"),
        new("PP1_PaidFree", 1, 0, "Event_Point_7,3;Dreamflower_6,1;Event_Point_6,3;Event_PointMaker_5,1;Life_Orb_9_Root,1"),
        .. OnBoth("Event_Elf1_Nest,1", 128, 188),
    ];

    static readonly EventPack[] onFestivals =
    [
        new("PP1_PaidA", 1, Billing.EventPaidPack1BillingIDFestivalA, "Event_Point_7,3;Event_PointMaker_4,2"),
        new("PP1_PaidB", 1, Billing.EventPaidPack1BillingIDFestivalB, "Event_Point_7,5;Event_PointMaker_4,4"),
        new("PP1_PaidC", 1, Billing.EventPaidPack1BillingIDFestivalC, "Event_Point_7,8;Event_PointMaker_5,2"),
        new("PP1_PaidFree", 1, 0, "Event_Point_7,7;Dreamflower_6,1;Event_Point_6,7;Event_PointMaker_5,1;Life_Orb_9_Root,1"),
        .. OnBoth("Event_Elf1_Nest,2", 188, 456),
    ];

    static EventPack[] OnBoth(string nests, int comparedA, int comparedB) =>
    [
        new("PP2_TimesA", 2, Billing.EventPaidPack2BillingIDA, "Event_Elf1_2,1;Event_Elf2_2,1;Life_Orb_5_Root,4", comparedA),
        new("PP2_TimesB", 2, Billing.EventPaidPack2BillingIDB, "Event_Elf1_3,1;Event_Elf2_3,1;Life_Orb_7_Root,2", comparedB),
        new("PP2_TimesFree", 1, 0, nests),
        new("PP3_Paid", 1, Billing.EventPaidPack3A, "Event_Elf1_1,1;Life_Orb_4_Root,2;Dreamflower_4,1"),
        new("PP3_Paid", 1, Billing.EventPaidPack3B, "Event_Elf2_1,1;Life_Orb_4_Root,2;Dreamflower_4,1"),
    ];

    public static int[] BillingIds => [.. onEvents.Concat(onFestivals).Select(static pack => pack.BillingId).Where(static id => id > 0).Distinct()];

    public static IEnumerable<EventPack> Of(EventArea area, string kind) => (area.IsFestival ? onFestivals : onEvents).Where(pack => pack.Mark.StartsWith(kind, StringComparison.Ordinal));

    /// <summary>The event's first, as everywhere.</summary>
    public static IEnumerable<BillingData> ForSale() =>
        new[] { EventArea.Event, EventArea.Festival }
            .SelectMany(static area => (area.IsFestival ? onFestivals : onEvents)
                .Where(static pack => pack.BillingId > 0)
                .Select(pack => new BillingData(pack.BillingId, pack.GoodsOn(area))));

    // The packs of festlings begin anew each day.

    static string Key(EventArea area, string mark) => $"{area.Prefix}_{mark}";
    static string DayKey(EventArea area) => Key(area, "PP2_Time");
    static bool IsOfAnotherDay(EventArea area, EventPack pack) => pack.Mark.StartsWith(Festlings, StringComparison.Ordinal) && EventDay.IsNew(LocalSaveManager.GetString(DayKey(area), ""));

    public static int TimesTaken(EventArea area, EventPack pack) => IsOfAnotherDay(area, pack) ? 0 : LocalSaveManager.GetInt(Key(area, pack.Mark), 0);

    /// <summary>An order that is still open counts as bought.</summary>
    public static int TimesLeft(EventArea area, EventPack pack) =>
        pack.Most - TimesTaken(area, pack) - (area.IsFestival ? onFestivals : onEvents).Count(other => other.Mark == pack.Mark && other.BillingId > 0 && Billing.HasOpenOrder(other.BillingId));

    public static bool CanTakeFree(EventArea area, EventPack gift) =>
        gift.BillingId == 0 && TimesTaken(area, gift) == 0 && Of(area, gift.Mark[..3]).All(pack => pack == gift || TimesTaken(area, pack) >= pack.Most);

    /// <summary>There is something to buy or to take.</summary>
    public static bool IsOffered(EventArea area, string kind) => Of(area, kind).ToList() is var packs
        && (packs.Find(static pack => pack.BillingId == 0) is { } gift ? TimesTaken(area, gift) == 0 : packs.Exists(pack => TimesLeft(area, pack) > 0));

    static void Count(EventArea area, EventPack pack)
    {
        if (IsOfAnotherDay(area, pack))
            foreach (var other in Of(area, Festlings)) LocalSaveManager.SetInt(Key(area, other.Mark), 0);
        LocalSaveManager.SetInt(Key(area, pack.Mark), LocalSaveManager.GetInt(Key(area, pack.Mark), 0) + 1);
        if (pack.Mark.StartsWith(Festlings, StringComparison.Ordinal)) LocalSaveManager.SetString(DayKey(area), TimeC.Cn.Now.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture));
    }

    /// <summary>False while another gift of its kind has to be bought first, and when it was taken.</summary>
    public static bool TakeFree(EventArea area, EventPack gift) => CanTakeFree(area, gift) && OfferClaim.Run(() =>
    {
        Count(area, gift);
        Rewards.Give(gift.GoodsOn(area), RewardFromType.None, gift.Place);
    });

    static string NoteOf(int billingId) => $"pack {billingId}";

    /// <summary>Before the money is asked for.</summary>
    public static void NoteOrder(EventArea area, int billingId) => OfferNotes.Put(NoteOf(billingId), string.Create(CultureInfo.InvariantCulture, $"{area.Prefix},{area.Current},{area.End}"));

    /// <summary>Points are worth nothing anywhere else, whatever pack they come in.</summary>
    internal static bool Owns(int billingId, IEnumerable<string> things) => things.Any(static thing => EventPoints.WorthOf(thing) > 0) || BillingIds.Contains(billingId);

    /// <summary>
    /// What was paid for goes to the land it was ordered on, wherever the player is now; festlings come to his camp as well. When that land
    /// has gone, what is worth points waits for the next one, and all else comes home.
    /// </summary>
    internal static void Give(int billingId, List<GoodsData> goods)
    {
        string[] note = OfferNotes.Take(NoteOf(billingId))?.Split(',') ?? [];
        var area = note.Length == 3 ? EventArea.Of(note[0] == EventArea.Festival.Prefix) : EventArea.Here ?? EventArea.Event;
        bool isThere = EventArea.IsReal(area.Current) && (note.Length != 3 || note[1] == area.Current.ToString() && note[2] == area.End.ToString(CultureInfo.InvariantCulture));
        var pack = Of(area, "").FirstOrDefault(pack => pack.BillingId == billingId);

        if (isThere && pack != null) Count(area, pack);
        if (isThere && EventArea.Here == area)
        {
            Rewards.Give(goods, RewardFromType.Billing, pack?.Place ?? RewardPlace.Here);
            return;
        }

        var forLand = isThere ? goods : goods.FindAll(static thing => EventPoints.WorthOf(thing.goodsName) > 0);
        Rewards.Give(forLand, RewardFromType.Billing, area.Place.Loose);
        SendHome(pack?.Place == RewardPlace.HereAndHome ? goods : goods.Except(forLand).ToList(), area);
    }

    static void SendHome(List<GoodsData> goods, EventArea area)
    {
        if (goods.Count > 0) Letter.Send(goods, EventArea.IsReal(area.Current) ? EventArea.KeyOf(area.Current) : "Event/Sky", MailDays, EventPoster.Of(area.Current));
    }

    /// <summary>The next land has its own.</summary>
    public static void Reset(EventArea area)
    {
        foreach (var pack in Of(area, "")) LocalSaveManager.SetInt(Key(area, pack.Mark), 0);
    }
}
