namespace Nimbrook.Local;

/// <summary>Chance that says the same whenever it is asked the same.</summary>
static class Lot
{
    /// <summary>From 0 up to 1.</summary>
    public static double Draw(string what, string who, int day = 0)
    {
        uint hash = 2166136261;
        foreach (char sign in $"{what} {who} {day}") hash = (hash ^ sign) * 16777619;
        hash = (hash ^ hash >> 16) * 0x7FEB352D;
        hash = (hash ^ hash >> 15) * 0x846CA68B;
        return (hash ^ hash >> 16) / (uint.MaxValue + 1.0);
    }
}
