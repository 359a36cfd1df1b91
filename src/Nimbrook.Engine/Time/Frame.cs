namespace Nimbrook.Engine;

/// <summary>One step of the game: what happens in it, in this order.</summary>
static class Frame
{
    // While the player can only wait.
    const double ShortestPause = 0.1, LongestPause = 0.5;
    const double WorkForPicture = 6;                    // for each second of drawing
    const double LongestWait = 2;                       // for a picture with all that the player has waited for

    static double pictureBegan, nextPicture = double.NegativeInfinity;
    static bool wasPicture;

    internal static double HurriesUntil { get; set; } = double.NegativeInfinity;

    /// <summary>False when there is no new picture to show.</summary>
    public static bool Run(IBackend backend)
    {
        if (wasPicture) nextPicture = backend.Now + Math.Clamp((backend.Now - pictureBegan) * WorkForPicture, ShortestPause, LongestPause);
        Time.NextFrame(backend.Now);
        Input.Take(backend);
        Background.SetCovered(ServicePage.IsOpen);
        if (Background.IsOnlyCovered) RunPage(backend);
        if (Background.IsPaused) return true;

        UiInput.Deliver();
        Arrivals.Deliver();

        Callbacks.RunStarts();
        Time.RunSteps();
        Callbacks.RunFrames();
        GameThread.RunPosted();
        Waiting.GoOn();
        Motion.Advance();
        Callbacks.RunLateFrames();
        Destruction.Run();

        wasPicture = backend.HasAudience ? backend.Now >= HurriesUntil || backend.Now >= nextPicture : Shots.Any || Time.Frame % backend.FramesForPicture == 0;
        Time.BeginPicture();
        UiLayout.Update();
        if (wasPicture)
        {
            double begins = backend.Now;
            bool isFirst = HurriesUntil > pictureBegan && begins - HurriesUntil is >= 0 and < LongestWait;       // after the hurry
            wasPicture = Renderer.Draw(backend, whole: isFirst);
            if (wasPicture) pictureBegan = begins;
        }
        Callbacks.RunSeen();
        Voices.Feed(backend);
        Waiting.GoOnAfterDrawing();
        return wasPicture;
    }

    /// <summary>The game behind it is seen, but nothing in it moves.</summary>
    static void RunPage(IBackend backend)
    {
        UiInput.Deliver();
        ServicePage.Advance();
        Time.BeginPicture();
        UiLayout.Update();
        Renderer.Draw(backend);
    }
}
