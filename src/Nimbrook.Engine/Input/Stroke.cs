namespace Nimbrook.Engine;

/// <summary>A text that was typed or, without one, a key that went down or repeats because it is held.</summary>
readonly record struct Stroke(string Text, Key Key, bool Shift, bool Control);
