/*
 * Plays one day of gift balloons under a setting from the operator. Each round launches a balloon,
 * taps it, presses the button of its dialog and moves the server clock on, until no more balloons
 * come. The result is the number caught and the premium currency gained.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BalloonTests
{
    [Theory]
    // what the operator sends → balloons that are caught on one day, and what their gifts are worth
    [InlineData("""{"show":true,"times":2,"items":{"a":"gems,3","b":"gems,4"}}""", "2 14")]
    [InlineData("""{"show":true,"times":2,"items":{"a":"gems,3","b":"Nobody_Knows_It,1"}}""", "2 6")]
    [InlineData("""{"show":true,"times":2,"items":{"a":"Nobody_Knows_It,1"}}""", "0 0")]     // no film for an empty basket
    [InlineData("""{"show":true,"times":2}""", "0 0")]
    [InlineData("""{"times":2,"items":{"a":"gems,3"}}""", "0 0")]
    public void Each_balloon_but_the_first_brings_its_gifts_for_one_film(string setting, string expected) => Fresh.Start(setting, expected, static (setting, expected) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        PlayedStart.SkipLessons(game);
        RemoteCfgC.Instance.RequestSuccess(new() { [nameof(RemoteConfigKey.freeballoon_video)] = System.Text.Json.Nodes.JsonNode.Parse(setting) });
        var balloons = VideoBalloonRewardSystem.Instance;
        PlayedStart.Sleep(1);                           // it is midnight, and the whole day is there
        int caught = 0, before = Currencies.Premium;
        // Five rounds are more than the setting allows, so the loop normally ends at the break,
        // when no balloon is launched.
        for (; caught < 5; caught++)
        {
            balloons.TryLaunch(speed: 1);
            if (!balloons.ADWindLoot) break;

            balloons.ADWindLoot!.Tapped();
            // The first one is free, and those after it cost a film.
            string button = caught > 0 ? "Watch" : "Take";
            Assert.True(game.Until(() => Places.TryFind(button, true, out _)));
            game.Tap(button);
            Assert.True(game.Until(() => !balloons.ADWindLoot));
            game.Seconds(1);
            balloons.TryLaunch(speed: 1);
            Assert.False(balloons.ADWindLoot);          // so soon
            // Ten minutes later the next one may come. The offset of eight hours belongs to the Cn
            // clock that is read here.
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(TimeC.Cn.Now.AddMinutes(10), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
        }
        // Two balloons with 3 and 4 gems each give "2 14". An unknown item is left out and the
        // rest still counts, which gives "2 6".
        Assert.Equal(expected, $"{caught} {Currencies.Premium - before}");
        Assert.Empty(game.Errors);
    });
}
