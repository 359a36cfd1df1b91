namespace Nimbrook;

/// <summary>One piece of music at a time. The old one fades before the next begins, and the last wish counts.</summary>
public sealed partial class MusicManager : Singleton<MusicManager>
{
    const float SecondsOfChange = 1;
    const string Folder = "BGM/", MUSIC_Victory = "Victory";

    public string[] MUSIC_Home = ["Home_Brook", "Home_Evening"], MUSIC_Level = ["Islet_Morning", "Islet_Willows", "Islet_Hush", "Shore_Evening"];

    static float volumeAtStart = 1;                     // until the game is there

    Component_PlayingAudio m_audioPlayer = null!;
    Sound? m_nextTrack;                                 // waits until the current one has faded
    bool m_fadeInNextTrack;
    float m_fadeInNextTrackTime;

    /// <summary>The piece that is heard or fades; none between two.</summary>
    public Sound? CurrentMusicTrack { get; private set; }

    /// <summary>The voice of the music, for those who fade it while something else is heard.</summary>
    public static Component_PlayingAudio AudioPlayer => Instance.m_audioPlayer;

    public static bool Is(AudioStateID state) => Exists && AudioPlayer.AudioState == state;

    /// <summary>As chosen in the settings.</summary>
    public static float Volume => Game.Instance.Alive()?.musicVolume ?? volumeAtStart;

    public static void SetVolume(float vol) => Game.Instance.musicVolume = vol;

    /// <summary>The music of the place where the player is.</summary>
    public static void StartTrack()
    {
        MainAudioListenerManager.DestroyLoadingBgm();
        if (!Exists) return;

        if (Game.InAHomeArea) Instance.Request(Globals.RandomElement(Instance.MUSIC_Home));
        else if (Game.InAwayLevel) Instance.Request(Instance.LevelTrack(Game.Instance.CurrentLevel!.Data!.MusicTrackIndex));
    }

    /// <summary>While the stars are counted and gifts are chosen. The music of home ends it.</summary>
    public static void StartTrackOfVictory()
    {
        if (Exists) Instance.Request(MUSIC_Victory);
    }

    public static void StartTrackOfForest() => Instance.Request(Instance.LevelTrack(1));

    string? LevelTrack(int index) => MUSIC_Level.Length > 0 ? MUSIC_Level[Math.Clamp(index, 0, MUSIC_Level.Length - 1)] : null;

    void Request(string? piece) => RequestTrack(Assets.Get<Sound>(Folder + piece));

    /// <summary>False when it is playing already, or when there is no such piece.</summary>
    public bool RequestTrack(Sound? track, bool fadeOutCurrentTrack = true, float fadeOutTime = SecondsOfChange, bool fadeInNextTrack = false, float fadeInTime = SecondsOfChange)
    {
        if (!track) return false;
        if (track == CurrentMusicTrack)
        {
            m_nextTrack = null;
            m_audioPlayer.FadeIn(SecondsOfChange, forceToNoVolumeFirst: false);
            return false;
        }

        (m_nextTrack, m_fadeInNextTrack, m_fadeInNextTrackTime) = (track, fadeInNextTrack, fadeInTime);
        if (Is(AudioStateID.FadingOut)) return true;

        if (CurrentMusicTrack && fadeOutCurrentTrack) m_audioPlayer.FadeOut(fadeOutTime, 0, pauseAfterFade: false);
        else BeginNextTrack();
        return true;
    }

    void BeginNextTrack()
    {
        (CurrentMusicTrack, m_nextTrack) = (m_nextTrack, null);
        m_audioPlayer.InitMusic(CurrentMusicTrack!, m_fadeInNextTrack, m_fadeInNextTrackTime);
    }

    internal static void Event_FadeOutComplete()
    {
        if (Exists && Instance.m_nextTrack) Instance.BeginNextTrack();
    }

    /// <summary>Silence, until a piece is asked for.</summary>
    public static void FadeOut(float seconds)
    {
        if (!Exists) return;

        (Instance.CurrentMusicTrack, Instance.m_nextTrack) = (null, null);
        if (!Is(AudioStateID.FadingOut)) AudioPlayer.FadeOut(seconds, 0, pauseAfterFade: false);
    }

    /// <summary>After something else has been heard.</summary>
    public static void TryStartOrContinueTrack()
    {
        if (Is(AudioStateID.Paused)) AudioPlayer.UnPause(fadeIn: true);
        else if (Is(AudioStateID.NotStarted) || Is(AudioStateID.PlayingNormally) && !Instance.CurrentMusicTrack) StartTrack();
        else if (Is(AudioStateID.FadingOut) || Is(AudioStateID.PlayingNormally)) AudioPlayer.FadeIn(SecondsOfChange, forceToNoVolumeFirst: false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        volumeAtStart = QmSaveLoad.LoadVolumes().Music;
        m_audioPlayer = Node.GetOrAdd<Component_PlayingAudio>();
        Assets.PicturesArrived += BeginLate;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Assets.PicturesArrived -= BeginLate;
    }

    /// <summary>At the very first start the player may be quicker than his music.</summary>
    static void BeginLate()
    {
        if (Is(AudioStateID.NotStarted)) StartTrack();
    }
}
