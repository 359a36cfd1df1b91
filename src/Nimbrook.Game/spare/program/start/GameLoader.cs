namespace Nimbrook;

public partial class GameLoader
{
    const float LeastWide = 16 / 9f - 0.1f;

    /// <summary>For panels that have another form on a narrow screen.</summary>
    public static bool UseAspect16x9 => (float)Screen.Width / Screen.Height >= LeastWide;
    public static bool UseAspect4x3 => !UseAspect16x9;
}
