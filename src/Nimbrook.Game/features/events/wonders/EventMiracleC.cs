using System.Globalization;

namespace Nimbrook;

/// <summary>Each event has a wonder that stays in the camp. What comes of it a second time are pieces, with which it grows.</summary>
public sealed partial class EventMiracleC
{
    public const int ReplaceFragmentAmount = 20;        // for a wonder that is there already
    const int LongestVisit = 7;                         // days
    const string SaveKey = "CK_3020", HourFormat = "yyyyMMddHH", Fragment = "WonderFragment";

    /// <param name="BuildGetTime">When the points of an event last gave the wonder.</param>
    sealed record SelfSaveData(int Fragment, DateTime BuildGetTime);

    public static EventMiracleC Instance { get; } = new();

    static Dictionary<EventLevelID, SelfSaveData> Saved()
    {
        var all = new Dictionary<EventLevelID, SelfSaveData>();
        foreach (string entry in LocalSaveManager.GetString(SaveKey, "").Split(';', StringSplitOptions.RemoveEmptyEntries))
            if (entry.Split(',') is [var name, var pieces, var hour] && Enum.TryParse(name, out EventLevelID id) && EventArea.IsReal(id))
                all[id] = new(
                    int.TryParse(pieces, CultureInfo.InvariantCulture, out int count) ? count : 0,
                    DateTime.TryParseExact(hour, HourFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : default);
        return all;
    }

    static void Save(EventLevelID id, Func<SelfSaveData, SelfSaveData> change)
    {
        var all = Saved();
        all[id] = change(all.GetValueOrDefault(id) ?? new(0, default));
        LocalSaveManager.SetString(SaveKey, string.Concat(all.Select(static one => string.Create(
            CultureInfo.InvariantCulture, $"{one.Key},{one.Value.Fragment},{one.Value.BuildGetTime.ToString(HourFormat, CultureInfo.InvariantCulture)};"))));
    }

    public int GetFragmentCount(EventLevelID eventId) => Saved().GetValueOrDefault(eventId)?.Fragment ?? 0;
    public bool CanUseFragmentCount(EventLevelID eventId, int score) => GetFragmentCount(eventId) >= score;

    public void GainFragmentCount(EventLevelID eventId, int score)
    {
        if (score > 0) Save(eventId, saved => saved with { Fragment = saved.Fragment + score });
    }

    /// <summary>The name of such goods says of which event they are.</summary>
    public void GainFragmentCount(GoodsData data)
    {
        if (Enum.TryParse(data.goodsName.Split('_')[^1], out EventLevelID id) && EventArea.IsReal(id)) GainFragmentCount(id, data.goodsCount);
    }

    public bool UseFragmentCount(EventLevelID eventId, int score)
    {
        if (!CanUseFragmentCount(eventId, score)) return false;

        Save(eventId, saved => saved with { Fragment = saved.Fragment - score });
        return true;
    }

    public static bool IsWonder(MatchObjectDefinition? kind) => kind != null && (kind.HasCategory(CategoryID.EventWonder) || kind.HasCategory(CategoryID.EventWonderBuild));

    /// <summary>Its kind says of which event it is.</summary>
    public static EventLevelID EventOf(MatchObjectDefinition wonder) => Enum.TryParse(wonder.GetFirstParam(), out EventLevelID id) && EventArea.IsReal(id) ? id : EventLevelID.Undefine;

    /// <summary>A camp has one wonder of each event. Of two the smaller becomes pieces, in one step with the camp.</summary>
    public static void CheckWonderSeries()
    {
        if (!Game.InHomeCampArea) return;

        var all = new[] { CategoryID.EventWonder, CategoryID.EventWonderBuild }
            .SelectMany(DrawnObject.GetDrawnObjectsByCategoryID).Distinct()
            .Where(static wonder => wonder.Idle && EventArea.IsReal(EventOf(wonder.Definition!)));
        foreach (var same in all.GroupBy(static wonder => EventOf(wonder.Definition!)).Where(static same => same.Skip(1).Any()).ToList())
        {
            var smaller = same.OrderByDescending(static wonder => wonder.Definition!.ItemLevel).Skip(1).ToList();
            if (!OfferClaim.Run(() =>
                {
                    foreach (var wonder in smaller) wonder.DestroyDrawnObject_Immediate(DeathReasonID.Replaced);
                    Instance.GainFragmentCount(same.Key, ReplaceFragmentAmount * smaller.Count);
                })) return;

            foreach (var wonder in smaller) QmAnalyticsHelper.TrackError("one wonder too many", wonder.GetPrefabName ?? "");
            Toast.ShowTip(LanguageManager.GetText("Wonder/Twice"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        }
    }

    /// <summary>What has just come onto the board may be one too many; it is whole only with the next frame.</summary>
    public static void SeeNewThing(DrawnObject thing)
    {
        if (IsWonder(thing.Definition) && !thing.LoadedFromSave) Globals.Instance.WaitThenDo(0, CheckWonderSeries, abortIfSceneChanges: true);
    }

    /// <summary>"12/30", red while there are too few.</summary>
    public string Count(EventLevelID eventId, int cost) => $"[{(CanUseFragmentCount(eventId, cost) ? "00FF00" : "FF0000")}]{GetFragmentCount(eventId)}[-]/{cost}";

    /// <summary>At the first visit of an event the wonder stands in the place of its pieces, when there is one.</summary>
    /// <param name="onlyShow">Nothing is given yet.</param>
    public void ReplaceWonderBuild(EventLevelID lid, ref string origin, ref int amount, bool onlyShow)
    {
        string wonder = $"EventWonder_{lid}_1";
        if (!MatchObjectDefinition.ContainsKey(wonder)) return;

        var given = Saved().GetValueOrDefault(lid)?.BuildGetTime ?? default;
        bool isFirst = given < TimeC.Cn.DefaultStart, isOfThisVisit = given >= BeginOfVisit(lid);
        if (!isFirst && !isOfThisVisit) return;

        (origin, amount) = (wonder, 1);
        if (onlyShow || !isFirst) return;

        Save(lid, static saved => saved with { BuildGetTime = TimeC.Cn.Now });
        QmAnalyticsHelper.TrackEventWonder("get", $"{lid}");
    }

    /// <summary>Also of the land that has just gone: its farewell tells what it gave.</summary>
    static DateTime BeginOfVisit(EventLevelID land) =>
        land == LocalDB.curEventLevelId ? TimeC.Cn.FromUnixTime(LocalDB.eventLevelStartSecTime)
        : EventSettlement.Last(festival: false) is { End: var end } last && last.Id == land ? TimeC.Cn.FromUnixTime(end).AddDays(-LongestVisit) : DateTime.MaxValue;
}
