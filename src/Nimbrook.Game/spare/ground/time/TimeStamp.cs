/*
 * Answers questions about a stamp from SecondsLeft, which is negative once the stamp has passed.
 */
namespace Nimbrook;

public partial class TimeStamp
{
    /// <summary>
    /// A stamp still to come never counts as having happened.
    /// </summary>
    public bool HappenedWithin_Hours(float numHours) => SecondsLeft <= 0 && -SecondsLeft <= numHours * SecondsPerHour;
    public bool HappenedWithin_Days(float numDays) => HappenedWithin_Hours(numDays * 24);

    public string GetDisplayStringOfCountdown(bool addLeadingZeros, int numberOfSignificantSections) =>
        Timer.GetDisplayString(SecondsLeft, addLeadingZeros, numberOfSignificantSections);

    public long Appointment_SecondsUntil() => SecondsLeft;
}
