using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MapTests
{
    [Fact]
    public void The_game_reads_every_map_as_it_was_written() => Fresh.Start(static () =>
    {
        foreach (string file in SourceContent.Files("maps"))
        {
            string[] lines = [.. File.ReadAllLines(file).Where(line => line != "" && line[0] != '#')];
            string[][] land = Rows("land");
            var signs = lines.SkipWhile(line => line != "objects").Skip(1).TakeWhile(line => line != "land").ToDictionary(line => line[0], line => line[2..].Trim());
            var locks = Rows("locks").ToDictionary(static gate => (int.Parse(gate[1]), int.Parse(gate[2])));
            var map = Read(Path.GetFileNameWithoutExtension(file));

            Assert.Equal((land[0].Length, land.Length), (map.m_widthInCells, map.m_heightInCells));
            for (int y = 0; y < land.Length; y++)
                for (int x = 0; x < land[0].Length; x++)
                {
                    string place = land[^(y + 1)][x];
                    Assert.Equal(place[0] != '.', map.HasGround(x, y));
                    Assert.Equal(place[0] switch { '0' => DeadLevel.Barren, '6' => DeadLevel.Immune, >= '1' and <= '5' => place[0] - '0', _ => 0 }, map.Death[x][y]?.DeadLevelValue ?? 0);
                    string[]? gate = locks.GetValueOrDefault((x, y));
                    Assert.Equal(gate?[3] ?? signs.GetValueOrDefault(place[1], ""), map.Entities[x][y]?.PrefabName ?? "");
                    Assert.Equal(gate == null ? null : $"Key_{gate[0]}", map.Keyholes[x][y]?.FogGroup.ToString());
                }
            string[] start = lines.First(line => line.StartsWith("start ")).Split(' ');
            Assert.True(map.Death[int.Parse(start[1])][int.Parse(start[2])]!.IsStartingCameraLocation);

            string[][] Rows(string part) => [.. lines.SkipWhile(line => line != part).Skip(1).TakeWhile(line => line.Length > 3).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        }
        Assert.Equal([1, 2, 3, 4, 5, 10, 20], Component_FilledWithDeath.LowToHighDeadLevels.Select(depth => depth.Level));
        Assert.Equal(6, Component_FilledWithDeath.DeadLevels[2]!.HP);
    });

    [Fact]
    public void Ids_belong_to_the_set_whose_range_they_are_in() => Fresh.Start(static () =>
    {
        TiledTileset first = Set(slots: 32, ids: [0, 31]), second = Set(slots: 32, ids: [0]);
        TilesetManager.Instance.CalibrateGIDsForCurrentLevel(new() { [first] = 1, [second] = 33 });
        Assert.Same(first[31], TilesetManager.Instance.GetTile(32));
        Assert.Same(second[0], TilesetManager.Instance.GetTile(33));
        Assert.Null(TilesetManager.Instance.GetTile(34));
        Assert.Null(TilesetManager.Instance.GetTile(200));

        static TiledTileset Set(int slots, int[] ids)
        {
            var set = new TiledTileset { NumTileSlots = slots };
            foreach (int id in ids) set.Tiles.Add(id, new(new XmlDataItem()));
            return set;
        }
    });

    [Fact]
    public void A_map_fills_what_another_leaves_free() => Fresh.Start(static () =>
    {
        MapData small = Read("Level_1_1"), large = Read("Level_1_4"), both = Read("Level_1_1", "Levels/Level_1_4", "Levels/Nowhere");
        int added = 0;
        foreach (var (layer, tiles) in both.Layers)
            for (int x = 0; x < small.m_widthInCells; x++)
                for (int y = 0; y < small.m_heightInCells; y++)
                {
                    var other = x < large.m_widthInCells && y < large.m_heightInCells ? large.Layers[layer][x][y] : null;
                    Assert.Same(small.Layers[layer][x][y] ?? other, tiles[x][y]);
                    if (small.Layers[layer][x][y] == null && other != null) added++;
                }
        Assert.True(added > 0);
    });

    static MapData Read(string level, params string[] more)
    {
        var file = new LoadedXmlData();
        Assert.True(file.BuildLoadedXmlData("Levels/" + level).IsCompletedSuccessfully && !file.HadLoadError);
        var map = new MapData();
        Assert.True(map.InitMapData(file, [.. more]).IsCompletedSuccessfully);
        return map;
    }
}
