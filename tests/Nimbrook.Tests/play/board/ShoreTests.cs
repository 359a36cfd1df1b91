using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class ShoreTests
{
    [Fact]
    public void Pieces_of_shore_close_around_the_land_also_after_it_has_changed()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), DataFolder = folder, Seed = 5 });
            game.Tap("Btn_Enter");
            Assert.True(game.Until(static () => Game.Instance && Game.Instance.CurrentLevel is { LoadComplete: true }, atMostSeconds: 30));
            CheckCorners();

            var inner = Board.Instance.AllCells.First(static cell => Around(cell.m_xIndex, cell.m_yIndex) == 4 && Around(cell.m_xIndex + 1, cell.m_yIndex + 1) == 4);
            Board.Instance.RemoveCell(inner);
            inner.Node.DestroyNow();
            CheckCorners();
        });
    }

    static void CheckCorners()
    {
        var pieces = new Dictionary<(int, int), List<string>>();
        foreach (var cell in Board.Instance.AllCells)
        {
            var sprites = new List<Sprite>();
            cell.Node.AllBelow(sprites);
            foreach (var sprite in sprites)
                if (sprite.Picture is { } picture && picture.Address.StartsWith("shore_"))
                {
                    var corner = Board.MapWorldToGrid(new(sprite.Node.WorldPosition.X, sprite.Node.WorldPosition.Y));
                    var at = ((int)MathF.Round(corner.X), (int)MathF.Round(corner.Y));
                    if (!pieces.TryGetValue(at, out var here)) pieces[at] = here = [];
                    here.Add(picture.Address);
                }
        }
        for (int x = 0; x <= Board.Instance.m_widthInCells; x++)
            for (int y = 0; y <= Board.Instance.m_heightInCells; y++)
            {
                var here = pieces.GetValueOrDefault((x, y), []);
                Assert.Equal((x, y, Around(x, y) switch { 0 or 4 => 0, 1 => 1, _ => 2 }), (x, y, here.Count));
                Assert.True(here.Select(static name => name[^1]).Distinct().Count() <= 1, "pieces of different kinds do not fit together");
            }
    }

    /// <summary>Cells that meet in a corner of the grid.</summary>
    static int Around(int x, int y) => new[] { (x, y), (x - 1, y), (x, y - 1), (x - 1, y - 1) }.Count(static at => Board.Instance.GetCell(at.Item1, at.Item2) != null);
}
