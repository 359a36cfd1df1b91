namespace Nimbrook;

/// <summary>Plays sounds by their names, equally loud wherever they happen. What nobody has recorded is silent.</summary>
public sealed partial class AudioPlayer : Component
{
    const int MaxLastSoundCount = 5;
    const float SecondsAsOne = 0.05f;                   // the same sound started again so soon would only be noise
    const string AnyButton = "VexaButtonTapSound", Click = "SFX_ButtonClick1";

    static readonly Dictionary<string, double> starts = [];
    static readonly List<int> lastPlayedSounds = [];
    static AudioPlayer? instance;

    public List<AudioSet> soundSetList = [], musicSetList = [];

    NamedSounds sounds = null!, music = null!;

    public static AudioPlayer Instance
    {
        get
        {
            if (!instance) instance = Node.First<AudioPlayer>().Alive() ?? new Node("AudioPlayer") { OutlivesScenes = true }.Add<AudioPlayer>();
            return instance!;
        }
    }

    /// <summary>An effect may sound over itself; any other sound begins anew. Of several recordings the item's level chooses one, else they take turns.</summary>
    public static void PlaySound(string soundName, int itemLevel = 0)
    {
        if (!instance || Time.RealNow - starts.GetValueOrDefault(soundName, double.MinValue) < SecondsAsOne) return;

        starts[soundName] = Time.RealNow;
        if (!AudioManager.TryPlay(soundName, itemLevel)) PlaySound(instance.sounds.IdOf(soundName));
    }

    /// <summary>A loop that plays already goes on.</summary>
    public static void PlaySound(int soundId)
    {
        if (VoiceOf(soundId) is not { } voice) return;

        lastPlayedSounds.Add(soundId);
        if (lastPlayedSounds.Count > MaxLastSoundCount) lastPlayedSounds.RemoveAt(0);
        voice.Volume = AudioManager.Volume;
        if (voice is { IsPlaying: true, Loop: true }) return;

        voice.Stop();
        voice.Play();
    }

    public static void StopSound(int soundId) => VoiceOf(soundId).Alive()?.Stop();
    public static void StopSound(string soundName) => StopSound(Instance.sounds.IdOf(soundName));

    /// <summary>Of those that play now. They take the volume of the settings when they are played again.</summary>
    public static void SetSoundVolume(float volume) => Instance.sounds.SetVolumes(volume);

    public static void UpdateSoundVolume(float vol)
    {
        AudioManager.SetVolume(vol);
        SetSoundVolume(vol);
    }

    static Voice? VoiceOf(int id) => Instance.sounds.Of(id);

    protected override void OnCreated()
    {
        instance = this;
        (sounds, music) = (new(new("Sound", Node), "", soundSetList), new(new("Music", Node), "BGM/", musicSetList));
        Button.PlaySound = static sound => PlaySound(sound == AnyButton ? Click : sound);
    }
}
