namespace Nimbrook;

// Countdowns in the forms that panels want.
public static partial class UIHelper
{
    static TimeSpan Left(TimeStamp timeStamp) => TimeSpan.FromSeconds(Math.Max(0, timeStamp.SecondsLeft));
}
