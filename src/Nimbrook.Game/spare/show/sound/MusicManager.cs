/*
 * Ends the track by fading it out over SecondsOfChange.
 */
namespace Nimbrook;

public partial class MusicManager
{
    public static void StopTrack() => FadeOut(SecondsOfChange);
}
