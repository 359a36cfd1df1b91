/*
 * Plays one piece of music at a time and controls pieces by id or name. PlayMusic stores the id in
 * curMusicId, on which the calls without an argument act. Names become ids through Instance.music,
 * so Instance must be set.
 */
namespace Nimbrook;

public partial class AudioPlayer
{
    static int curMusicId = -1;

    public static int GetCurMusicId() => curMusicId;
    public static float GetCurMusicVolume() => PieceOf(curMusicId).Alive()?.Volume ?? -1;

    /// <summary>The one before it stops.</summary>
    public static void PlayMusic(int musicId)
    {
        // Asking again for the current piece does not stop it, so it plays on without a break.
        if (musicId != curMusicId) StopMusic(curMusicId);
        curMusicId = musicId;
        // Leaves when there is no voice or it already plays; its volume then stays as it was.
        if (PieceOf(musicId) is not { IsPlaying: false } voice) return;

        voice.Volume = MusicManager.Volume;
        voice.Play();
    }

    public static void PlayMusic(string musicName) => PlayMusic(Instance.music.IdOf(musicName));

    public static void PauseMusic(int musicId) => PieceOf(musicId).Alive()?.Pause();
    public static void PauseMusic(string musicName) => PauseMusic(Instance.music.IdOf(musicName));
    public static void PauseMusic() => PauseMusic(curMusicId);
    public static void ResumeMusic() => PieceOf(curMusicId).Alive()?.Play();

    /// <summary>
    /// The id stays current, so ResumeMusic can start a stopped piece again.
    /// </summary>
    public static void StopMusic(int musicId) => PieceOf(musicId).Alive()?.Stop();
    public static void StopMusic(string musicName) => StopMusic(Instance.music.IdOf(musicName));

    public static void DestroyMusic(int musicId)
    {
        if (musicId == curMusicId) curMusicId = -1;
        Instance.music.Destroy(musicId);
    }

    public static void DestroyMusic(string musicName) => DestroyMusic(Instance.music.IdOf(musicName));

    public static void SetMusicSourceVolume(int musicId, float volume)
    {
        if (PieceOf(musicId) is { } voice) voice.Volume = volume;
    }

    public static void SetMusicSourceVolume(string musicName, float volume) => SetMusicSourceVolume(Instance.music.IdOf(musicName), volume);
}
