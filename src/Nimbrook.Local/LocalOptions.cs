using System.Globalization;

namespace Nimbrook.Local;

/// <summary>How the services behave, for tests and for <c>--local NAME=VALUE</c>.</summary>
public sealed class LocalOptions
{
    /// <summary>Seconds until a cloud function answers.</summary>
    public float Delay { get; set; }

    /// <summary>In which order the pieces of each answer arrive, counted from 0; one piece when empty.</summary>
    public int[] Pieces { get; set; } = [];

    public bool AcceptsPayments { get; set; }
    public bool AcceptsAds { get; set; }

    readonly Dictionary<string, Queue<string>> behaviours = [];

    /// <summary>
    /// Sets an option by name: delay, pieces, pay, ads, or the name of a cloud function or of "login". These take late, none, cut,
    /// fail, ok, a code or a whole answer; several with "|" between are used up call by call, and the last one stays.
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
            case "pay" or "ads" when value is "yes" or "no":
                if (name == "pay") AcceptsPayments = value == "yes";
                else AcceptsAds = value == "yes";
                return true;
            case "pay" or "ads" or "":
                return false;
            default:
                behaviours[name] = new(value.Split('|'));
                return true;
        }
    }

    /// <summary>What the next call of a function does; "ok" when nothing else was asked for.</summary>
    internal string NextBehaviour(string function)
    {
        if (!behaviours.TryGetValue(function, out var left)) return "ok";
        return left.Count > 1 ? left.Dequeue() : left.Peek();
    }
}
