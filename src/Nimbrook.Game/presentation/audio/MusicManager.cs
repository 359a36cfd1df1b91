namespace Nimbrook;

/// <summary>One piece of music at a time. The old one fades before the next begins, and the last wish counts.</summary>
public sealed class MusicManager : Component
{
    const float SecondsOfChange = 1;
    const string Folder = "BGM/", WhileLoading = "Background_Garden";

    static readonly string[] MUSIC_Home = ["Home_Brook", "Home_Evening"], MUSIC_Level = ["Islet_Morning", "Islet_Willows", "Islet_Hush"];
    static MusicManager? instance;

    Voice voice = null!;
    Sound? wanted;                                      // null: silence
    float share, fadeSeconds = SecondsOfChange;         // of the volume that is heard now

    internal static string Playing => instance.Alive()?.voice is { IsPlaying: true, Sound: { } piece } ? piece.Address[Folder.Length..] : "";

    /// <summary>The music of the place where the player is.</summary>
    public static void StartTrack()
    {
        if (Game.InAHomeArea) Request(MUSIC_Home[Globals.RandomInt(0, MUSIC_Home.Length - 1)]);
        else if (Game.Instance.CurrentLevel?.Data is { } level) Request(MUSIC_Level[Math.Clamp(level.MusicTrackIndex, 0, MUSIC_Level.Length - 1)]);
    }

    public static void FadeOut(float seconds)
    {
        if (instance) (instance.wanted, instance.fadeSeconds) = (null, seconds);
    }

    internal static void Request(string piece)
    {
        if (instance && Assets.Get<Sound>(Folder + piece) is { } found) (instance.wanted, instance.fadeSeconds) = (found, SecondsOfChange);
    }

    protected override void OnCreated()
    {
        instance = this;
        voice = Node.GetOrAdd<Voice>();
        voice.Loop = true;
        Request(WhileLoading);
    }

    protected override void OnFrame()
    {
        bool isWanted = voice.Sound == wanted;
        float step = Time.RealDelta / MathF.Max(fadeSeconds, 0.01f);
        share = Math.Clamp(isWanted ? share + step : share - step, 0, 1);
        voice.Volume = share * AudioManager.MusicVolume;
        if (isWanted || share > 0) return;

        voice.Stop();
        voice.Sound = wanted;
        voice.Play();
    }
}
