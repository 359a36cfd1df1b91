using System.Numerics;

namespace Nimbrook.Engine;

enum ClipProperty { Move, Turn, Scale, Color, Alpha, Picture, On }

/// <summary>A value at a time. Numbers are x, y (move, scale), degrees (turn), a share (alpha), red, green, blue, alpha (color) or 1 for on; Text is a picture's address.</summary>
readonly record struct ClipKey(float Time, Vector4 Value, string Text = "");

/// <summary>What one property of one node does during a clip. Moves, turns and scales count from how the node stands in its template.</summary>
sealed record ClipTrack(string Path, ClipProperty Property, ClipKey[] Keys);

/// <summary>A clip as a template tells it. All objects of the template share it.</summary>
sealed record Clip(string Name, float Seconds, bool Loops)
{
    public List<ClipTrack> Tracks { get; } = [];
    public List<(float Time, string Method)> Calls { get; } = [];      // of the nearest component above that has it
    public string StartsOn { get; init; } = "";                         // the trigger, or NUMBER:VALUE, that starts it
}
