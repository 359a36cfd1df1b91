using System.Numerics;
using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class ArrivingPicturesTests
{
    [Fact]
    public void What_is_still_being_drawn_is_clear_until_it_arrives()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            Pack(Path.Combine(folder, "first"), "rose");
            File.WriteAllText(Path.Combine(folder, "first", "coming.txt"), "lily\n");
            App.Backend = new NullBackend();
            Assets.Folder = folder;
            Assert.Null(Assets.Get<Picture>("nobody"));

            Sprite shown = Show("lily"), hidden = Show("lily"), before = Show("rose");
            DrawList.Arrange();
            Assert.Equal(0, Part(shown));
            Assert.Equal((false, true), (shown.Picture!.IsDrawn, before.Picture!.IsDrawn));
            int page = before.Textures[0];
            var touched = shown.Node.Add<BoxOutline>();
            Assert.True(touched.Contains(new(-0.4f, 0.5f)) && touched.Contains(new(0.4f, 0.5f)));    // it stands there all the same

            hidden.Node.IsOn = false;
            Pack(Path.Combine(folder, "pictures"), "rose", "lily");
            Assets.ReadPicturesAgain();
            hidden.Node.IsOn = true;
            DrawList.Arrange();
            foreach (var lily in (Sprite[])[shown, hidden, Show("lily")])
            {
                DrawList.Arrange();
                Assert.NotEqual(0, Part(lily));
                Assert.True(lily.Picture!.IsDrawn);
            }
            Assert.Equal(page, before.Textures[0]);     // a new page would be clear for some frames
        });
    }

    [Fact]
    public void What_was_fitted_before_it_was_drawn_is_measured_when_it_arrives()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            Pack(Path.Combine(folder, "first"), "rose");
            File.WriteAllText(Path.Combine(folder, "first", "coming.txt"), "lily\n");
            App.Backend = new NullBackend();
            Assets.Folder = folder;
            Image onPanel = new Node().Add<Image>(), changed = new Node().Add<Image>(), gone = new Node().Add<Image>();
            foreach (var image in (Image[])[onPanel, changed, gone]) image.ShowFitted("lily", 60);
            changed.ShowFitted("rose", 30);
            gone.Node.Destroy();
            var inWorld = new Node().Add<Sprite>();
            inWorld.ShowFitted(Assets.Get<Picture>("lily"), 0.01f);

            Pack(Path.Combine(folder, "pictures"), "rose", "lily");
            Assets.ReadPicturesAgain();
            Assert.Equal((new Vector2(30, 60), new Vector2(15, 30)), (onPanel.Size, changed.Size));
            Assert.Equal(0.01f, inWorld.Bounds.Size.Y, 1e-5f);
        });
    }

    static Sprite Show(string picture)
    {
        var sprite = new Node().Add<Sprite>();
        sprite.Picture = Assets.Get<Picture>(picture);
        return sprite;
    }

    /// <summary>What it shows of its page's width.</summary>
    static float Part(Sprite sprite)
    {
        var across = sprite.Corners.ToArray().Select(static corner => corner.U);
        return (across.Max() - across.Min()) / (float)ushort.MaxValue;
    }

    static void Pack(string folder, params string[] names)
    {
        Directory.CreateDirectory(folder);
        using var bitmap = new SKBitmap(8, 16);
        byte[] png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        File.WriteAllBytes(Path.Combine(folder, "board.png"), png);
        File.WriteAllLines(Path.Combine(folder, "board.tsv"), names.Select(name => $"{name}\t0\t{png.Length}\t8\t16\t4\t8\t").Prepend("name\tfrom\tlength\twidth\theight\tpivot x\tpivot y\tslice"));
    }
}
