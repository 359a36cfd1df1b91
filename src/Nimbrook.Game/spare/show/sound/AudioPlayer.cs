/*
 * Controls sounds and music by id or by name; names become ids through the two collections of
 * Instance, which must be set. The list lastPlayedSounds is worked off from its end when sounds
 * are stopped. The field curMusicId holds the music last asked for: PlayMusic sets it,
 * DestroyMusic resets it, and the calls without an argument act on it. Where an id has no voice,
 * setters do nothing and queries give -1 or false.
 */
namespace Nimbrook;

public partial class AudioPlayer
{
    public static void StopLastestSound()
    {
        if (lastPlayedSounds.Count == 0) return;

        StopSound(lastPlayedSounds[^1]);
        // Shortening the list here is what lets the loop in StopLastSounds come to an end.
        lastPlayedSounds.RemoveAt(lastPlayedSounds.Count - 1);
    }

    public static void StopLastSounds()
    {
        while (lastPlayedSounds.Count > 0) StopLastestSound();
    }

    /// <summary>In seconds, -1 when there is no such sound.</summary>
    public static float GetSoundSourceLength(int soundId) => VoiceOf(soundId).Alive()?.Sound.Alive()?.Seconds ?? -1;
    public static float GetSoundSourceLength(string soundName) => GetSoundSourceLength(Instance.sounds.IdOf(soundName));

    public static bool IsSoundPlaying(int soundId) => VoiceOf(soundId) is { IsPlaying: true };
    public static bool IsSoundPlaying(string soundName) => IsSoundPlaying(Instance.sounds.IdOf(soundName));

    public static void DestroySound(int soundId) => Instance.sounds.Destroy(soundId);
    public static void DestroySound(string soundName) => DestroySound(Instance.sounds.IdOf(soundName));

    /// <summary>Until it is played again.</summary>
    public static void SetSoundSourceVolume(int soundId, float volume)
    {
        if (VoiceOf(soundId) is { } voice) voice.Volume = volume;
    }

    public static void SetSoundSourceVolume(string soundName, float volume) => SetSoundSourceVolume(Instance.sounds.IdOf(soundName), volume);

    public static void SetSoundPitch(int soundId, float pitch)
    {
        if (VoiceOf(soundId) is { } voice) voice.Pitch = pitch;
    }

    public static void SetSoundPitch(string soundName, float pitch) => SetSoundPitch(Instance.sounds.IdOf(soundName), pitch);
    /// <summary>
    /// Scales the pitch that each sound has in its entry, whereas the overloads with an id replace
    /// the voice's pitch outright.
    /// </summary>
    public static void SetSoundPitch(float pitch) => Instance.sounds.SetPitches(pitch);

    /// <summary>
    /// It is -1 while no music is chosen.
    /// </summary>
    static int curMusicId = -1;

    public static int GetCurMusicId() => curMusicId;
    public static float GetCurMusicVolume() => PieceOf(curMusicId).Alive()?.Volume ?? -1;

    /// <summary>The one before it stops.</summary>
    public static void PlayMusic(int musicId)
    {
        // The check keeps a piece that is asked for twice from being cut off and started again.
        if (musicId != curMusicId) StopMusic(curMusicId);
        curMusicId = musicId;
        // The id above is stored even if the method ends here, because there is no voice or it
        // already plays.
        if (PieceOf(musicId) is not { IsPlaying: false } voice) return;

        voice.Volume = MusicManager.Volume;
        voice.Play();
    }

    public static void PlayMusic(string musicName) => PlayMusic(Instance.music.IdOf(musicName));

    public static void PauseMusic(int musicId) => PieceOf(musicId).Alive()?.Pause();
    public static void PauseMusic(string musicName) => PauseMusic(Instance.music.IdOf(musicName));
    public static void PauseMusic() => PauseMusic(curMusicId);
    /// <summary>
    /// Works after a stop as well as after a pause, since neither clears curMusicId.
    /// </summary>
    public static void ResumeMusic() => PieceOf(curMusicId).Alive()?.Play();

    public static void StopMusic(int musicId) => PieceOf(musicId).Alive()?.Stop();
    public static void StopMusic(string musicName) => StopMusic(Instance.music.IdOf(musicName));

    public static void DestroyMusic(int musicId)
    {
        // Otherwise later calls without an argument would still aim at the destroyed piece.
        if (musicId == curMusicId) curMusicId = -1;
        Instance.music.Destroy(musicId);
    }

    public static void DestroyMusic(string musicName) => DestroyMusic(Instance.music.IdOf(musicName));

    public static void SetMusicSourceVolume(int musicId, float volume)
    {
        if (PieceOf(musicId) is { } voice) voice.Volume = volume;
    }

    public static void SetMusicSourceVolume(string musicName, float volume) => SetMusicSourceVolume(Instance.music.IdOf(musicName), volume);

    /// <summary>A voice that belongs to somebody else, at a share of the volume of all sounds.</summary>
    public static void PlaySound(Voice sound, float volume)
    {
        // A share of zero or less counts as full: with all sounds at 0.5, a share of 0.4 gives
        // 0.2, and 0 gives 0.5.
        sound.Volume = AudioManager.Volume * (volume > 0 ? volume : 1);
        sound.Play();
    }

    static Voice? PieceOf(int id) => Instance.music.Of(id);
}
