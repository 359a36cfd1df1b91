using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>How the services behave, for tests and for <c>--local NAME=VALUE</c>.</summary>
public sealed class LocalOptions
{
    /// <summary>Seconds until a cloud function answers.</summary>
    public float Delay { get; set; }

    /// <summary>In which order the pieces of each answer arrive, counted from 0; one piece when empty.</summary>
    public int[] Pieces { get; set; } = [];

    /// <summary>The day on which the player was born, for the rules about minors. Without one he is asked, once.</summary>
    public DateTime? Born { get; set; } = new(1997, 6, 7);

    /// <summary>The edition's application id; that of the publisher's own edition when there is none.</summary>
    public int? Channel { get; set; }

    /// <summary>The game was opened from the platform's side bar.</summary>
    internal bool IsFromSideBar { get; set; }

    internal Complaint? Complaint { get; private set; }

    /// <summary>Pixels at the left edge of the screen that a notch covers.</summary>
    internal int Notch { get; private set; }

    readonly Dictionary<string, Queue<string>> behaviours = [];

    /// <summary>
    /// Sets an option by name: delay, pieces, born (2012-05-01, or ask), or how something behaves. "shop" takes evenings with ask, and otherwise
    /// none: free, buy, cancel, fail, nothing, late and twice; "clips" take play, watched, closed and none, "login" ok and fail; "notices" ask,
    /// accept and decline, "recording" works, no-start and no-stop, "sidebar" yes and no; "ban" keeps the player away from the neighbours,
    /// "Gifts:90" for 90 minutes (Name, Gifts or Other; 0 only warns him); "notch" covers so many pixels at the left edge; "album" is the file
    /// that the player chooses, or ask; cloud functions, by their name, late, none, cut, fail, twice, ok, a code or a whole answer. Several with
    /// "|" between are used up call by call, and the last one stays.
    /// </summary>
    public bool TrySet(string name, string value)
    {
        switch (name)
        {
            case "delay":
                if (!float.TryParse(value, CultureInfo.InvariantCulture, out float seconds)) return false;
                Delay = seconds;
                return true;
            case "pieces":
                var order = value.Split(',').Select(piece => int.TryParse(piece, out int index) ? index : -1).ToArray();
                if (!order.Order().SequenceEqual(Enumerable.Range(0, order.Length))) return false;
                Pieces = order;
                return true;
            case "born" when value == "ask":
                Born = null;
                return true;
            case "born":
                if (!DateTime.TryParseExact(value, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var born)) return false;
                Born = born;
                return true;
            case "sidebar":
                IsFromSideBar = value == "yes";
                return value is "yes" or "no";
            case "notch":
                Notch = int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out int pixels) ? pixels : -1;
                return Notch >= 0;
            case "ban":
                if (value.Split(':') is not [var reason, var time] || !Complaint.Reasons.Contains(reason) || !int.TryParse(time, NumberStyles.None, CultureInfo.InvariantCulture, out int minutes)) return false;
                Complaint = new(reason, minutes);
                return true;
            case "notices" when !value.Split('|').All(static answer => answer is "ask" or "accept" or "decline"):
            case "recording" when !value.Split('|').All(static answer => answer is "works" or "no-start" or "no-stop"):
            case "shop" when !value.Split('|').All(static answer => answer is "free" or "ask" or "buy" or "cancel" or "fail" or "nothing" or "late" or "twice"):
            case "clips" when !value.Split('|').All(static answer => answer is "play" or "watched" or "closed" or "none"):
            case "":
                return false;
            default:
                behaviours[name] = new(value.Split('|'));
                return true;
        }
    }

    /// <summary>What the next call of a function does.</summary>
    internal string NextBehaviour(string function, string usually = "ok")
    {
        if (!behaviours.TryGetValue(function, out var left)) return usually;
        return left.Count > 1 ? left.Dequeue() : left.Peek();
    }

    /// <summary>For whoever tries something.</summary>
    internal bool IsShopFree => App.IsForDevelopers || behaviours.TryGetValue("shop", out var left) && left.Peek() != "ask";

    internal bool HasClips => !behaviours.TryGetValue("clips", out var left) || left.Peek() != "none";
}
