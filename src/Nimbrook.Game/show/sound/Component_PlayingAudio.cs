namespace Nimbrook;

public enum AudioStateID { NotStarted, PlayingNormally, Paused, FadingIn, FadingOut, Finished }

/// <summary>A sound that is heard: an effect, which goes when it is over, a loop, or the voice of the music.</summary>
public sealed partial class Component_PlayingAudio : Component
{
    public const int k_NONE = -1, k_MUSIC = -2;
    const float SecondsOfEcho = 0.2f;                   // until the last of it has left the loudspeaker

    /// <summary>Of effects and loops when the settings allow all. Their template says it.</summary>
    public static float k_MASTER_BASELINE_VOLUME { get; private set; } = 1;

    Voice m_source = null!;
    int m_clipLoopID = k_NONE;

    public AudioStateID AudioState { get; private set; }
    public bool IsLooped => m_clipLoopID != k_NONE;
    bool IsMusic => m_clipLoopID == k_MUSIC;

    protected override void OnCreated()
    {
        m_source = Node.GetOrAdd<Voice>();
        k_MASTER_BASELINE_VOLUME = m_source.Volume;
    }

    /// <summary>Once. Then its node goes.</summary>
    public void Init(Sound clip)
    {
        Start(clip);
        Run(EndWithItsSound());
    }

    /// <summary>Until it is stopped.</summary>
    public void InitLoop(Sound clip, int clipLoopID)
    {
        m_clipLoopID = clipLoopID;
        Start(clip);
    }

    public void InitMusic(Sound clip, bool fadeIn, float fadeInTime)
    {
        m_clipLoopID = k_MUSIC;
        Start(clip);
        if (fadeIn) FadeIn(fadeInTime, forceToNoVolumeFirst: true);
    }

    void Start(Sound clip)
    {
        m_source.Stop();
        (m_source.Sound, m_source.Loop) = (clip, IsLooped);
        ResetVolume();
        m_source.Play();
        AudioState = AudioStateID.PlayingNormally;
    }

    IEnumerator<Wait> EndWithItsSound()
    {
        while (m_source.IsPlaying || AudioState == AudioStateID.Paused) yield return Wait.Frame;
        yield return Wait.RealSeconds(SecondsOfEcho);
        Invokable_AudioDone();
    }

    public void KillAudioManually()
    {
        m_source.Stop();
        Invokable_AudioDone();
    }

    /// <summary>The music keeps its voice; everything else goes.</summary>
    public void Invokable_AudioDone()
    {
        AudioState = AudioStateID.Finished;
        if (!IsMusic) Node.Destroy();
    }

    protected override void OnFrame()
    {
        if (AudioState is AudioStateID.FadingIn or AudioStateID.FadingOut) Fade();
        FollowSettings();
    }

    protected override void OnDestroyed() => AudioManager.AudioStopped(m_clipLoopID);
}
