/*
 * Checks the way of input from events, native messages and input files to what the game sees. The
 * tests of events queue them in a NullBackend and call Frame.Run, since only a frame takes them
 * up; those of input files parse text into steps and compare these or the message of the mistake.
 * Small helper classes at the end stand in for a listening component, a native SDK and a reader on
 * which nobody types.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class InputTests
{
    static readonly char[] digits = [.. "0123456789"];

    /// <summary>What happens between frames, and which touches the next frames show. Numbers are places; a frame that lasts long holds a whole gesture.</summary>
    [Theory]
    [InlineData("TouchDown1 TouchUp1", "Began1, Ended1, ")]
    [InlineData("TouchDown1 TouchUp1 TouchDown2", "Began1, Ended1, Began2, Still2")]
    [InlineData("TouchDown1 TouchMove2 TouchMove4 | TouchMove5 TouchMove7 | | TouchUp7", "Began1, Moved7, Still7, Ended7, ")]
    [InlineData("TouchDown1 TouchMove5 TouchUp9", "Began1, Moved9, Ended9, ")]
    [InlineData("TouchDown1 | | TouchMove5 TouchUp5 TouchDown2", "Began1, Still1, Moved5, Ended5, Began2, Still2")]
    [InlineData("TouchDown1 | FocusLost TouchUp1", "Began1, Cancelled1, ")]
    [InlineData("TouchDown1 | TouchMove4 TouchLost | TouchUp4", "Began1, Cancelled4, , ")]
    [InlineData("TouchDown1 TouchUp1 TouchDown2 FocusLost", "Cancelled1, , ")]
    [InlineData("TouchDown1 | FocusLost Paused TouchUp1 | | Resumed", "Began1, Cancelled1, Cancelled1, Cancelled1, ")]     // seen when the game goes on
    [InlineData("TouchDown1 | Resized TouchMove3 | TouchUp3", "Began1, Cancelled1, , ")]
    [InlineData("TouchMove1 TouchUp1", "")]
    public void Touches_are_seen_as_they_happened(string events, string expected) => Fresh.Start(events, expected, static (events, expected) =>
    {
        string[] frames = events.Split('|'), phases = expected.Split(", ");
        var backend = new NullBackend();
        // Counts the expected frames, which may be more than those with events, so that what is
        // still waiting gets its turn.
        for (int frame = 0; frame < phases.Length; frame++)
        {
            // TouchMove5 becomes the kind TouchMove at (5, 0), and Resized, without a digit, gets
            // the default place. Only the last digit is read, so places go from 0 to 9.
            if (frame < frames.Length)
                foreach (string happened in frames[frame].Split(' ', StringSplitOptions.RemoveEmptyEntries))
                    backend.Events.Enqueue(new(Enum.Parse<InputKind>(happened.TrimEnd(digits)), 0, char.IsDigit(happened[^1]) ? new(happened[^1] - '0', 0) : default, default, null));
            Frame.Run(backend);
            Assert.Equal(phases[frame], string.Join(" ", Input.Touches.ToArray().Select(static touch => $"{touch.Phase}{touch.Position.X}")));
        }
    });

    [Fact]
    public void Going_and_coming_back_have_their_order_and_the_game_stands_still_meanwhile() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var told = new List<string>();
        new Node().Add<Listener>().Told = told;
        Frame.Run(backend);
        // Paused comes before FocusLost and Resumed before FocusGained, yet the component hears of
        // the focus first both times, and of no frame between the two.
        foreach (var kind in new[] { InputKind.Paused, InputKind.FocusLost, InputKind.Resumed, InputKind.FocusGained })
        {
            backend.Events.Enqueue(new(kind, 0, default, default, null));
            backend.Now += 600;
            Frame.Run(backend);
        }
        Assert.Equal(["frame", "focus False", "paused True", "focus True", "paused False", "frame", "frame"], told);
        // Four steps of 600 seconds count in the real time, but hardly anything of them in the
        // time of the game.
        Assert.Equal((2400, true), (Time.RealNow, Time.Now < 1));
    });

    [Fact]
    public void The_SDK_is_heard_in_the_next_frame_in_its_order() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        var sdk = new Talker();
        var heard = new List<string>();
        App.Sdk = sdk;
        App.SdkMessage += (name, text) =>
        {
            heard.Add(name + text);
            // Said while the messages are being handed out, so it has to wait for the next frame
            // and must not slip into this one.
            if (name == "first") sdk.Say("third", "!");
        };
        sdk.Say("first", "");
        sdk.Say("second", "");
        Assert.Empty(heard);
        Frame.Run(backend);
        Assert.Equal(["first", "second"], heard);
        Frame.Run(backend);
        Assert.Equal("third!", heard[^1]);
    });

    [Theory]
    [InlineData("soon tap Play", "line 1 of the input: soon is no time")]
    [InlineData("# first\n1 press Play", "line 2 of the input: the verbs are down, move, up, tap, key, type, wheel, shot, look")]
    [InlineData("1 tap", "line 1 of the input: tap needs a place or a value")]
    public void Mistakes_in_input_files_are_named(string text, string expected) => Assert.Equal(expected, Assert.Throws<FormatException>(() => InputFile.Parse(text)).Message);

    /// <summary>
    /// Objects are counted from 1 and cells from 0. The player has to stop at once with one error,
    /// as waiting for such a place would never end.
    /// </summary>
    [Theory]
    [InlineData("object:Dreamflower_1,0", "0 is not a number from 1 up")]
    [InlineData("cell:3,x", "x is not a number from 0 up")]
    public void Nobody_waits_for_a_place_that_cannot_be(string place, string expected) => Fresh.Start(place, expected, static (place, expected) =>
    {
        _ = new PlayedBoard(".");
        Board.NamePlaces();
        var player = new InputPlayer(InputFile.Parse($"0 down {place}"));
        Assert.Equal((false, true), (player.GoOn(), player.HasFailed));
        Assert.EndsWith($"Line 1 of the input: {place}: {expected}.", Assert.Single(Report.Errors));
    });

    [Fact]
    public void Input_files_count_from_the_start_or_the_step_before()
    {
        // A time with a plus is added to the step before: 2, 2.3, 2.3, 2.8, 2.8. A number at the
        // end is the finger, so "up 1" has no place, and "Try again 1" is the place "Try again"
        // with finger 1; without a number the finger is 0.
        var steps = InputFile.Parse("2.0 down 10,20 1   # there\n\n+0.3 move cell:1,2 1\n+0 up 1\n+0.5 up Play\n+0 tap Try again 1");
        Assert.Equal(
            [(2, "down", "10,20", 1), (2.3, "move", "cell:1,2", 1), (2.3, "up", "", 1), (2.8, "up", "Play", 0), (2.8, "tap", "Try again", 1)],
            steps.Select(static step => (step.Time, step.Verb, step.Place, step.Finger)));
        Assert.Equal(0.3, steps[1].Seconds, 6);
    }

    [Fact]
    public void Typed_steps_come_one_by_one_and_a_mistake_ends_nothing()
    {
        var answers = new StringWriter();
        var steps = InputFile.Typed(new StringReader("+1 tap 5,5\n+1 hop 5,5\n+1 up"), answers).Select(static step => (step.Time, step.Verb)).ToArray();
        // The wrong line is left out with its time, so the last step is at 2 and not at 3.
        Assert.Equal([(1, "tap"), (2, "up")], steps);
        // Splitting at the message gives one piece more than there are messages.
        Assert.Equal(1, answers.ToString().Split("line 2 of the input: the verbs are").Length - 1);
    }

    /// <summary>Somebody types nothing more, and the computer shuts down.</summary>
    [Fact]
    public async Task Whoever_waits_for_a_line_can_be_ended()
    {
        using var ended = new CancellationTokenSource();
        using var silence = new SilentReader();
        using var lines = new TypedLines(silence, ended.Token);
        var steps = Task.Run(() => InputFile.Typed(lines, TextWriter.Null).ToList(), TestContext.Current.CancellationToken);
        // Cancelling only makes sense as a test once the reader really hangs in ReadLine.
        silence.IsAsked.Wait(TestContext.Current.CancellationToken);
        await ended.CancelAsync();
        Assert.Empty(await steps);
        // ReadLine is still blocked although the steps have ended; this lets it return.
        silence.MayEnd.Set();
    }

    /// <summary>
    /// Tells through IsAsked that somebody waits for a line, and gives none until MayEnd is set;
    /// then null ends the input.
    /// </summary>
    sealed class SilentReader : TextReader
    {
        public readonly ManualResetEventSlim IsAsked = new(), MayEnd = new();

        public override string? ReadLine()
        {
            IsAsked.Set();
            MayEnd.Wait();
            return null;
        }
    }

    sealed class Listener : Component
    {
        public List<string> Told = [];
        protected override void OnFrame() => Told.Add("frame");
        protected override void OnPaused(bool paused) => Told.Add($"paused {paused}");
        protected override void OnFocus(bool focused) => Told.Add($"focus {focused}");
    }

    sealed class Talker : Engine.Platform.INativeSdk
    {
        public event Action<string, string>? Message;
        public object? Call(string method, params object?[] arguments) => null;
        /// <summary>
        /// Whoever does not listen to Message at this moment misses it, so App.Sdk has to be set
        /// before anything is said.
        /// </summary>
        public void Say(string name, string text) => Message?.Invoke(name, text);
        public void Dispose() { }
    }
}
