using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Who has the fingers and the mouse.</summary>
public static class Ui
{
    public static Touchable On(this Node node) => node.GetOrAdd<Touchable>();

    /// <summary>The topmost widget at a point of the screen, as the cameras that take touches see it.</summary>
    public static Node? At(Vector2 screen, bool touchableOnly = true) => touchableOnly ? UiHits.Touchable(screen).Alive()?.Node : UiHits.Widget(screen).Alive()?.Node;
    public static Node? Hovered => UiInput.Hovered;

    /// <summary>On anything that can be touched here. The world has taps of its own.</summary>
    public static double SecondsSinceTap => Time.RealNow - UiInput.LastTap;

    /// <summary>The widget that a finger went down on; it keeps the finger until that leaves the screen or the widget goes.</summary>
    public static Node? Pressed(int finger = 0) => UiInput.Pressed(finger);

    /// <summary>Whether a finger went down on a widget. It is for nobody else until it goes down again.</summary>
    public static bool HasTaken(int finger) => UiInput.HasTaken(finger);

    /// <summary>Fingers that are down on a node, or on something below it, tap nothing when they are lifted.</summary>
    public static void LetGo(Node node) => UiInput.LetGo(node);

    /// <summary>Whether a finger went down on a node, or on something below it, and has left again what it touched there, or is clearly on its way.</summary>
    public static bool HasLeft(Node node, int finger = 0) => UiInput.HasLeft(node, finger);

    /// <summary>The finger is for the world from now on.</summary>
    public static void HandOver(int finger = 0) => UiInput.HandOver(finger);
}
