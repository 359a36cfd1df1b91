/*
 * Tells the seconds until an appointment, straight from SecondsLeft.
 */
namespace Nimbrook;

public partial class TimeStamp
{
    public long Appointment_SecondsUntil() => SecondsLeft;
}
