namespace Nimbrook.Engine;

/// <summary>One picture of the game: what happens in it, in this order.</summary>
static class Frame
{
    public static void Run(IBackend backend)
    {
        Input.Take(backend);
        UiInput.Deliver();
        Motion.Advance();
        UiLayout.Update();
        Renderer.Draw(backend);
        Voices.Feed(backend);
    }
}
