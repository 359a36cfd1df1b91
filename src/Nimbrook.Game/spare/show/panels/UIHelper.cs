/*
 * Maps currencies to the names of their icons and turns a remaining time into text. Both countdown
 * methods take the time from Left; GetShowDownTimeByFormat passes the formats with words on to
 * GetShowBeforeTimeByFormat, which also accepts a span directly.
 */
using System.Text;

namespace Nimbrook;

public static partial class UIHelper
{
    public static string GetCurrencyQuickIconPrefabName(CurrencyID id) => id switch
    {
        CurrencyID.Emblems => "CoinsShopIcon3",
        CurrencyID.Energy => "icon_Energy3",
        CurrencyID.Premium => "HeroChestOffer",
        _ => "",
    };

    /// <summary>
    /// A name that stands for none of these currencies comes back unchanged, so the name of a
    /// prefab passes through. Premium has another picture here than in
    /// GetCurrencyQuickIconPrefabName.
    /// </summary>
    public static string GetCurrencyNameOrPrefabName(string name) => GetCurrencyIDByString(name) switch
    {
        CurrencyID.Emblems => "CoinsShopIcon3",
        CurrencyID.Premium => "HardShopIcon6",
        CurrencyID.Energy => "icon_Energy3",
        _ => name,
    };

    public static int GetCrystal() => Currencies.GetCurrencyAmount(CurrencyID.Premium);

    /// <summary>"2d05h" from a day on, else "01:02:05" or "02:05".</summary>
    public static string GetShowDownTime(TimeStamp timeStamp)
    {
        var left = Left(timeStamp);
        // Minutes are dropped from a day on: 2 days and 20 minutes give "2d".
        if (left.Days > 0) return left.Hours > 0 ? $"{left.Days}d{left.Hours:00}h" : $"{left.Days}d";
        return left.Hours > 0 ? $"{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}" : $"{left.Minutes:00}:{left.Seconds:00}";
    }

    /// <summary>"_hm" and "_hms" with colons, "dhm" and "dhms" with words.</summary>
    public static string GetShowDownTimeByFormat(TimeStamp timeStamp, string format)
    {
        var left = Left(timeStamp);
        string days = left.Days > 0 ? $"{left.Days}:" : "";
        // With 1 day, 2 hours, 3 minutes and 4 seconds left, "_hm" gives "1:02:03" and "_hms"
        // gives "1:02:03:04".
        return format switch
        {
            "_hm" => $"{days}{left.Hours:00}:{left.Minutes:00}",
            "_hms" => days + (left.Hours > 0 ? $"{left.Hours:00}:" : "") + $"{left.Minutes:00}:{left.Seconds:00}",
            "dhm" or "dhms" => GetShowBeforeTimeByFormat(left, format),
            _ => "",
        };
    }

    /// <summary>"hm", "hms", "dhm" or "dhms": each letter is a unit with its word. Days and the hours after them only when there are any.</summary>
    public static string GetShowBeforeTimeByFormat(TimeSpan span, string format)
    {
        // The code below looks only at the first and last letter, which is enough to tell these
        // four formats apart.
        if (format is not ("hm" or "hms" or "dhm" or "dhms")) return "";

        var text = new StringBuilder();
        bool withDays = format[0] == 'd';
        if (withDays && span.Days > 0) Add(span.Days, "day");
        // Without a unit for days they go into the hours, so 1 day and 2 hours show 26; the hours
        // then appear even at zero.
        if (!withDays) Add(span.Days * 24 + span.Hours, "hour");
        else if (span.Hours > 0) Add(span.Hours, "hour");
        Add(span.Minutes, "minute");
        if (format[^1] == 's') Add(span.Seconds, "second");
        return text.ToString();

        void Add(int count, string unit) => text.Append(count).Append(LanguageManager.GetText("common.abbreviation." + unit));
    }
}
