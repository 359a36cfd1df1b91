/*
 * Turns a number of seconds into a short text of hours, minutes and seconds, with the units in the
 * player's language. GetDisplayString splits the time, picks a form by the largest unit that is
 * not zero and by the sections asked for, and leaves each part to Section.
 */
namespace Nimbrook;

// Times as the player reads them: "1h 30m 15s".
public sealed partial class Timer
{
    public static float GetSeconds(float hours, float minutes, float seconds) => hours * 3600 + minutes * 60 + seconds;

    /// <summary>With fewer than three sections the last one is rounded up, so that nobody is promised too short a time.</summary>
    public static string GetDisplayString(float totalSeconds, bool addLeadingZeros, int numberOfSignificantSections = 3)
    {
        if (numberOfSignificantSections is < 1 or > 3)
            Log.Warn($"Timer.GetDisplayString() only handles 1-3 significant sections. You are asking for: {numberOfSignificantSections}");

        // The sign is dropped, so -90 reads like 90, and fractions of a second are cut off.
        int all = (int)Math.Abs(totalSeconds), hours = all / 3600, minutes = all % 3600 / 60, seconds = all % 60;
        string h = LanguageManager.GetText("Script/Time_Abbreviation_Hours");
        // 5400 seconds give 1 hour and 30 minutes: one section shows 2 hours, two show 1 hour and
        // 31 minutes. At 59 minutes two sections go up to the next full hour, as 60 minutes would
        // be shown otherwise.
        return (hours, minutes, numberOfSignificantSections) switch
        {
            ( > 0, _, 1) => $"{hours + 1}{h}",
            ( > 0, 59, 2) => $"{hours + 1}{h}",
            ( > 0, _, 2) => $"{hours}{h} {Minutes(minutes + 1)}",
            ( > 0, _, _) => $"{hours}{h} {Minutes(minutes)} {Seconds()}",
            (_, > 0, 1) => Minutes(minutes + 1),
            (_, > 0, _) => $"{Minutes(minutes)} {Seconds()}",
            _ => Seconds(),
        };

        string Minutes(int count) => Section(count, "Script/Time_Abbreviation_Minutes");
        string Seconds() => Section(seconds, "Script/Time_Abbreviation_Seconds");
        // A count of zero gives no text at all, not even the unit.
        string Section(int count, string unit) => count == 0 ? "" : count.ToString(addLeadingZeros ? "00" : "0") + LanguageManager.GetText(unit);
    }
}
