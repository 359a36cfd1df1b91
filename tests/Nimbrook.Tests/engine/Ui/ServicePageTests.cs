/*
 * Opens a service page over a running game and checks what a component hears meanwhile. Listener
 * notes its callbacks in a list shared with the page's button, so the order of both can be
 * compared.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ServicePageTests
{
    [Fact]
    public void The_game_stands_still_until_its_page_is_closed() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        App.Backend = backend;
        var told = new List<string>();
        new Node().Add<Listener>().Told = told;
        Frame.Run(backend);
        var page = new ServicePage(new(600, 400));
        // A second page is refused while one is open.
        Assert.Throws<InvalidOperationException>(static () => new ServicePage(new(600, 400)));
        page.Button("Close", default, new(200, 80), Color.White, () =>
        {
            told.Add("tapped");
            page.Close();
        });
        Frame.Run(backend);
        // One event per frame. The pause and focus events reach the page's time, so the game hears
        // none of them; the touch in the middle presses the button, which closes the page.
        foreach (var kind in new[] { InputKind.Paused, InputKind.Resumed, InputKind.FocusLost, InputKind.FocusGained, InputKind.TouchDown, InputKind.TouchUp })
        {
            backend.Events.Enqueue(new(kind, 0, new Vector2(960, 540), default, null));
            Frame.Run(backend);
        }
        Frame.Run(backend);
        // No "frame" stands between opening and closing, and focus and pause are each told once
        // per direction.
        Assert.Equal(["frame", "focus False", "paused True", "tapped", "focus True", "paused False", "frame"], told);
        Assert.False(ServicePage.IsOpen);
    });

    sealed class Listener : Component
    {
        public List<string> Told = [];

        protected override void OnFrame() => Told.Add("frame");
        protected override void OnFocus(bool focused) => Told.Add($"focus {focused}");
        protected override void OnPaused(bool paused) => Told.Add($"paused {paused}");
    }
}
