namespace Nimbrook.Engine;

/// <summary>The virtual screen: it always holds 1920 × 1080 units around its centre and grows in the direction in which the window is longer.</summary>
public sealed class UiRoot : Component
{
    public const int DesignWidth = 1920, DesignHeight = 1080;

    public float Width => MathF.Max(DesignWidth, DesignHeight * Aspect);
    public float Height => MathF.Max(DesignHeight, DesignWidth / Aspect);
    public float UnitsPerPixel => Height / Screen.Height;

    static float Aspect => (float)Screen.Width / Screen.Height;
}
