namespace Nimbrook;

// The edges of the land: a piece of shore before each corner where a neighbour is missing, and what fits between things: small plants and a brook.
public sealed partial class Cell
{
    internal const string BareEarth = "Earth";          // below a piece of shore; it has no colour to lose
    const int ShoresOfAKind = 3;
    const float BesideTheCell = 0.62f;                  // from its middle to a plant on the shore

    static readonly (string Name, int X, int Y)[] corners = [("up_right", 1, 1), ("down_right", 1, -1), ("down_left", -1, -1), ("up_left", -1, 1)];

    // From the template. Without a place for its edges the cell has none.
    public Node? VerticalFaceLocator;
    public Template? VerticalFacePrefabOverride;
    public Template[] TuftPrefabs = [];

    static readonly Material gold = new(HSV.HSV_Material) { Hue = -52, Saturation = 1.15f, Brightness = 1.25f };

    public bool IsGolden;                               // from the template

    readonly Sprite?[] m_shore = new Sprite?[4];
    Node? m_tuft;
    Sprite? m_brook;

    /// <summary>For the neighbours that it has now, also those across its corners.</summary>
    public void InitWallsAndTufts()
    {
        if (!VerticalFaceLocator) return;

        for (int i = 0; i < corners.Length; i++) ShowShore(ref m_shore[i], corners[i]);
        ShowTuft(PlaceForTuft());
        ShowBrook();
        DeathComponent.Alive()?.RefreshLook();
    }

    void ShowShore(ref Sprite? shore, (string Name, int X, int Y) corner)
    {
        string? surroundings = SurroundingsOf(HasLand(corner.X, 0), HasLand(0, corner.Y), HasLand(corner.X, corner.Y));
        if (surroundings == null)
        {
            if (shore) shore!.Node.IsOn = false;
            return;
        }

        if (!shore)
        {
            var template = VerticalFacePrefabOverride ? VerticalFacePrefabOverride : Assets.Get<Template>(PrefabDB.kPrefabName_CellSide_BrownRock);
            if (!template) return;

            shore = template!.Create(VerticalFaceLocator).Get<Sprite>()!;
            shore.Node.Position = Beside(corner.X * 0.5f, corner.Y * 0.5f);
            TakeColourOfPlace(shore.Node);
        }
        shore!.Node.IsOn = true;
        ShowKind(shore, corner, surroundings, m_xIndex, m_yIndex);
    }

    static string? SurroundingsOf(bool beside, bool below, bool across) => (beside, below) switch
    {
        (true, true) => null,
        (false, false) => "cape",
        (true, false) => across ? "bay_row" : "row",
        (false, true) => across ? "bay_column" : "column",
    };

    /// <summary>For pictures of land that is not there yet.</summary>
    /// <param name="hasLand">Counted from the place.</param>
    internal static void DrawShores(Node ground, int x, int y, Func<int, int, bool> hasLand)
    {
        foreach (var corner in corners)
            if (SurroundingsOf(hasLand(corner.X, 0), hasLand(0, corner.Y), hasLand(corner.X, corner.Y)) is { } surroundings
                && Assets.Get<Template>(PrefabDB.kPrefabName_CellSide_BrownRock)!.Create(ground).Get<Sprite>() is { } shore)
            {
                shore.Node.Position = Beside(corner.X * 0.5f, corner.Y * 0.5f);
                ground.Get<Cell>().Alive()?.TakeColourOfPlace(shore.Node);
                ShowKind(shore, corner, surroundings, x, y);
            }
    }

    static void ShowKind(Sprite shore, (string Name, int X, int Y) corner, string surroundings, int x, int y)
    {
        // All cells around a corner choose the same kind, so that their pieces fit together.
        uint kind = Chance(x + (corner.X + 1) / 2, y + (corner.Y + 1) / 2) % ShoresOfAKind + 1;
        shore.Picture = Assets.Get<Picture>($"shore_{corner.Name}_{surroundings}_{kind}");
        // Earth is only there where it can be seen.
        if (shore.Node.Child(BareEarth).Alive()?.Get<Sprite>() is { } earth) earth.Picture = Assets.Get<Picture>($"earth_{corner.Name}_{surroundings}_{kind}");
    }

