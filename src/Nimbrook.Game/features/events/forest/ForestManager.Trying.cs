namespace Nimbrook;

// For developers.
public sealed partial class ForestManager
{
    const int DaysOfVisit = 3;

    /// <summary>As if this wood had just come.</summary>
    internal void Bring(ForestType wood)
    {
        long now = LocalDB.GetServerSecTimeNow();
        RequestState = EventRequestState.Success;
        CurForestEvent = new() { type = wood, noticeSecTime = now, startSecTime = now, endSecTime = now + DaysOfVisit * 86400 };
        CheckLastRewards();
    }

    /// <summary>It sits in the next chest, but not on a safe level.</summary>
    internal void CallHushling() => isCalled = true;

    internal void Jump(int steps)
    {
        for (; HasRun && steps > 0 && !IsFinalLevel; steps--)
        {
            if (SafeLevelCount == Met) Revive(false);
            if (CompleteCurLevel(SafeLevelCount == Revived) == FirstOfTwo) LeaveSafeLevel();
            else if (SafeLevelCount == Met) steps++;
        }
        if (HasRun) GotoNextLevel();
    }

    internal void ForgetDay()
    {
        PlayTimesToday = VideoReviveTimesToday = 0;
        SaveCounts();
    }
}
