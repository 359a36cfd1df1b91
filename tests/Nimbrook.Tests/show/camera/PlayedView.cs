using System.Numerics;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>A camera over empty land of 40 × 30 world units around the origin, and fingers on a screen of 1920 × 1080 with 100 dots an inch.</summary>
sealed class PlayedView
{
    readonly NullBackend backend = new();

    public CameraManager Camera { get; }

    public PlayedView(bool isHome = false, bool isLocked = false)
    {
        App.Backend = backend;
        backend.Screen = (1920, 1080, 100);
        Game.Instance = new Game { Node = new(), CurrentLevel = new() { Data = new() { LevelID = isHome ? Consts.LEVEL_HOME : "Level_Test", IsAHomeArea = isHome }, LoadComplete = true } };
        Game.GameState = GameStateID.InLevel;
        DrawnBoard.Open(1, 1).m_bounds = new(default, new(40, 30, 999));

        var node = new Node("Camera");
        node.Add<Camera>();
        Camera = node.Add<CameraManager>();
        Camera.PrepareForLevel(isLocked);
        new Node("Input").Add<InputManager>();
        Frames(2);
    }

    public void Frames(int count = 1, double seconds = 1 / 60.0)
    {
        for (; count > 0; count--)
        {
            backend.Now += seconds;
            Frame.Run(backend);
        }
    }

    public void Press(float x, float y, int finger = 0) => Send(InputKind.TouchDown, x, y, finger);
    public void Move(float x, float y, int finger = 0) => Send(InputKind.TouchMove, x, y, finger);
    public void Release(float x, float y, int finger = 0) => Send(InputKind.TouchUp, x, y, finger);
    public void Hover(float x, float y) => Send(InputKind.Hover, x, y, 0);
    public void Wheel(float units) => Send(InputKind.Wheel, 0, units, 0);
    public void Pull(float x, float y) => Send(InputKind.Pan, x, y, 0);
    public void LoseFocus() => Send(InputKind.FocusLost, 0, 0, 0);

    public void Hold(Key key)
    {
        backend.Events.Enqueue(new(InputKind.KeyDown, 0, default, key, null));
        Frames();
    }

    void Send(InputKind kind, float x, float y, int finger)
    {
        backend.Events.Enqueue(new(kind, finger, new(x, y), default, null));
        Frames();
    }
}
