namespace Nimbrook;

// Land that has lain under mist. All of an area changes hands in one step; then it comes to light cell by cell.
public sealed partial class Board
{
    readonly List<DrawnObject> covered = [];            // the player's already, but still under a bank of mist

    /// <summary>Gives the player all land of a group, and everything on it. Large things come whole, also where they reach into other mist. Rich land is never hushed.</summary>
    public void OpenLand(FogGroupID group, bool isRich = false)
    {
        var places = PlacesUnder(group);
        foreach (var (x, y) in places) m_fogMap!.Set(x, y, FogGroupID.NONE);
        foreach (var (x, y) in places) LoadCellDuringGameplay_Unfogged(x, y, isNotPremium: !isRich);
        foreach (var (x, y) in places) SetCellDirectionalLinks_PlusNeighbors(x, y);
        foreach (var (x, y) in places)
            if (m_mapData!.Entities[x][y] is { IsFiller: false } tile && PlaceObject(tile, x, y) is { } thing)
            {
                Features.Run(static feature => feature.FoundUnderMist, (thing, group));
                Cover(thing);
            }
        if (Game.InDemonIsland) WakeBesideLivingLand(places);
    }

    /// <summary>Barren land of the shore turns green where it touches green land, and so on, up to what nobody can move.</summary>
    void WakeBesideLivingLand(List<(int X, int Y)> places)
    {
        for (bool spreads = true; spreads;)
        {
            spreads = false;
            foreach (var (x, y) in places)
                if (GetCell(x, y) is { Dead: true, HasAnyLivingNeighborsIsland: true } cell)
                {
                    cell.TryHealIslandNeighbors_Defogging();
                    spreads = true;
                }
        }
    }

    List<(int X, int Y)> PlacesUnder(FogGroupID group)
    {
        var places = new List<(int X, int Y)>();
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (m_fogMap!.FogGroupAt(x, y) == group) places.Add((x, y));
        foreach (var (x, y) in places.ToArray())
            foreach (var further in Fog_PreLoadCellEntity_GetDependentCellCoords(x, y))
                if (FoggedAt(further.X, further.Y) && !places.Contains(further)) places.Add(further);
        return places;
    }

    /// <summary>What a group hides, to look at, pale behind its mist. Nothing of it is on the board.</summary>
    public Node PictureUnder(FogGroupID group)
    {
        var all = new Node($"Picture of {group}", Node);
        foreach (var (x, y) in PlacesUnder(group)) AddPictureOf(x, y, all);
        new HushedLook(all).Show(DeadLevel.InMist);
        foreach (var (x, y) in PlacesUnder(group))
            if (x == ColumnOfBrook) PictureOfBrook(y).Attach(all);      // in its full colour
        return all;
    }

    /// <summary>Whether mist that is still there hides such a thing.</summary>
    internal bool HidesUnderMist(Predicate<MatchObjectDefinition> isMeant)
    {
        for (int x = 0; x < m_widthInCells; x++)
            for (int y = 0; y < m_heightInCells; y++)
                if (FoggedAt(x, y) && m_mapData?.Entities[x][y] is { IsFiller: false, PrefabName: { } name } && MatchObjectDefinition.TryGetValue(name, out var kind) && isMeant(kind)) return true;
        return false;
    }

    /// <summary>The picture of one place.</summary>
    internal Node PictureOf(int x, int y)
    {
        var picture = new Node($"Picture of {x},{y}", Node);
        AddPictureOf(x, y, picture);
        new HushedLook(picture).Show(DeadLevel.InMist);
        return picture;
    }

    void AddPictureOf(int x, int y, Node to)
    {
        const float BehindItsMist = 0.3f;
        var middle = MapGridToWorld(x + 0.5f, y + 0.5f);
        if (m_mapData!.Ground[x][y]?.PrefabName is { } land && PrefabDB.Find(LandTemplate(land)).Alive()?.Create(to) is { } ground)
        {
            ground.WorldPosition = new(middle, middle.Y);
            ground.Get<Cell>().Alive()?.TakeColourOfPlace(ground);
            if (IsRim(x, y)) Cell.DrawShores(ground, x, y, (right, up) => MapHasLand(x + right, y + up));
        }
        if (m_mapData.Entities[x][y] is not { IsFiller: false, PrefabName: { } name } || !MatchObjectDefinition.TryGetValue(name, out var kind)) return;
        if (DrawnObject.CreateIcon_ForInWorld(name, new(MapGridToWorld(x + kind.WidthInTiles / 2f, y + kind.HeightInTiles / 2f), middle.Y + BehindItsMist)).Result is { } thing) thing.m_root!.Attach(to);
    }

    /// <summary>It shows the way through the mist, from the far rim of the land to the near one.</summary>
    Node PictureOfBrook(int y)
    {
        var middle = MapGridToWorld(ColumnOfBrook + 0.5f, y + 0.5f);
        var water = Assets.Get<Template>("Land/Brook")!.Create(Node).Get<Sprite>()!;
        water.Picture = Assets.Get<Picture>(Cell.PictureOfBrook(y, !MapHasLand(ColumnOfBrook, y - 1), !MapHasLand(ColumnOfBrook, y + 1)));
        water.Node.WorldPosition = new(middle, middle.Y);
        return water.Node;
    }

