using Nimbrook.Engine;
using SkiaSharp;
using Xunit;

namespace Nimbrook.Tests;

public class PicturePagesTests
{
    [Fact]
    public void A_page_takes_memory_while_something_shows_it()
    {
        using var folder = new TemporaryFolder();
        using var bitmap = new SKBitmap(8, 8);
        File.WriteAllBytes(folder["board-1.png"], bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        File.WriteAllText(folder["board.tsv"], "name\tpage\tx\ty\twidth\theight\tpivot x\tpivot y\tslice\nrose\t1\t0\t0\t8\t8\t4\t4\t\n");

        Fresh.Start(folder.Path, static folder =>
        {
            var backend = new NullBackend();
            App.Backend = backend;
            var rose = PictureList.Read(folder).Find(static atlas => atlas.Address == "board")!.Get("rose")!;
            Assert.False(IsThereAfter(1));

            var sprite = new Node().Add<Sprite>();
            sprite.Picture = rose;
            Assert.True(IsThereAfter(1));
            Assert.True(IsThereAfter(100));

            sprite.Node.IsOn = false;
            Assert.True(IsThereAfter(1));                // it may come back
            Assert.False(IsThereAfter(100));

            sprite.Node.IsOn = true;                     // its quads are still those of before
            Assert.True(IsThereAfter(1));

            bool IsThereAfter(double seconds)
            {
                backend.Now += seconds;
                DrawList.Arrange();
                PicturePages.Update(backend, complete: true);
                return rose.Page.IsThere;
            }
        });
    }
}
