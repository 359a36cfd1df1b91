using System.Diagnostics.CodeAnalysis;

namespace Nimbrook;

/// <summary>A group of players, by what they paid and how far they got, and the variant of a configuration that is theirs. A limit below 0 is none.</summary>
public sealed class ConfigTypeData
{
    public string targetCfg = "";
    public RangeF? totalPayment, numPurchases, highestPurchase, avgPrice, elfPower, registerDays;
    public RangeFByDay? beforeDayPayment, beforeDayNum, beforeDayHighestPurchase;

    internal bool HasCondition => new[] { totalPayment, numPurchases, highestPurchase, avgPrice, elfPower, registerDays, beforeDayPayment, beforeDayNum, beforeDayHighestPurchase }.Any(Limits);

    internal static bool Limits([NotNullWhen(true)] RangeF? range) => range is { Min: >= 0 } or { Max: >= 0 };

    /// <summary>Counts only the last days before today.</summary>
    public sealed class RangeFByDay(float min, float max, int day) : RangeF(min, max)
    {
        public int day = day;

        public RangeFByDay() : this(0, 0, 0) { }
    }

    /// <summary>Adds a condition: "kind,min,max" or "kind,min,max,days".</summary>
    public void InitUsingType2(string condition)
    {
        string[] parts = condition.Split(',');
        if (parts.Length < 3) return;

        float min = parts[1].Float(), max = parts[2].Float();
        int day = parts.Length > 3 ? parts[3].Int32() : -1;
        switch (parts[0].Int32())
        {
            case 1: totalPayment = new(min, max); break;
            case 2: numPurchases = new(min, max); break;
            case 3: beforeDayPayment = new(min, max, day); break;
            case 4: beforeDayNum = new(min, max, day); break;
            case 5: highestPurchase = new(min, max); break;
            case 6: beforeDayHighestPurchase = new(min, max, day); break;
            case 7: avgPrice = new(min, max); break;
            case 8: elfPower = new(min, max); break;
            case 9: registerDays = new(min, max); break;
        }
    }
}
