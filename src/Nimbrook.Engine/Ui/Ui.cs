using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Who has the fingers and the mouse.</summary>
public static class Ui
{
    public static Touchable On(this Node node) => node.GetOrAdd<Touchable>();
    public static Node? At(Vector2 screen, bool touchableOnly = true) => null;   // topmost widget of the cameras that take touches
    public static Node? Hovered => null;
    public static Node? Pressed(int finger = 0) => null;
}
