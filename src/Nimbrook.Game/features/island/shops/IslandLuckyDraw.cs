using System.Globalization;

namespace Nimbrook;

/// <summary>Four times a day a card can be turned for vigour: once in the morning, at noon, in the afternoon and in the evening.</summary>
public static class IslandLuckyDraw
{
    static readonly (int From, int Until)[] windows = [(8, 10), (12, 14), (17, 19), (21, 23)];      // o'clock

    /// <summary>The cards that were turned today, and what was on them.</summary>
    public static List<(int Card, string Uid)> Turned
    {
        get
        {
            string[] cards = Parts(Consts.IES_LuckyDrawListNum), uids = Parts(Consts.IES_LuckyDrawListValue);
            return cards.Length == uids.Length ? [.. cards.Zip(uids).Where(static one => int.TryParse(one.First, out _)).Select(static one => (int.Parse(one.First, CultureInfo.InvariantCulture), one.Second))] : [];

            static string[] Parts(string key) => LocalSaveManager.GetString(key, "").Split(',', StringSplitOptions.RemoveEmptyEntries);
        }
    }

    static DateTime LastTime => LocalSaveManager.GetTime(Consts.IES_LastLuckyDrawTime);

    public static bool IsAvailable => Turned.Count < windows.Length && CheckTimeTreeReward(LastTime, TimeC.Cn.Now);

    /// <summary>More than a day ahead can nobody have drawn: the clock was wrong then.</summary>
    internal static bool CheckTimeTreeReward(DateTime lastRewardTime, DateTime now) =>
        Array.Find(windows, window => now.Hour >= window.From && now.Hour < window.Until) is { Until: > 0 } open && (lastRewardTime < now.Date.AddHours(open.From) || lastRewardTime > now.AddDays(1));

    /// <summary>While a card can be turned, the end of that; else when the next one can.</summary>
    internal static DateTime NextChange(bool isAvailable, DateTime now)
    {
        var next = windows.Select(window => now.Date.AddHours(isAvailable ? window.Until : window.From)).FirstOrDefault(time => time > now);
        return next > now ? next : now.Date.AddDays(1).AddHours(windows[0].From);
    }

    /// <summary>What was on the card. Null when it cannot be turned now, or nothing is left to be drawn today.</summary>
    public static LuckyDrawDefinition? Draw(int card)
    {
        var turned = Turned;
        if (!IsAvailable || turned.Exists(one => one.Card == card)) return null;

        var drawn = Globals.RandomElementWeighted(LuckyDrawDefinition.LuckyDraws.Values.Where(row => !turned.Exists(one => one.Uid == row.Uid)).ToDictionary(static row => row, row => row.WeightAfter(turned.Count)));
        return drawn != null && OfferClaim.Run(() => Note([.. turned, (card, drawn.Uid)], drawn.Reward)) ? drawn : null;
    }

    static void Note(List<(int Card, string Uid)> turned, int reward)
    {
        LocalSaveManager.SetString(Consts.IES_LuckyDrawListNum, string.Join(',', turned.Select(static one => one.Card)));
        LocalSaveManager.SetString(Consts.IES_LuckyDrawListValue, string.Join(',', turned.Select(static one => one.Uid)));
        LocalSaveManager.SetInt(Consts.IES_LuckyDrawTimes, turned.Count);
        LocalSaveManager.SetTime(Consts.IES_LastLuckyDrawTime, TimeC.Cn.Now);
        UI_EnergyShop_Btn.Give(reward, IslandEnergySourceFrom.LuckyDraw);
    }

    internal static void BeginDay()
    {
        LocalSaveManager.SetInt(Consts.IES_LuckyDrawTimes, 0);
        foreach (string list in (string[])[Consts.IES_LuckyDrawListNum, Consts.IES_LuckyDrawListValue]) LocalSaveManager.SetString(list, "");
    }
}
