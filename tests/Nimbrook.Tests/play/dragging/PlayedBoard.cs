using System.Numerics;
using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>
/// A board that a finger plays on. As in DrawnBoard, but with real nodes, a camera and frames; capital letters are things of 2 × 2 cells.
/// Of "r" and "R" nothing can be dragged, "H" is a home of creatures.
/// </summary>
sealed class PlayedBoard
{
    readonly NullBackend backend = new();
    readonly int width, height;

    public Board Board { get; }

    public PlayedBoard(string picture)
    {
        App.Backend = backend;
        backend.Screen = (1920, 1080, 96);
        Game.Instance = new Game { Node = new(), CurrentLevel = new() { Data = new() { LevelID = "Level_Test" }, LoadComplete = true, m_state = LevelStateID.Playing } };
        Game.GameState = GameStateID.InLevel;

        var rows = picture.Split('\n').Select(static row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        (width, height) = (rows[0].Length, rows.Length);
        Board = DrawnBoard.Of(string.Join('\n', rows.Select(static row => string.Join(' ', row.Select(static sign => char.IsLetter(sign[0]) ? "." : sign)))));
        Board.m_boundsWideForOffGridObjects = new(default, new(99));
        for (int x = 0; x < width; x++)
            for (int y = 0; y < height; y++)
                if (rows[height - 1 - y][x][0] is var sign && char.IsLetter(sign) && !Board.GetCell(x, y)!.Occupied) Put(sign, x, y);

        new Node("Camera") { Position = new(Board.MapGridToWorld(width / 2f, height / 2f), 0) }.Add<Camera>();
        new Node("Input").Add<InputManager>();
        Frames(3);
    }

    /// <summary>Nothing is sold where nothing can be stored.</summary>
    public void LetSave()
    {
        Game.HasResetMainPanel = true;
        Camera.Main!.Node.Add<CameraManager>();
    }

    void Put(char sign, int x, int y)
    {
        int size = char.IsUpper(sign) ? 2 : 1;
        if (!MatchObjectDefinition.TryGetValue(sign.ToString(), out var kind))
            MatchObjectDefinition.Definitions[sign.ToString()] = kind = new()
            {
                PrefabName = sign.ToString(), WidthInTiles = size, HeightInTiles = size, Selectable = true, Draggable = sign is not ('r' or 'R'),
                Categories = sign == 'H' ? [CategoryID.MonsterHouse] : [],
            };
        var thing = new Node(sign.ToString()).Add<TappedThing>();
        thing.SetDefinition(kind);
        var place = Board.GetMetaCell(x, y, size, size)!;
        thing.SetRootPosition(place.Center);
        thing.OccupyMetaCell(place);
        thing.Initialize();
    }

    /// <summary>A thing that has a definition and a template.</summary>
    public DrawnObject Place(string name, int x, int y)
    {
        var kind = MatchObjectDefinition.Definitions[name]!;
        return kind.PlaceIn(Board.GetMetaCell(x, y, kind.WidthInTiles, kind.HeightInTiles)!)!;
    }

    /// <summary>As at a start.</summary>
    public void Load(IEnumerable<SaveData_DrawnObject> things)
    {
        DrawnObject.CurrentLevel!.LoadComplete = false;
        foreach (var thing in things) DrawnObject.LoadFromSave_Entity(thing).GetAwaiter().GetResult();
        DrawnObject.CurrentLevel.LoadComplete = true;
        Frames(2);
    }

    sealed class TappedThing : DrawnObject
    {
        public int Taps;

        public override void Tapped()
        {
            Taps++;
            base.Tapped();
        }
    }

    public static int TapsOn(DrawnObject? thing) => thing is TappedThing { Taps: var taps } ? taps : 0;

    public DrawnObject At(int x, int y) => Board.GetCell(x, y)!.m_occupant!;

    public void Frames(int count = 1)
    {
        for (; count > 0; count--)
        {
            backend.Now += 1 / 60.0;
            Frame.Run(backend);
        }
    }

    /// <summary>By the clock on the wall.</summary>
    public void Pass(int seconds)
    {
        backend.Now += seconds;
        Frames(5);
    }

    public void Press(Vector2 cell, int finger = 0) => Send(InputKind.TouchDown, cell, finger);
    public void Move(Vector2 cell, int finger = 0) => Send(InputKind.TouchMove, cell, finger);
    public void Release(Vector2 cell, int finger = 0) => Send(InputKind.TouchUp, cell, finger);

    /// <summary>And waits until everything that comes of it lies still.</summary>
    public void Tap(int x, int y)
    {
        Press(new(x, y));
        Release(new(x, y));
        Frames(90);
    }

    /// <summary>Over all places between two cells, which are counted from the lower left corner, and waits until everything lies still or so many frames have passed.</summary>
    public void Drag(Vector2 from, Vector2 to, int framesAfter = 90)
    {
        Press(from);
        for (int step = 1; step <= 10; step++) Move(Vector2.Lerp(from, to, step / 10f));
        Frames(5);
        Release(to);
        Frames(framesAfter);
    }

    public void LoseFocus()
    {
        backend.Events.Enqueue(new(InputKind.FocusLost, 0, default, default, null));
        Frames();
    }

    void Send(InputKind kind, Vector2 cell, int finger)
    {
        var world = Board.MapGridToWorld(cell.X + 0.5f, cell.Y + 0.5f);
        backend.Events.Enqueue(new(kind, finger, Camera.Main!.ToScreen(new(world, 0)), default, null));
        Frames();
    }

    public override string ToString() => string.Join('\n', Enumerable.Range(0, height).Reverse().Select(y => string.Join(' ', Enumerable.Range(0, width).Select(x => Sign(Board.GetCell(x, y))))));

    static string Sign(Cell? cell) => cell == null ? "-" : cell.m_occupant.Alive()?.Definition!.PrefabName ?? (cell.Dead ? "#" : ".");
}
