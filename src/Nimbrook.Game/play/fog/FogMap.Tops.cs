namespace Nimbrook;

// Over the inner parts of the mist lie larger banks, as the map has them. Where land comes near, they fall apart into single ones.
public sealed partial class FogMap
{
    const float SizeOfTop = 1.4f;                       // of each place below it

    readonly Dictionary<DrawnObject, (int X, int Y, int Side)> tops = [];

    void CreateAllFogTop(MapData map, Level level)
    {
        for (int x = 0; x < map.m_widthInCells; x++)
            for (int y = 0; y < map.m_heightInCells; y++)
                if (map.FogTop[x][y] is { PrefabName: { } template } && MatchObjectDefinition.TryGetValue(template, out var kind) && IsDeep(x, y, kind.WidthInTiles))
                    CreateFogTopObjectAtIndex(template, kind.WidthInTiles, x, y, level);
    }

    /// <summary>All of it lies under one area's mist, and mist is all around. The brook stays in sight.</summary>
    bool IsDeep(int x, int y, int side)
    {
        if (x - 1 <= Board.Instance.ColumnOfBrook && x + side >= Board.Instance.ColumnOfBrook) return false;

        for (int right = -1; right <= side; right++)
            for (int up = -1; up <= side; up++)
            {
                bool isBelow = right >= 0 && right < side && up >= 0 && up < side;
                if (isBelow ? FogGroupAt(x + right, y + up) != FogGroupAt(x, y) : IsClearAt(x + right, y + up)) return false;
            }
        return true;
    }

    void CreateFogTopObjectAtIndex(string template, int side, int x, int y, Level level)
    {
        var goal = GetFogGoalId(groups[x][y], level.Data!);
        if (fogPrefabMap.GetValueOrDefault(goal) != PrefabDB.kPrefabName_FogPurple || AreaOf(groups[x][y], level) is not { } area || DrawnObject.Make(template, isIcon: true) is not { } top) return;

        tops[top] = (x, y, side);
        foreach (var place in PlacesBelow(top)) banks[place] = top;
        var middle = Board.MapGridToWorld(x + side / 2f, y + side / 2f);
        Settle(top, area, goal, x, y, new(middle, middle.Y), side * SizeOfTop);
    }

    /// <summary>Where land comes to light when a bank lifts.</summary>
    internal IEnumerable<(int X, int Y)> PlacesBelow(DrawnObject bank)
    {
        if (!tops.TryGetValue(bank, out var top)) return [Board.IndexAt(bank.Position2D)];

        return Enumerable.Range(0, top.Side * top.Side).Select(i => (top.X + i % top.Side, top.Y + i / top.Side));
    }

    void FallApart(DrawnObject top)
    {
        var places = PlacesBelow(top).ToList();
        var cloud = top.Node.Get<Sprite>()!.Color;
        tops.Remove(top);
        GetFogAreaAt(places[0].X, places[0].Y)!.Fog.Remove(top);
        top.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled);
        foreach (var (x, y) in places)
        {
            CreateFogObjectAtIndex(x, y, Game.Instance.CurrentLevel!);
            if (Game.InHomeCampArea) banks[(x, y)].Node.Get<Sprite>()!.Color = cloud;      // as thin as it was
        }
    }
}