    /// <summary>How much of the mist lies there: little over the brook and at the near rim of the land.</summary>
    internal float ShareOfMist(Vector2 bank)
    {
        var (x, y) = IndexAt(bank);
        return Math.Abs(x - ColumnOfBrook) switch { 0 => 0.25f, 1 => 0.6f, _ => IsRim(x, y) ? 0.5f : 1 };
    }

    bool IsRim(int x, int y) => !MapHasLand(x, y - 1) || !MapHasLand(x - 1, y) || !MapHasLand(x + 1, y) || !MapHasLand(x, y + 1);
    internal bool MapHasLand(int x, int y) => InBounds(x, y) && m_mapData!.HasGround(x, y);

    /// <summary>The other cells of the large thing that the map has at a place.</summary>
    IEnumerable<(int X, int Y)> Fog_PreLoadCellEntity_GetDependentCellCoords(int x, int y)
    {
        if (m_mapData!.Entities[x][y] is not { IsFiller: false } tile || !MatchObjectDefinition.TryGetValue(tile.PrefabName, out var kind) || !kind.RequiresCellPlacement) yield break;

        for (int i = 1; i < kind.AreaInTiles; i++) yield return (x + i / kind.HeightInTiles, y + i % kind.HeightInTiles);
    }

    /// <summary>One cell with its dead land. In levels it has been there all the time.</summary>
    void LoadCellDuringGameplay_Unfogged(int x, int y, bool isNotPremium)
    {
        var cell = GetGround(x, y);
        if (cell == null)
        {
            if (m_mapData!.Ground[x][y] is not { PrefabName: { } template } || UPoolCache.Instance.TakeCell(LandTemplate(template)) is not { } made) return;

            made.Node.Attach(Node);
            AddCell(cell = made, x, y);
            if (isNotPremium && !IsBrook(cell) && m_mapData.Death[x][y] is { IsStartingCameraLocation: false } dead)
                AddDeathComponentToCell(cell).InitDeadLevel(dead.DeadLevelValue, cell.Node, giveRevivalScore: true);
        }
        else if (!isNotPremium) cell.ForceReturnedToLife();
        CellsThatHadSaveDataWithLastLoad[x][y] = true;  // the map gives its things once
        cell.IsCovered = true;
        if (!IsBrook(cell)) UpdateLists(cell);
    }

    void Cover(DrawnObject thing)
    {
        thing.m_root!.IsOn = false;
        covered.Add(thing);
    }

    /// <summary>The mist has left this place.</summary>
    public void Uncover(int x, int y)
    {
        if (GetGround(x, y) is not { IsCovered: true } cell) return;

        cell.IsCovered = false;
        m_fogMap!.KeepPromise(x, y);
        SetCellDirectionalLinks_PlusNeighbors(x, y);
        m_fogMap.StepBackFrom(x, y);
        for (int i = covered.Count - 1; i >= 0; i--)
            if (!covered[i] || IsInTheOpen(covered[i])) Show(i);
        ObjectAnim.PlayCellAppears(x, y);
    }

    static bool IsInTheOpen(DrawnObject thing) =>
        thing.m_metaCell is { } place ? !Array.Exists(place.Cells, static cell => cell.IsCovered) : Instance.GetCell(thing.X, thing.Y) is not { IsCovered: true };

    void Show(int index)
    {
        var thing = covered[index];
        covered.RemoveAt(index);
        if (!thing) return;

        thing.m_root!.IsOn = true;
        ObjectAnim.PlayNewObjectAppear(thing);
    }

    /// <summary>Whatever is still hidden.</summary>
    public void UncoverAll()
    {
        foreach (var cell in AllCells.Concat(Brook).ToArray())
            if (cell.IsCovered) Uncover(cell.m_xIndex, cell.m_yIndex);
    }

    /// <summary>By their way to open land.</summary>
    public List<DrawnObject> NearestFirst(List<DrawnObject> things)
    {
        var open = AllCells.FindAll(static cell => !cell.IsCovered && !cell.Fogged);
        return [.. things.OrderBy(thing => open.Count == 0 ? 0 : open.Min(cell => Vector2.DistanceSquared(cell.Center, thing.Position2D)))];
    }

    public Component_FogArea? GetFogArea(FogGroupID fogId) => m_fogMap?.FogAreas[fogId];

    /// <summary>The next to open at home. Null elsewhere, and when none is left.</summary>
    public Component_FogArea? FindMinFirstFogAreaInAHomeArea() => NextAreas() is [var first, ..] next ? next is [{ m_fogGroup: FogGroupID.B0 }, { m_fogGroup: FogGroupID.A }, ..] ? next[1] : first : null;

    /// <summary>The camp's land can be guessed under its mist.</summary>
    internal void PromiseLand()
    {
        int turn = 0;
        foreach (var area in NextAreas()) area.PromiseLand(turn++);
    }

    public Component_FogArea? FindMinThirdFogAreaInAHomeArea() => NextAreas().ElementAtOrDefault(2);

    List<Component_FogArea> NextAreas() =>
        Game.GlowLiftsMist && m_fogMap != null ? [.. m_fogMap.FogAreas.Values.Where(static area => area is { IsInChain: true, m_inCompletionPhase: false }).OrderBy(static area => area.m_fogGroup)] : [];
}
