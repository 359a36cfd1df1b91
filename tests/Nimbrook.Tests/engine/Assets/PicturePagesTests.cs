using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class PicturePagesTests
{
    [Fact]
    public void A_page_takes_memory_while_something_shows_it() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        Assert.False(stage.Page.IsThere);

        stage.Sprite.Picture = stage.Rose;
        Assert.True(stage.IsThereAfter(1));
        Assert.True(stage.IsThereAfter(100));

        stage.Sprite.Node.IsOn = false;
        Assert.True(stage.IsThereAfter(1));              // it may come back
        Assert.False(stage.IsThereAfter(100));

        stage.Sprite.Node.IsOn = true;                   // its quads are still those of before
        Assert.True(stage.IsThereAfter(1));
    });

    [Fact]
    public void It_takes_all_of_its_memory_while_somebody_looks_closely() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.Sprite.Picture = stage.Rose;
        Assert.Equal(8 / 2, stage.WidthAfter(1));

        stage.Camera.HalfHeight = 3;
        Assert.Equal(8, stage.WidthAfter(1));

        stage.Camera.HalfHeight = 5;
        Assert.Equal(8, stage.WidthAfter(1));            // they may come near again
        Assert.Equal(8 / 2, stage.WidthAfter(100));
    });

    [Fact]
    public void Who_can_only_wait_looks_at_nothing_closely() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        App.Hurry(5);
        stage.Camera.HalfHeight = 3;
        stage.Sprite.Picture = stage.Rose;
        Assert.Equal(8 / 2, stage.WidthAfter(1));

        App.Hurry(0);
        Assert.Equal(8, stage.WidthAfter(1));
    });

    [Fact]
    public void What_only_flies_past_the_eye_stays_as_it_is() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.Sprite.Picture = stage.Rose;
        stage.WidthAfter(1);
        stage.Camera.HalfHeight = 3;
        stage.Look(after: 0.6);
        stage.Look(after: 0.6);
        Assert.False(stage.Page.WantsWhole);

        stage.Look(after: 0.6);
        stage.Look(after: 0.6);
        Assert.True(stage.Page.WantsWhole);
    });

    /// <summary>A rose that fills a page of 8 × 8 pixels, and a camera on it.</summary>
    sealed class Stage : IDisposable
    {
        readonly TemporaryFolder folder = new();
        readonly NullBackend backend = new();

        public readonly Picture Rose;
        public readonly Sprite Sprite = new Node().Add<Sprite>();
        public readonly Camera Camera = new Node().Add<Camera>();
        public PicturePage Page => Rose.Page;

        public Stage()
        {
            App.Backend = backend;
            using var bitmap = new SKBitmap(8, 8);
            File.WriteAllBytes(folder["board-1.png"], bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());
            File.WriteAllText(folder["board.tsv"], "name\tpage\tx\ty\twidth\theight\tpivot x\tpivot y\tslice\nrose\t1\t0\t0\t8\t8\t4\t4\t\n");
            Rose = PictureList.Read(folder.Path).Find(static atlas => atlas.Address == "board")!.Get("rose")!;
        }

        public bool IsThereAfter(double seconds)
        {
            Look(seconds, complete: true);
            return Page.IsThere;
        }

        public void Look(double after, bool complete = false)
        {
            backend.Now += after;
            DrawList.Arrange();
            PicturePages.Update(backend, complete);
        }

        public int WidthAfter(double seconds) => IsThereAfter(seconds) ? backend.Filled[Page.Texture].Width : 0;
        public void Dispose() => folder.Dispose();
    }
}
