using System.Globalization;

namespace Nimbrook;

/// <summary>
/// The lucky wheel of driftlands. A field that was won turns into the great prize, which so comes nearer with every spin; once it is won,
/// the wheel is as before. Spins cost more and more coins each day, and a clip brings one for nothing.
/// </summary>
public sealed class LuckyWheel(EventArea area)
{
    public const int Fields = 10, VideosOfDay = 3;
    const int PriceStep = 100, SpinsWithoutGreatPrize = 5;
    const string DateFormat = "yyyyMMddHHmmss";

    static readonly TimeSpan pause = TimeSpan.FromMinutes(5);          // between two clips

    /// <param name="Entry">Of the table.</param>
    public readonly record struct Field(int Entry, int Count)
    {
        public bool IsGreat => Entry == 0;
    }

    /// <param name="Slot">Where the wheel stops.</param>
    public readonly record struct Win(int Slot, string Thing, int Count, bool IsGreat);

    string Key(string name) => $"{area.Prefix}_LW_{name}";

    /// <summary>The fields in their order around the wheel. What can't be read begins anew.</summary>
    public IReadOnlyList<Field> Layout => Parse(LocalSaveManager.GetString(Key("Name"), "")) ?? Fresh;

    static Field[] Fresh => [.. LuckyWheelData.Items.Select(static (item, i) => new Field(i, item.PrefabCount))];

    public bool HasFreeSpin => LocalSaveManager.GetInt(Key("Free"), 0) > 0;
    public int GemCost => PriceStep * (1 + (EventDay.IsNew(LocalSaveManager.GetString(Key("Gem"), "")) ? 0 : LocalSaveManager.GetInt(Key("GemTimes"), 0)));       // in coins, whatever its name says
    public int VideosLeft => VideosOfDay - VideosToday;
    public int SecondsUntilVideo => AdManager.JustifyCanWatchADNow(Key("ADID"), pause) || !AdManager.TryGetLastWatchADDatetime(Key("ADID"), out var last)
        ? 0
        : (int)Math.Ceiling((last + pause - TimeC.Server.Now()).TotalSeconds);

    int VideosToday => EventDay.IsNew(LocalSaveManager.GetString(Key("AD"), "")) ? 0 : LocalSaveManager.GetInt(Key("ADTimes"), 0);
    static string Now => TimeC.Cn.FromUnixTime((long)UI_EventTimeLeft.serTime).ToString(DateFormat, CultureInfo.InvariantCulture);

    static Field[]? Parse(string text)
    {
        if (text == "") return null;

        var fields = new List<Field>();
        foreach (string group in text.Split(';'))
            if (group.Split(',') is [var entry, var count]
                && int.TryParse(entry, CultureInfo.InvariantCulture, out int at)
                && at >= 0
                && at < LuckyWheelData.Items.Count
                && int.TryParse(count, CultureInfo.InvariantCulture, out int many))
                fields.Add(new(at, many));
        if (fields.Count == Fields) return [.. fields];

        Log.Error($"the lucky wheel cannot be read from \"{text}\"");
        return null;
    }

    void Save(IEnumerable<Field> layout) => LocalSaveManager.SetString(Key("Name"), string.Join(';', layout.Select(static field => string.Create(CultureInfo.InvariantCulture, $"{field.Entry},{field.Count}"))));

    /// <summary>It is looked what can be won before anything is taken. Price, prize and wheel change in one step; null when nothing has changed.</summary>
    public Win? Spin()
    {
        var layout = Layout.ToArray();
        int spins = LocalSaveManager.GetInt(Key("Count"), 0) + 1, price = GemCost, slot = Draw(layout, spins);
        bool isFree = HasFreeSpin;
        if (slot < 0) return null;

        var field = layout[slot];
        var win = new Win(slot, LuckyWheelData.Items[field.Entry].ThingOn(area), field.Count, field.IsGreat);
        if (!MatchObjectDefinition.ContainsKey(win.Thing) || !Trade.Pay(CurrencyID.Emblems, isFree ? 0 : price, null, () =>
            {
                CountSpin(isFree, price);
                LocalSaveManager.SetInt(Key("Count"), win.IsGreat ? 0 : spins);
                if (win.IsGreat) LocalSaveManager.SetInt(Key("GemTimes"), 0);
                layout[slot] = Fresh[0];
                Save(win.IsGreat ? Fresh : layout);
                Rewards.Give([new(win.Thing, win.Count)], RewardFromType.EventLevelLuckyWheel, show: new() { Flies = false });
            })) return null;

        if (!isFree) QmAnalyticsHelper.TrackRemains(area, "remains_spin_coins", price);
        return win;
    }

    void CountSpin(bool isFree, int price)
    {
        if (isFree)
        {
            LocalSaveManager.SetInt(Key("Free"), 0);
            return;
        }

        LocalSaveManager.SetInt(Key("GemTimes"), price / PriceStep);
        LocalSaveManager.SetString(Key("Gem"), Now);
    }

    /// <summary>The first spins leave out the great prize, wherever it is.</summary>
    static int Draw(Field[] layout, int spins)
    {
        var weights = layout.Select(field => field.IsGreat && spins <= SpinsWithoutGreatPrize ? 0 : LuckyWheelData.Items[field.Entry].Probability).ToList();
        if (weights.Sum() <= 0) return -1;

        int left = Globals.RandomInt(0, weights.Sum() - 1);
        return weights.FindIndex(weight => (left -= weight) < 0);
    }

    /// <param name="watched">The spin is there, also when nobody takes it now.</param>
    public void WatchVideo(Action watched)
    {
        if (HasFreeSpin || VideosLeft <= 0) return;

        QmAnalyticsHelper.FirebaseTrackEvent("remains_roulette_click");
        AdManager.PlayAd_WithInterval(AdManager.ADTag.Default, Key("ADID"), pause, () =>
        {
            OfferClaim.Run(() =>
            {
                LocalSaveManager.SetInt(Key("ADTimes"), VideosToday + 1);
                LocalSaveManager.SetString(Key("AD"), Now);
                LocalSaveManager.SetInt(Key("Free"), 1);
            });
            QmAnalyticsHelper.FirebaseTrackEvent("remains_roulette_success");
            watched();
        });
    }

    /// <summary>Its driftland has gone. What was counted today stays counted.</summary>
    public void Reset()
    {
        LocalSaveManager.DeleteKey(Key("Name"));
        LocalSaveManager.SetInt(Key("GemTimes"), 0);
        LocalSaveManager.SetInt(Key("Count"), 0);
    }
}
