namespace Nimbrook.Engine;

/// <summary>Whether the player sees the program. Going: focus lost, then paused. Coming back: focus, then resumed.</summary>
static class Background
{
    static bool hasFocus = true;

    /// <summary>Then the game stands still.</summary>
    public static bool IsPaused { get; private set; }

    public static void SetFocus(bool focused)
    {
        if (hasFocus == focused) return;

        hasFocus = focused;
        if (!focused) Input.LetGo();
        Everywhere.Tell(focused ? static component => component.TellFocus(true) : static component => component.TellFocus(false));
    }

    public static void SetPaused(bool paused)
    {
        if (IsPaused == paused) return;

        SetFocus(!paused);
        IsPaused = paused;
        Everywhere.Tell(paused ? static component => component.TellPaused(true) : static component => component.TellPaused(false));
    }
}
