namespace Nimbrook;

// What is seen of the work on a thing: the clock above it, and the craftsman.
public partial class DrawnObject
{
    public Component_ClockTimer? m_clockTimer;
    public bool isWatchADFinish;                        // the clock runs down through the time that a film took off

    public Task<Component_ClockTimer?> CreateClockTimer(bool showHourglass) => CreateClockTimer(showHourglass, Vector2.Zero, 1);
    public Task<Component_ClockTimer?> CreateClockTimer(bool showHourglass, Vector2 offsetPos, float scaleMultiple) => Task.FromResult(NotBuilt.Yet<Component_ClockTimer?>("the clock of a job", null));
    public void DeleteClockTimer() => NotBuilt.Yet("the clock of a job");

    public static bool IsInFreeTime(TimeStamp? stamp) => stamp is { SecondsLeft: <= FREE_BUILD_TIME };

    /// <param name="time">Seconds.</param>
    public Task<bool> CreateWorkerDoing(float time) => Task.FromResult(NotBuilt.Yet("a craftsman at work", true));
    public void DeleteWorkerDoing() => NotBuilt.Yet("a craftsman at work");

    /// <summary>Moves the end of the work a quarter of an hour nearer, and lets the clock run there.</summary>
    public void StartWatchADFinishRewardClockTween(TimeStamp? dataTimeStamp) => NotBuilt.Yet("a film that shortens work");
    public void CalculateSecondsLeft_WatchADFinishClockTween(ref int secondsLeft) => NotBuilt.Yet("a film that shortens work");

    /// <summary>A craftsman who was found joins the others.</summary>
    public void WorkerFlyToUI() => NotBuilt.Yet("craftsmen join");
}
