/*
 * Types into a TextField through the queued input of a TestScreen and compares text, caret,
 * selection, callbacks and scrolling. Form builds the field and turns short scripts into key
 * events, and its Seen writes the state as one string, with | for the caret and brackets around a
 * selection. A field takes keys only while it has the focus, so a test touches it before it types.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TextFieldTests
{
    /// <summary>What is typed into "Mossy Wick", words in quotes and keys by name, and what stands there with the caret and what is selected.</summary>
    [Theory]
    [InlineData("'!'", "Mossy Wick!|")]
    [InlineData("Backspace Backspace Backspace*3", "Mossy|")]                   // held, it repeats
    [InlineData("Left Left Delete 'x' Home '>'", ">|Mossy Wixk")]
    [InlineData("Shift+Left Shift+Left 'g'", "Mossy Wig|")]                     // takes the place of the selection
    [InlineData("Control+Left Shift+Home", "[Mossy ]Wick")]
    [InlineData("Control+Backspace Shift+Home Left", "|Mossy ")]                // out of the selection, to its side
    [InlineData("Control+A Control+X End Control+V Control+V", "Mossy WickMossy Wick|")]
    [InlineData("Shift+Control+Left Control+C Home Control+V", "Wick|Mossy Wick")]
    [InlineData("Control+A 'a👩‍🌾é' Left Backspace", "a|é")]                     // a sign of several characters goes as one
    [InlineData("'1234567890123456'", "Mossy Wick1234567890|")]                 // there is room for twenty
    [InlineData("Escape 'x'", "Mossy Wick")]
    public void Writes_as_in_any_window(string keys, string expected) => Fresh.Start(keys, expected, static (keys, expected) =>
    {
        var form = new Form { Field = { MaxLength = 20, Text = "Mossy Wick" } };
        // The label is 280 wide around 0, so 139 is just inside its right edge. The text ends left
        // of that, which puts the caret behind the last letter.
        form.Screen.Touch(new Vector2(139, 0));
        // Steps are parted at spaces, so a quoted word in these cases can hold none.
        foreach (string key in keys.Split(' ')) form.Press(key);

        Assert.Equal(expected, form.Seen);
    });

    [Fact]
    public void Says_what_was_written_and_when_it_was_left() => Fresh.Start(static () =>
    {
        var form = new Form { Field = { Hint = "Your name" } };
        var log = new List<string>();
        (form.Field.Changed, form.Field.Entered, form.Field.FocusLost) = (log.Add, text => log.Add(text + "!"), text => log.Add(text + " left"));
        // Nothing has the focus yet: the word must be lost, and the hint stays.
        form.Press("'no'");
        Assert.Equal("Your name", form.Label.Text);

        form.Screen.Touch(Vector2.Zero);
        form.Press("'Wi'");
        // Enter also takes the focus away, and FocusLost is called before Entered: "Wi left" comes
        // before "Wi!".
        form.Press("Enter");
        form.Screen.Touch(Vector2.Zero);
        form.Press("'ck'");
        // 300 is far above the plate, which is 60 high, so this touch leaves the field without
        // Enter, and the word after it changes nothing.
        form.Screen.Touch(new Vector2(0, 300));
        form.Press("'no'");
        Assert.Equal(["Wi", "Wi left", "Wi!", "Wick", "Wick left"], log);
    });

    [Fact]
    public void Emptied_while_it_was_hidden_it_still_writes_in_full_colour() => Fresh.Start(static () =>
    {
        var form = new Form();
        form.Field.Node.IsOn = false;
        // The text is emptied while the node is off. Once the field is on again and written into,
        // the label must be fully opaque, with nothing left of how an empty field looks.
        form.Field.Text = "";
        form.Field.Node.IsOn = true;
        form.Screen.Frames();
        form.Screen.Touch(Vector2.Zero);
        form.Press("'Wick'");
        Assert.Equal(("Wick", 1f), (form.Label.Text, form.Label.Color.A));
    });

    [Fact]
    public void Escape_is_for_the_field_and_the_next_one_for_the_game() => Fresh.Start(static () =>
    {
        var form = new Form();
        form.Screen.Touch(Vector2.Zero);
        form.Screen.Hold(Key.Escape);
        // A second key down without a key up between them is how a held key repeats. The field has
        // already lost the focus, but this press still belongs to it, and so does its release.
        form.Screen.Hold(Key.Escape);                       // repeats after the field was left
        Assert.Equal((false, false), (form.Field.HasFocus, Input.WentDown(Key.Escape)));
        form.Screen.LetGo(Key.Escape);
        Assert.False(Input.WentUp(Key.Escape));

        // A new press after the release is the first that the game sees.
        form.Screen.Hold(Key.Escape);
        Assert.True(Input.WentDown(Key.Escape));
        form.Screen.LetGo(Key.Escape);
        Assert.True(Input.WentUp(Key.Escape));
    });

    /// <summary>The line moves with the caret, is cut at the edges, and a finger finds the letters where they are seen.</summary>
    [Fact]
    public void Long_text_scrolls() => Fresh.Start(static () =>
    {
        var form = new Form();
        form.Screen.Touch(Vector2.Zero);
        form.Press("'The brook that hums behind the seventh hill of the valley'");
        var (caret, label) = (form.Label.Node.Child("Caret")!, form.Label);
        // The caret stands at the right end of the label, whose edges are at -140 and 140, with a
        // unit to spare.
        Assert.InRange(caret.Position.X, 130, 141);
        Assert.InRange(label.Bounds.Min.X, -141, -100);
        Assert.InRange(label.Bounds.Max.X, 100, 141);

        // The drag starts at the left edge, where the beginning of the text is scrolled out of
        // sight. The selection must therefore start at the letter seen there, between 20 and 50 of
        // 57, and not at 0.
        form.Screen.Touch(new(-139, 0), new(139, 0), new(139, 0));
        Assert.InRange(form.Seen.IndexOf('[', StringComparison.Ordinal), 20, 50);
        Assert.EndsWith("valley]", form.Seen);
        form.Press("Home");
        Assert.InRange(caret.Position.X, -141, -139);
        form.Press("Control+A");
        form.Press("'Wick'");
        // The short word fits, so the line has to move all the way back.
        Assert.Equal(0, label.Scrolled);
    });

    sealed class Form
    {
        public TestScreen Screen { get; } = new();
        public Label Label { get; }
        public TextField Field { get; }

        public Form()
        {
            // The label lies inside the plate with 10 to spare at each side, and the field sits on
            // the plate's own node.
            var plate = Screen.Add<Image>("name", null, 0, 0, 300, 60);
            Label = Screen.Add<Label>("text", plate.Node, 0, 0, 280, 50);
            Label.Align = Align.Left;
            Field = plate.Node.Add<TextField>();
            Screen.Frames();
        }

        /// <summary>A word in quotes, or a key with others that are held meanwhile.</summary>
        public void Press(string what)
        {
            if (what[0] == '\'')
            {
                Screen.Type(what.Trim('\''));
                return;
            }
            // "Backspace*3" gives the key Backspace and the count 3. The first press is made with
            // the other keys, the loop adds two repeats of the last key, and one release ends it.
            // Without a star the loop does not run.
            string[] keys = what.Split('*')[0].Split('+'), times = what.Split('*');
            // Held in the order written, so in "Shift+Left" Shift is already down when Left comes.
            foreach (string key in keys) Screen.Hold(Enum.Parse<Key>(key));
            for (int i = 1; times.Length > 1 && i < int.Parse(times[1]); i++) Screen.Hold(Enum.Parse<Key>(keys[^1]));
            foreach (string key in keys) Screen.LetGo(Enum.Parse<Key>(key));
        }

        public string Seen
        {
            get
            {
                if (!Field.HasFocus) return Label.Text;
                var (from, to) = Field.Selection;
                // The closing bracket goes in first, since the opening one would shift its place:
                // 0 to 6 in "Mossy Wick" gives "[Mossy ]Wick". This needs from to be no greater
                // than to.
                return from == to ? Label.Text.Insert(from, "|") : Label.Text.Insert(to, "]").Insert(from, "[");
            }
        }
    }
}
