namespace Nimbrook;

/// <summary>It grows dark in the camp when it does before the player's own window. His first day there has no evening.</summary>
static class CampEvening
{
    // Hours of the player's clock. Whoever comes after work still sees the sun.
    const double Begins = 18, IsFull = 20.5, Ends = 5, IsDay = 6.5;

    /// <summary>0 by day to 1 at night.</summary>
    public static float Now => LocalDB.GetLoginDayCount() > 1 ? At(Time.Utc.ToLocalTime().TimeOfDay.TotalHours) : 0;

    internal static float At(double hour) => (float)Math.Clamp(hour < 12 ? (IsDay - hour) / (IsDay - Ends) : (hour - Begins) / (IsFull - Begins), 0, 1);
}
