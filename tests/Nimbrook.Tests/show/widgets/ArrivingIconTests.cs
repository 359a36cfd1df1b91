using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ArrivingIconTests
{
    /// <summary>At the first start a thing may have been put there before its picture was drawn. It is measured anew and stands as before.</summary>
    [Fact]
    public void A_thing_in_a_panel_fits_again_when_pictures_have_arrived()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_2");
            var place = new Node("Icon", GuiManager.UIRoot);
            place.Add<Widget>().Size = new(84);
            var icon = place.Add<Component_Vexa_DrawnObjectIcon>();
            icon.Show("Dreamflower_3");
            Assert.True(game.Until(() => icon.DrawnObj != null));
            var root = icon.DrawnObj!.m_root!;
            Vector3 scale = root.Scale, at = root.Parent!.Position;

            root.Scale = new(99);
            Assets.ReadPicturesAgain();
            Assert.Equal((scale, at), (root.Scale, root.Parent!.Position));
            Assert.Empty(game.Errors);
        });
    }
}
