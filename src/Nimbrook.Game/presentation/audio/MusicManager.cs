namespace Nimbrook;

/// <summary>The music of home and of levels.</summary>
public sealed partial class MusicManager : Component
{
    public static void FadeOut(float seconds) => NotBuilt.Yet("music");
}
