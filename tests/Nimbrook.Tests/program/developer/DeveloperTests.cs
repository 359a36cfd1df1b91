/*
 * Checks the developers' tools from small to large: matching written words to a method's
 * parameters, putting a failure on one line, the taps that open the desk, and finally desk and
 * console in a played game. The small tests call one method each with made-up input. The last one
 * types into the game as a developer would, then reads the result from the game's own state.
 */
using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.Tests.PlayedStart;

namespace Nimbrook.Tests;

/// <summary>The desk, the console and what else developers have.</summary>
public class DeveloperTests
{
    static string Answer(string name, int count = 1, Vector2 place = default) => $"{name} {count} {place.X:0.#}:{place.Y:0.#}";

    [Theory]
    [InlineData("a", "a 1 0:0")]                        // the method's own values for what is left out
    [InlineData("a 5", "a 5 0:0")]
    [InlineData("\"a b\" 5 1.5,2", "a b 5 1.5:2")]
    [InlineData("a 5 1,2,3", "a 5 0:0")]                // no place on a plane
    [InlineData("a 5 1,2 more", "a 5 1:2")]
    [InlineData("", null)]
    public void Written_values_find_their_places(string line, string? expected)
    {
        var method = ((Delegate)Answer).Method;
        // Words keeps quoted text together, so "a b" is one value. A word that doesn't fit, such
        // as 1,2,3 for a plane, leaves the default in place, but a missing name has no default and
        // gives no call at all.
        var call = TextValues.BestOf([method], DeveloperConsole.Words(line));
        Assert.Equal(expected, call?.Method.Invoke(null, call.Value.Values));
    }

    [Theory]
    [InlineData("at A\nat B\nat C\nat D", "message:opening uid:7 e:closed stack:at A at B at C")]
    [InlineData("A[0x00000] in <00000000000000000000000000000000>B[0x00000] in <00000000000000000000000000000000>", "message:opening uid:7 e:closed stack:AB")]
    [InlineData(null, "message:opening uid:7 e:closed stack:")]
    public void A_failure_is_told_in_one_line(string? trace, string expected) => Assert.Equal(expected, DebugSetting.LineOf(new Failure(trace), "opening", "7"));

    /// <summary>
    /// An exception that was never thrown has no stack trace, so the trace is handed in.
    /// </summary>
    sealed class Failure(string? trace) : Exception("closed")
    {
        public override string? StackTrace => trace;
    }

    [Theory]
    [InlineData("5 6 7", true)]
    [InlineData("5 1 6 7", true)]                       // a single tap is no burst
    [InlineData("5 4 6 7", false)]
    [InlineData("6 7 5", false)]
    public void Only_the_right_bursts_of_taps_open_the_desk(string bursts, bool opens)
    {
        var taps = new OperationHandleTest();
        double now = 10;
        foreach (string burst in bursts.Split(' '))
        {
            // Taps within a burst are 0.1 seconds apart and the extra second parts one burst from
            // the next. The time is handed over, so nothing really waits.
            for (int i = 0; i < int.Parse(burst); i++) taps.OperationHandle(now += 0.1);
            now += 1;
        }
        // No later tap closes the last burst, so it is ended here before the answer counts.
        Assert.Equal(opens, taps.EndBurst());
    }

    [Fact]
    public void Records_pass_the_test_that_developers_run() => Assert.True(QmSyncObject_TestBehaviour.Run());

    [Fact]
    public void Developers_reach_everything_from_one_line()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder["player"], static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(folder), DataFolder = folder, Seed = 5, IsForDevelopers = true });
            Enter(game);
            Assert.True(game.Until(IsHome, atMostSeconds: 30));
            SkipLessons(game);

            int gems = Currencies.Premium;
            // Each line is a time, an action and its value; "+" counts from the line before.
            game.Play("0 key Desk\n+0.1 type addgems\n+0.1 key Enter");
            Assert.Equal(gems + 10_000, Currencies.Premium);
            game.Play("0 key Desk\n+0.1 type panel_sett\n+0.1 key Enter\n+2 key Escape");

            // Capitals don't matter in a command, nor in the path to a member, as the lower-case
            // print below shows. The 1 is read as true.
            game.Play("0.5 key Console\n+0.5 type GIVE Dreamflower_3 2\n+0.1 key Enter\n+1 type Camera.CameraManager.isLocked 1\n+0.1 key Enter");
            game.Seconds(2);
            Assert.True(CameraManager.Instance.isLocked);
            Assert.Equal(2, DrawnObject.GetAllDrawnObjects().Count(static thing => thing.Definition?.PrefabName == "Dreamflower_3"));
            Assert.Equal("True", DeveloperConsole.RunLine("print camera.cameramanager.islocked"));
            // Mistakes come back as text and not as exceptions: an unknown word is named as such,
            // and a lone "give" tells which value it lacks.
            Assert.Contains("no command", DeveloperConsole.RunLine("nonsense"));
            Assert.Contains("prefabName", DeveloperConsole.RunLine("give"));
            Assert.Empty(game.Errors);
        });
    }
}
