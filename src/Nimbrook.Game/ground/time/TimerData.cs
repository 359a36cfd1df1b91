namespace Nimbrook;

public enum EnumTimerStatus { STOPPED, STARTED, PAUSED, EXPIRED }

/// <summary>A countdown that goes on while the game is closed. It is stored with these members, in this order.</summary>
public sealed partial class TimerData
{
    public string ID { get; set; } = "";
    public DateTime ActivationTime { get; set; }
    public double RemainingTime { get; set; }       // seconds, when it was last looked at
    public double Duration { get; set; }
    public EnumTimerStatus Status { get; set; }
    public bool RemoteSyncFlag { get; set; }        // somebody else keeps RemainingTime

    public TimerData() { }
    public TimerData(string i_id, DateTime i_activationTime, double i_duration, bool i_remoteSyncFlag = false) =>
        (ID, ActivationTime, Duration, RemoteSyncFlag) = (i_id, i_activationTime, i_duration, i_remoteSyncFlag);

    public TimeSpan TimeSinceUnlockStarted() => TimeC.Cn.Now - ActivationTime;
    public bool NeedKill() => TimeSinceUnlockStarted().TotalSeconds > Duration;
}

/// <summary>Somebody who is told of a timer each second: its id, its length, the seconds left, and its state.</summary>
public sealed record TimerListener(string TimerID, Action<string, double, double, EnumTimerStatus> Callback);
