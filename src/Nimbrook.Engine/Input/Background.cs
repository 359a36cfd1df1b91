namespace Nimbrook.Engine;

/// <summary>Whether the player sees the game. Going: focus lost, then paused. Coming back: focus, then resumed.</summary>
static class Background
{
    static bool hasFocus = true;
    static bool isAway, hasWindowFocus = true, isCovered;

    /// <summary>Then the game stands still.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>The game stands still only because a page lies over it.</summary>
    public static bool IsOnlyCovered => isCovered && !isAway;

    public static void SetFocus(bool focused)
    {
        hasWindowFocus = focused;
        Tell();
    }

    public static void SetPaused(bool paused)
    {
        (isAway, hasWindowFocus) = (paused, !paused);
        Tell();
    }

    public static void SetCovered(bool covered)
    {
        isCovered = covered;
        Tell();
    }

    static void Tell()
    {
        bool paused = isAway || isCovered, focused = hasWindowFocus && !paused;
        if (hasFocus != focused)
        {
            hasFocus = focused;
            if (!focused) Input.LetGo();
            Everywhere.Tell(focused ? static component => component.TellFocus(true) : static component => component.TellFocus(false));
        }
        if (IsPaused == paused) return;

        IsPaused = paused;
        Everywhere.Tell(paused ? static component => component.TellPaused(true) : static component => component.TellPaused(false));
    }
}
