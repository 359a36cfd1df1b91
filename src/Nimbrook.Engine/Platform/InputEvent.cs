using System.Numerics;

namespace Nimbrook.Engine;

public enum InputKind { TouchDown, TouchMove, TouchUp, TouchLost, Hover, Wheel, Pan, KeyDown, KeyUp, Text, Resized, Paused, Resumed, FocusGained, FocusLost, Quit }

/// <summary>A lost touch was taken by the system and not lifted. Positions are pixels from the lower left corner of the picture. That of the wheel is its turn, 0.1 a notch; that of a pan how far the land is pulled.</summary>
public readonly record struct InputEvent(InputKind Kind, int Finger, Vector2 Position, Key Key, string? Text);
