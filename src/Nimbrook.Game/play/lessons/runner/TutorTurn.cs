namespace Brevin;

/// <summary>The time in which one step runs.</summary>
public sealed class TutorTurn
{
    const float SecondsForPanel = 1;

    public bool IsOver { get; internal set; }

    /// <summary>To the next step. Only the first call counts.</summary>
    public void GoOn()
    {
        if (!IsOver) UI_TutorManager.Instance.GoNextTutor();
    }

    /// <summary>At once when there is nothing to wait for.</summary>
    public void GoOnAfter(float seconds)
    {
        if (seconds > 0) After(seconds, GoOn).Forget();
        else GoOn();
    }

    /// <summary>In game time, unless the turn is over by then.</summary>
    public async Task After(float seconds, Action action)
    {
        await Wait.Seconds(seconds);
        if (!IsOver) action();
    }

    /// <summary>
    /// Opens a panel when that is possible, and waits until it is gone. A panel that takes the tutorial further by itself has a moment to do
    /// so; one that is refused or closed otherwise holds up nobody.
    /// </summary>
    public async Task Open(string panel, Action open)
    {
        await Wait.Until(() => IsOver || UIManager.CanOpenNewPanel());
        if (IsOver) return;

        open();
        await Wait.Until(() => IsOver || !UIManager.Instance.HasUIShowingOrExist(panel));
        await Wait.Seconds(SecondsForPanel);
    }

    /// <summary>When the work fails the tutorial goes on without it.</summary>
    public async void Run(Func<Task> work)
    {
        try { await work(); }
        catch (Exception error)
        {
            Log.Error(error, "in a step of a tutorial:");
            GoOn();
        }
    }
}
