/*
 * Checks icons made by Globals.CreateIconNotCollider in a place on a panel: their size, their
 * number, and the hat a dragon wears in winter. Each test puts a Widget of known size on the
 * normal UI layer, has an icon component there filled, and measures or looks up the nodes that
 * result.
 */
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
        // The same icon component is filled twice, and the single child at the end shows that the
        // second thing replaces the first.
        Globals.CreateIconNotCollider("Dreamflower_2", icon, rate: 1).Wait();
        var thing = Globals.CreateIconNotCollider("Dreamflower_3", icon, rate: 1).Result!;

        // The place is 300 by 100, so the height is the tighter side and the thing has to reach
        // 100, give or take 0.5.
        Assert.Equal(100, Globals.GetUITotalBounds(thing.Parent!).Size.Y, 0.5f);
        stage.Seconds(0.1f);
        Assert.Single(place.Node.Children);
    });

    /// <summary>In winter. Nobody gets another one for blinking while he is dressed, or because he was a shadow until now.</summary>
    [Fact]
    public void All_of_a_kind_wear_the_same_hat() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        MergeChallengeTests.SetDate(new(2027, 1, 10));
        var hues = new List<float>();
        foreach (string look in new[] { "", "~shut" })
        {
            var place = new Node("Place", UIManager.GetUIParent(UILayer.Normal)).Add<Widget>();
            place.Size = new(300, 300);
            Globals.CreateIconNotCollider("Dragon_Green_1_Root", place.Node.Add<Component_Vexa_ObjectIcon>(), rate: 1).Wait();
            // The picture is swapped by hand, since waiting for the dragon to blink would make the
            // test depend on time.
            Node.Named("head")!.Get<Sprite>()!.Picture = Assets.Get<Picture>("dragon_meadow_1.head" + look);
            game.Seconds(0.1f);
            foreach (bool isShadow in new[] { true, false }) Silhouette.Set(place.Node, isShadow);
            hues.Add(Node.Named("baby.head~hat_wool")!.Get<Sprite>()!.SharedMaterial.Hue);
            // The next round looks up "head" by name again and must not find this dragon.
            place.Node.DestroyNow();
        }
        Assert.Equal([180, 180], hues);
    });
}
