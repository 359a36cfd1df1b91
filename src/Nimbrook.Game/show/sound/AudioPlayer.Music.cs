namespace Nimbrook;

// Pieces of music by name, for who wants one outside the music of the places. One at a time.
public sealed partial class AudioPlayer
{
    public static void SetMusicVolume(float volume) => Instance.music.SetVolumes(volume);

    public static void UpdateMusicVolume(float vol)
    {
        MusicManager.SetVolume(vol);
        SetMusicVolume(vol);
    }
}
