using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The ear: voices with a reach are as loud as they are near to its node.</summary>
public sealed class Listener : Component
{
    static Listener? ear;

    public static float Volume { get; set; } = 1;
    public static bool Paused { get; set; }

    internal static Vector3 Place => ear ? ear.Node.WorldPosition : default;

    internal override void Entered() => ear = this;
    internal override void Left() { if (ear == this) ear = null; }
}
