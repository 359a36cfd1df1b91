using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FogMapTests
{
    /// <summary>Land, sky beside it, land that the player has, and what a newer map says of them.</summary>
    [Fact]
    public void A_newer_map_never_takes_land_away() => Fresh.Start(static () =>
    {
        var ground = Tile(FogGroupID.NONE);
        var map = new MapData { m_widthInCells = 5, m_heightInCells = 1 };
        map.Ground = Columns(ground, ground, null, null, ground);
        map.Fog = Columns(Tile(FogGroupID.A), Tile(FogGroupID.B), Tile(FogGroupID.A), Tile(FogGroupID.B), null);
        bool[][] owned = [[false], [true], [false], [false], [false]];

        Assert.Equal([FogGroupID.A, FogGroupID.B, FogGroupID.A, FogGroupID.B, FogGroupID.NONE], GroupsOf(new(map, null, new bool[5][].Select(static _ => new bool[1]).ToArray())));
        var later = new FogMap(map, new(), owned);
        Assert.Equal([FogGroupID.A, FogGroupID.NONE, FogGroupID.A, FogGroupID.NONE, FogGroupID.NONE], GroupsOf(later));
        Assert.True(later.IsClearAt(-1, 0) && later.FoggedAt(0, 0) && later.IsClearAt(0, 7));

        static TiledTile Tile(FogGroupID group) => new(new XmlDataItem()) { FogGroup = group };
        static TiledTile?[][] Columns(params TiledTile?[] row) => [.. row.Select(static tile => new[] { tile })];
        static FogGroupID[] GroupsOf(FogMap fog) => [.. Enumerable.Range(0, 5).Select(x => fog.FogGroupAt(x, 0))];
    });
}
