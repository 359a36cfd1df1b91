namespace Nimbrook;

/// <summary>The music of home and of levels.</summary>
public sealed partial class MusicManager : Component
{
    /// <summary>The music of the place where the player is.</summary>
    public static void StartTrack() => NotBuilt.Yet("music");
    public static void FadeOut(float seconds) => NotBuilt.Yet("music");
}
