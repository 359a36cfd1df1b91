using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class PicturePagesTests
{
    const int Width = 8 + 4;                             // with its margin

    [Fact]
    public void A_page_takes_memory_while_something_shows_it() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        Assert.Null(stage.Page);

        stage.Sprite.Picture = stage.Rose;
        Assert.True(stage.IsThereAfter(1));
        Assert.True(stage.IsThereAfter(100));

        stage.Sprite.Node.IsOn = false;
        Assert.True(stage.IsThereAfter(1));              // it may come back
        Assert.False(stage.IsThereAfter(100));

        stage.Sprite.Node.IsOn = true;
        Assert.True(stage.IsThereAfter(1));
        Assert.Equal(stage.Page!.Texture, stage.Sprite.Textures[0]);     // not the one from before
    });

    [Fact]
    public void Each_picture_has_its_own_place() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var random = new Random(1);
        PicturePixels[] pictures = [.. Enumerable.Range(0, 300).Select(_ => new PicturePixels("none", 0, 0, random.Next(1, 400), random.Next(1, 600), margin: 2))];
        Assert.All(pictures, static picture => Assert.NotEqual(0, picture.Place.Texture));
        foreach (var page in pictures.GroupBy(static picture => picture.Page!))
        {
            var taken = new HashSet<(int, int)>();
            foreach (var picture in page)
                for (int x = picture.Corner.X; x < picture.Corner.X + picture.Size.Width; x += 4)
                    for (int y = picture.Corner.Y; y < picture.Corner.Y + picture.Size.Height; y += 4) Assert.True(taken.Add((x, y)) && x < page.Key.Size.Width && y < page.Key.Size.Height);
        }
    });

    [Fact]
    public void It_takes_all_of_its_memory_while_somebody_looks_closely() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.Sprite.Picture = stage.Rose;
        Assert.Equal(Width / 2, stage.WidthAfter(1));

        stage.Camera.HalfHeight = 3;
        Assert.Equal(Width, stage.WidthAfter(1));

        stage.Camera.HalfHeight = 5;
        Assert.Equal(Width, stage.WidthAfter(1));            // they may come near again
        Assert.Equal(Width / 2, stage.WidthAfter(100));
    });

    [Fact]
    public void Who_can_only_wait_looks_at_nothing_closely() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        App.Hurry(5);
        stage.Camera.HalfHeight = 3;
        stage.Sprite.Picture = stage.Rose;
        Assert.Equal(Width / 2, stage.WidthAfter(1));

        App.Hurry(0);
        Assert.Equal(Width, stage.WidthAfter(1));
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
        Assert.False(stage.Page!.WantsWhole);

        stage.Look(after: 0.6);
        stage.Look(after: 0.6);
        Assert.True(stage.Page.WantsWhole);
    });

    [Fact]
    public void What_comes_together_is_seen_together() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.IsWatched = true;
        var words = new Node().Add<Image>();                 // needs no picture
        stage.Look(after: 0, complete: true);
        Assert.False(words.IsAwaited);

        words.Node.IsOn = false;
        stage.Look(after: 0);
        (words.Node.IsOn, stage.Sprite.Picture) = (true, stage.Rose);
        do
        {
            stage.Look(after: 0);
            Assert.Equal(!stage.Rose.IsThere, words.IsAwaited);
        } while (words.IsAwaited);
    });

    [Fact]
    public void Until_all_can_be_seen_that_was_waited_for_the_last_picture_stays() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.IsWatched = true;
        stage.Look(after: 1);
        stage.Sprite.Picture = stage.Rose;
        App.Hurry(0);
        while (!Frame.Run(App.Backend)) Assert.False(stage.Rose.IsThere);
        Assert.True(stage.Rose.IsThere);
    });

    [Fact]
    public void Nobody_waits_long_for_a_picture_that_does_not_come() => Fresh.Start(static () =>
    {
        using var stage = new Stage();
        stage.IsWatched = true;
        App.Hurry(1);
        stage.Look(after: 4);
        stage.Sprite.Picture = stage.Rose;
        Assert.True(Frame.Run(App.Backend));
    });

    /// <summary>A rose of 8 × 8 pixels, and a camera on it.</summary>
    sealed class Stage : IDisposable
    {
        readonly TemporaryFolder folder = new();
        readonly NullBackend backend = new();

        public readonly Picture Rose;
        public readonly Sprite Sprite = new Node().Add<Sprite>();
        public readonly Camera Camera = new Node().Add<Camera>();
        public bool IsWatched { set => backend.HasAudience = value; }
        public PicturePage? Page => Rose.Pixels!.Page;

        public Stage()
        {
            App.Backend = backend;
            using var bitmap = new SKBitmap(8, 8);
            byte[] png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
            File.WriteAllBytes(folder["board.png"], png);
            File.WriteAllText(folder["board.tsv"], $"name\tfrom\tlength\twidth\theight\tpivot x\tpivot y\tslice\nrose\t0\t{png.Length}\t8\t8\t4\t4\t\n");
            Rose = PictureList.Read(folder.Path).Find(static atlas => atlas.Address == "board")!.Get("rose")!;
        }

        public bool IsThereAfter(double seconds)
        {
            Look(seconds, complete: true);
            return Page?.IsThere == true;
        }

        public void Look(double after, bool complete = false)
        {
            backend.Now += after;
            DrawList.Arrange();
            PicturePages.Update(backend, complete);
        }

        public int WidthAfter(double seconds) => IsThereAfter(seconds) ? backend.Written[Page!.Texture].Width : 0;

        public void Dispose()
        {
            Look(after: 0, complete: true);              // nobody reads it any more
            folder.Dispose();
        }
    }
}
