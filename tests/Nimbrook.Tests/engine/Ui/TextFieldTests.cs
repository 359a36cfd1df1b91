using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TextFieldTests
{
    [Fact]
    public void Listens_from_a_tap_until_enter() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var plate = screen.Add<Image>("name", null, 0, 0, 300, 60);
        var label = screen.Add<Label>("text", plate.Node, 0, 0, 280, 50);
        var field = plate.Node.Add<TextField>();
        (field.Hint, field.MaxLength) = ("Your name", 5);
        var log = new List<string>();
        field.Changed = log.Add;
        field.Entered = text => log.Add(text + "!");

        screen.Type("no");
        Assert.Equal("Your name", label.Text);

        screen.Touch(Vector2.Zero);
        screen.Type("Wi");
        screen.Type("ćk👒er");                               // a hat is one sign, though it takes two characters
        screen.Press(Key.Backspace);
        Assert.Equal("Wićk", label.Text);

        screen.Press(Key.Enter);
        screen.Type("no");
        Assert.Equal(["Wi", "Wićk👒", "Wićk", "Wićk!"], log);
    });
}
