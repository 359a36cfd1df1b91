namespace Nimbrook;

/// <summary>Prices and amounts for the panels of the island.</summary>
public static partial class UIUtils
{
    const int SecondsForFree = Workplace.FREE_BUILD_TIME, Minute = 60, ThreeMinutes = 180;

    /// <summary>Gems for ending it now; nothing in its last half minute.</summary>
    public static int GetSkipTimeCrystal(TimeStamp? stamp) => stamp is { Going: true } ? GetSkipTimeCrystal((int)Math.Min(int.MaxValue, stamp.SecondsLeft), freeLeft: true) : 0;

    /// <param name="freeLeft">The last half minute costs nothing.</param>
    public static int GetSkipTimeCrystal(int secondsLeft, bool freeLeft) => secondsLeft > SecondsForFree ? secondsLeft / Minute - secondsLeft / ThreeMinutes + 1 : freeLeft ? 0 : 1;
}
