namespace Nimbrook.Engine;

/// <summary>One picture of the game: what happens in it, in this order.</summary>
static class Frame
{
    public static void Run(IBackend backend)
    {
        Time.NextFrame(backend.Now);
        Input.Take(backend);
        Background.SetCovered(ServicePage.IsOpen);
        if (Background.IsOnlyCovered) RunPage(backend);
        if (Background.IsPaused) return;

        UiInput.Deliver();
        App.DeliverSdkMessages();

        Callbacks.RunStarts();
        Time.RunSteps();
        Callbacks.RunFrames();
        GameThread.RunPosted();
        Waiting.GoOn();
        Motion.Advance();
        Callbacks.RunLateFrames();
        Destruction.Run();

        Time.BeginPicture();
        UiLayout.Update();
        Renderer.Draw(backend);
        Callbacks.RunSeen();
        Voices.Feed(backend);
        Waiting.GoOnAfterDrawing();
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
