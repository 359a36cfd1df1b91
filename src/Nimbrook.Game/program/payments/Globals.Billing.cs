namespace Nimbrook;

// What purchases hold, by their billing id, for rewards that are a purchase.
public sealed partial class Globals
{
    /// <summary>What is sold for an event or festival is asked for again when another one runs; the event's pack comes first.</summary>
    internal static List<Func<IEnumerable<BillingData>>> Packs => field ??= [.. Features.All.Select(static feature => feature.Packs).OfType<Func<IEnumerable<BillingData>>>()];
    internal static List<Func<IEnumerable<BillingData>>> EventPacks => field ??= [.. Features.All.Select(static feature => feature.DriftlandPacks).OfType<Func<IEnumerable<BillingData>>>()];

    static Dictionary<int, List<BillingData>> billingDataDics = [], eventBillingDataDics = [];
    static bool billingDicsHasInit;
    static (EventLevelID Event, FestivalLevelID Festival)? eventPacksAreFor;

    public static void InitPayWithPayloadBillingDics()
    {
        if (!billingDicsHasInit) billingDicsHasInit = TryRead(Packs, ref billingDataDics);
        UpdateNewEventBillingDictionary();
    }

    public static void UpdateNewEventBillingDictionary()
    {
        var running = (LocalDB.curEventLevelId, LocalDB.curFestivalLevelId);
        if (running != eventPacksAreFor && TryRead(EventPacks, ref eventBillingDataDics)) eventPacksAreFor = running;
    }

    /// <summary>An event and a festival can sell different packs under one id.</summary>
    public static BillingData? GetBillingDataByBillingId(int billingId, bool isFestival) =>
        (eventBillingDataDics.GetValueOrDefault(billingId) ?? billingDataDics.GetValueOrDefault(billingId)) is not { } packs ? null : isFestival ? packs[^1] : packs[0];

    /// <summary>When a feature fails, all stays as it was, to be tried again.</summary>
    static bool TryRead(List<Func<IEnumerable<BillingData>>> sellers, ref Dictionary<int, List<BillingData>> packs)
    {
        try
        {
            packs = sellers.SelectMany(static seller => seller()).GroupBy(static pack => pack.billingId).ToDictionary(static same => same.Key, static same => same.ToList());
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, "what is for sale:");
            return false;
        }
    }
}
