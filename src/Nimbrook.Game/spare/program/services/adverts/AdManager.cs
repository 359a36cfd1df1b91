namespace Nimbrook;

public static partial class AdManager
{
    public static bool AdIsPlaying => isPlaying;
}
