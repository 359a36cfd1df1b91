using System.Numerics;

namespace Nimbrook.Engine;

public enum TouchPhase { Began, Moved, Still, Ended, Cancelled }

/// <summary>A finger on the screen, in pixels from the lower left corner of the picture. When it has ended or was cancelled it is seen for one frame.</summary>
public readonly record struct Touch(int Finger, Vector2 From, Vector2 Position, Vector2 Moved, TouchPhase Phase, double Began)
{
    /// <summary>It is too far from where it went down for a tap, on buttons, things and open land alike.</summary>
    public bool IsDrag => Vector2.Distance(From, Position) > Gesture.DragInches * Screen.Dpi;

    /// <summary>It was lifted soon, where it went down. Buttons are more patient.</summary>
    public bool IsTap => Phase == TouchPhase.Ended && !IsDrag && Time.Now - Began <= Gesture.TapSeconds;
}

/// <summary>Control is the key for commands: on a Mac that with the clover. The letters come only together with it. Console is the one left of the 1, Desk is F2.</summary>
public enum Key { Escape, Space, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Shift, Control, A, C, V, X, Console, Desk, Tab }
