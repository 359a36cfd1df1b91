using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FilmMomentTests
{
    [Theory]
    // the operator's text, whether the player has paid for something → films of six times at which he comes from the map
    [InlineData("", false, 0)]                                                              // as shipped
    [InlineData("""{"show":true,"level":0,"times":3}""", false, 3)]
    [InlineData("""{"show":true,"level":0,"times":3}""", true, 0)]
    [InlineData("""{"show":true,"level":99,"times":3}""", false, 0)]
    [InlineData("""{"show":true,"level":0}""", false, 0)]                                   // what he leaves out is no usual value
    public void Films_without_a_reward_come_as_often_as_the_operator_says(string text, bool hasPaid, int films) => Fresh.Start(text, hasPaid, films, static (text, hasPaid, films) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "clips=watched");
        PlayedStart.PlayUntilHome(game);
        if (text != "") RemoteCfgC.Instance.RequestSuccess(new() { ["inter_garden"] = JsonNode.Parse(text) });
        if (hasPaid) LocalDB.UpdateAdRemovedState(true);
        int shown = 0;
        QuenbySdkListener.OnAdEvent += (what, _, _, _) => { if (what == QuenbySdk.AdEventType.FullAdClosed) shown++; };
        for (int i = 0; i < 6; i++)
        {
            InterstitialAD.BackHome.ShowAD();
            InterstitialAD.BackHome.ShowAD();                                               // in the same moment
            game.Seconds(4);
        }
        Assert.Equal(films, shown);
        Assert.Empty(game.Errors);
    });
}
