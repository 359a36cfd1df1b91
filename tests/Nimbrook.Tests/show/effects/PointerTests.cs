using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PointerTests
{
    /// <summary>Writes down what it hears; holds and hovers only once in a row.</summary>
    sealed class Listener : Component, IGameObjectInputListener
    {
        public static string Heard = "";

        void Hear(string what)
        {
            what = $"{Node.Name}:{what}";
            if (!Heard.EndsWith(what)) Heard += " " + what;
        }

        public void On_GameObject_Tapped() => Hear("tap");
        public void On_GameObject_DoubleTapped() => Hear("double");
        public void On_GameObject_Held() => Hear("hold");
        public void On_GameObject_Released() => Hear("up");
        public void On_GameObject_Hovered() => Hear("hover");
    }

    /// <summary>A lies in the middle of the screen, B to the right of it. Letters go to them, numbers are frames.</summary>
    [Theory]
    [InlineData("down:A 3 up:A", "A:hold A:up A:tap")]
    [InlineData("down:A 45 up:A", "A:hold A:up")]
    [InlineData("down:A up:A 20 down:A up:A", "A:up A:tap A:up A:double")]
    [InlineData("down:A up:A 45 down:A up:A", "A:up A:tap A:up A:tap")]
    [InlineData("down:A 3 move:B 3 up:B", "A:hold B:hover")]
    [InlineData("down:A 3 lose 3", "A:hold A:up")]
    [InlineData("cover down:A 3 up:A", "")]
    public void Outlines_hear_what_the_pointer_does(string play, string heard) => Fresh.Start(play, heard, static (play, heard) =>
    {
        var view = new PlayedView();
        foreach (var (name, x) in new[] { ("A", 0f), ("B", 3f) })
        {
            var node = new Node(name) { Position = new(x, 0, 0) };
            node.Add<BoxOutline>().Size = new(1, 1);
            node.Add<Listener>();
        }
        view.Hover(10, 10);
        foreach (string step in play.Split(' '))
        {
            float x = step.EndsWith('B') ? 960 + 3 * 108 : 960;
            if (int.TryParse(step, out int frames)) view.Frames(frames);
            else if (step.StartsWith("down")) view.Press(x, 540);
            else if (step.StartsWith("move")) view.Move(x, 540);
            else if (step.StartsWith("up")) view.Release(x, 540);
            else if (step == "lose") view.LoseFocus();
            else Cover();
        }
        Assert.Equal(heard, Listener.Heard.Trim());
    });

    [Fact]
    public void A_finger_whose_widget_has_gone_moves_nothing_behind_it() => Fresh.Start(static () =>
    {
        var view = new PlayedView();
        var mask = Cover();
        view.Frames();
        view.Press(960, 540);
        mask.Destroy();
        for (int x = 1000; x < 1400; x += 100) view.Move(x, 540);
        Assert.Equal(default, view.Camera.Position2D);
    });

    static Node Cover()
    {
        var screen = new Node("Screen") { Position = new(5000, 0, 0) };
        screen.Add<UiRoot>();
        new Node("Camera", screen).Add<Camera>().TakesTouches = true;
        var mask = new Node("Mask", screen);
        mask.Add<Widget>().Size = new(1920, 1080);
        mask.Add<Touchable>();
        return mask;
    }
}