    void ShowTuft(Vector3? place)
    {
        if (m_tuft) m_tuft!.IsOn = place != null;
        if (place == null || TuftPrefabs.Length == 0) return;

        if (!m_tuft) m_tuft = MakeTuft(Chance(m_yIndex, m_xIndex));
        m_tuft!.Position = place.Value;
    }

    Node MakeTuft(uint chance)
    {
        var tuft = TuftPrefabs[chance % TuftPrefabs.Length].Create(VerticalFaceLocator);
        TakeColourOfPlace(tuft);
        CampSeason.In(Game.Instance.Alive()?.CurrentLevel?.Data)?.Part("Plants").Alive()?.Create(tuft);
        return tuft;
    }

    /// <summary>On the shore or where four cells meet; most cells have none. It follows from the cell's place alone and never moves.</summary>
    Vector3? PlaceForTuft()
    {
        if (m_board.IsBrook(this) || Game.Instance.Alive()?.CurrentLevel?.Data is { MapTuftDisabled: true }) return null;

        uint chance = Chance(m_xIndex, m_yIndex);
        float along = (chance >> 8) % 5 * 0.12f - 0.24f;
        if (chance % 3 == 0)
        {
            if (!HasLand(0, -1)) return Beside(along, -BesideTheCell);
            if (!HasLand(-1, 0)) return Beside(-BesideTheCell, along);
            if (!HasLand(0, 1)) return Beside(along, BesideTheCell);
            if (!HasLand(1, 0)) return Beside(BesideTheCell, along);
        }
        return chance % 7 == 1 && HasLand(-1, 0) && HasLand(0, -1) && HasLand(-1, -1) ? Beside(-0.5f, -0.5f) : null;
    }

    /// <summary>It comes over the far rim of the land and falls from the near one. Under the mist it flows on.</summary>
    void ShowBrook()
    {
        bool isHere = m_board.IsBrook(this);
        if (m_brook) m_brook!.Node.IsOn = isHere;
        if (!isHere) return;

        if (!m_brook) m_brook = Assets.Get<Template>("Land/Brook")!.Create(VerticalFaceLocator).Get<Sprite>()!;
        m_brook!.Picture = Assets.Get<Picture>(PictureOfBrook(m_yIndex, !m_board.MapHasLand(m_xIndex, m_yIndex - 1), !m_board.MapHasLand(m_xIndex, m_yIndex + 1)));
    }

    /// <summary>Every second piece sways to the other side.</summary>
    internal static string PictureOfBrook(int y, bool isLast, bool isFirst) => $"stream_{(isLast ? "fall_" : isFirst ? "spring_" : "")}{y % 2 + 1}";

    /// <summary>Sand, snow, turf by night, or the gold of the leaf land. What grows there later is hushed and healed from this colour.</summary>
    internal void TakeColourOfPlace(Node part)
    {
        var place = Game.Instance.Alive()?.CurrentLevel?.Data;
        if ((IsGolden ? gold : CampSeason.In(place) is { Ground: { } ofSeason } ? ofSeason : place?.Ground) is { } ground && part.Get<Drawing>() is { } drawing) drawing.SharedMaterial = ground;
    }

    bool HasLand(int right, int up) => m_board.GetGround(m_xIndex + right, m_yIndex + up) is { IsCovered: false };

    /// <summary>A place in steps of the grid from the cell's middle, as deep as it lies.</summary>
    static Vector3 Beside(float right, float up)
    {
        var at = Board.MapGridToWorld(right, up);
        return new(at, at.Y);
    }

    static uint Chance(int x, int y)
    {
        uint mixed = (uint)x * 73856093u ^ (uint)y * 19349663u;
        mixed = (mixed ^ mixed >> 13) * 0x5bd1e995u;
        return mixed ^ mixed >> 15;
    }
}
