namespace Nimbrook;

public partial class TimerService
{
    /// <summary>The backend has not told its time yet.</summary>
    public bool isDirty => !TimeC.IsOnlineBefore;
}
