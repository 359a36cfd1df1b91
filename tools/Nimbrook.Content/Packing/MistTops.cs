namespace Nimbrook.Content;

/// <summary>Large banks of mist over its inner parts, where no land is near. Each lies over places of one area, and no two rows of them are alike.</summary>
static class MistTops
{
    static readonly (string Template, int Side)[] kinds = [("Fog_Top_3", 3), ("Fog_Top_2", 2)];

    /// <summary>By the place at their lower left.</summary>
    public static Dictionary<int, string> Over(Map map)
    {
        var tops = new Dictionary<int, string>();
        var taken = new HashSet<int>();
        foreach (var (template, side) in kinds)
            foreach (int place in map.Places)
            {
                var (y, x) = Math.DivRem(place, map.Width);
                if ((x * 5 + y * 3) % 4 == 0 || !IsInside(x, y, side)) continue;

                var below = Block(x, y, side).ToList();
                if (below.Exists(taken.Contains) || below.Exists(under => map.Mist[under] != map.Mist[place])) continue;

                taken.UnionWith(below);
                tops[place] = template;
            }
        return tops;

        bool IsInside(int x, int y, int side) => Block(x - 1, y - 1, side + 2).All(around => around >= 0 && map.Mist[around] != "" && map.Land[around] != Map.NoLand);

        IEnumerable<int> Block(int x, int y, int side) => Enumerable.Range(0, side * side).Select(i => map.At(x + i % side, y + i / side));
    }
}
