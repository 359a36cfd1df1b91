namespace Nimbrook;

public enum VictoryChestState { Empty, Locked, Unlocking, Ready }

/// <summary>A place in the room of chests, with the chest that is in it.</summary>
public sealed class VictoryChestVO
{
    public const string k_Empty = "Empty";

    public string m_chestPrefabName = k_Empty;
    public DateTime m_timeUnlockStarted = TimeC.Cn.Now;
    public bool m_hasStartedUnlocking;                  // stays until the place is empty

    /// <summary>Null for an empty place, and for a chest that this version of the game does not know: it waits for one that does.</summary>
    public MatchObjectDefinition? Definition => IsNotEmpty() && MatchObjectDefinition.TryGetValue(m_chestPrefabName, out var kind) ? kind : null;

    float Duration => Math.Max(0, Definition?.TimedUnlockSeconds ?? 0);     // seconds

    public bool IsNotEmpty() => m_chestPrefabName != k_Empty;
    public bool IsReady() => TimeToUnlockInSecondsAccurately() <= 0;

    public VictoryChestState GetState() =>
        !IsNotEmpty() ? VictoryChestState.Empty : !m_hasStartedUnlocking ? VictoryChestState.Locked : IsReady() ? VictoryChestState.Ready : VictoryChestState.Unlocking;

    public TimeSpan TimeToUnlockFromDefinition() => TimeSpan.FromSeconds(Duration);

    /// <summary>Never more than the whole time, also when the clock was set back.</summary>
    public float TimeToUnlockInSecondsAccurately()
    {
        var now = TimeC.Cn.Now;
        if (m_timeUnlockStarted > now) m_timeUnlockStarted = now;
        return MathF.Max(0, Duration - (float)(now - m_timeUnlockStarted).TotalSeconds);
    }

    public int TimeToUnlockInSeconds() => (int)TimeToUnlockInSecondsAccurately();

    /// <summary>The share of the time that is over.</summary>
    public float GetRemainingTimePercentage() => Duration > 0 ? 1 - TimeToUnlockInSecondsAccurately() / Duration : 1;

    /// <summary>The price falls with the time that is left.</summary>
    public int GetCurrentCostWhenUnlockStarted(int definitionCost) => Duration > 0 ? (int)MathF.Ceiling(TimeToUnlockInSecondsAccurately() / Duration * definitionCost) : 0;

    public void Fill(string prefabName) => (m_chestPrefabName, m_timeUnlockStarted, m_hasStartedUnlocking) = (prefabName, TimeC.Cn.Now, false);
    public void StartUnlocking() => (m_timeUnlockStarted, m_hasStartedUnlocking) = (TimeC.Cn.Now, true);
    public void SetEmpty() => Fill(k_Empty);

    public SaveData_VictoryChest ToSaveData() => new() { m_chestPrefabName = m_chestPrefabName, m_timeUnlockStarted = FileTime.Of(m_timeUnlockStarted), m_hasStartedUnlocking = m_hasStartedUnlocking };
}
