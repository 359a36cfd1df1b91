namespace Nimbrook;

/// <summary>Plays effects by name, equally loud wherever they happen. What nobody has recorded is silent.</summary>
public sealed class AudioPlayer : Component
{
    const float SecondsAsOne = 0.05f;                   // the same sound started again so soon would only be noise
    const string AnyButton = "VexaButtonTapSound", Click = "SFX_ButtonClick1";

    static readonly Dictionary<string, double> starts = [];
    static AudioPlayer? instance;

    Voice voice = null!;

    /// <summary>A sound of several recordings gives the next one.</summary>
    public static void PlaySound(string soundName) => Play(soundName, AudioBundle.Of(soundName), itemLevel: 0);

    /// <summary>A sound of several recordings gives the one of the item's level; those of higher levels begin anew.</summary>
    public static void PlaySound(string soundName, int itemLevel) => Play(soundName, AudioBundle.Of(soundName), itemLevel);

    static void Play(string name, AudioBundle bundle, int itemLevel)
    {
        if (!instance || Time.RealNow - starts.GetValueOrDefault(name, double.MinValue) < SecondsAsOne) return;
        if ((itemLevel > 0 ? bundle.GetClip(itemLevel) : bundle.GetClip()) is not { } clip) return;

        starts[name] = Time.RealNow;
        instance.voice.PlayOnce(clip);
    }

    protected override void OnCreated()
    {
        instance = this;
        voice = Node.GetOrAdd<Voice>();
        Button.PlaySound = static sound => PlaySound(sound == AnyButton ? Click : sound);
    }

    protected override void OnFrame() => voice.Volume = AudioManager.Volume;
}
