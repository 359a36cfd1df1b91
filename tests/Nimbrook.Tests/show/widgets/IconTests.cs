using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class IconTests
{
    [Fact]
    public void A_thing_on_a_panel_fills_its_place() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        var place = new Node("Place", UIManager.GetUIParent(UILayer.Normal)).Add<Widget>();
        place.Size = new(300, 100);
        var icon = place.Node.Add<Component_Vexa_ObjectIcon>();
        Globals.CreateIconNotCollider("Dreamflower_2", icon, rate: 1).Wait();
        var thing = Globals.CreateIconNotCollider("Dreamflower_3", icon, rate: 1).Result!;

        Assert.Equal(100, Globals.GetUITotalBounds(thing.Parent!).Size.Y, 0.5f);
        stage.Seconds(0.1f);
        Assert.Single(place.Node.Children);
    });
}
