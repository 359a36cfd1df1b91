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
        using var bitmap = new SKBitmap(8, 8);
        byte[] png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        File.WriteAllBytes(Path.Combine(folder, "board.png"), png);
        File.WriteAllLines(Path.Combine(folder, "board.tsv"), names.Select(name => $"{name}\t0\t{png.Length}\t8\t8\t4\t4\t").Prepend("name\tfrom\tlength\twidth\theight\tpivot x\tpivot y\tslice"));
    }
}
