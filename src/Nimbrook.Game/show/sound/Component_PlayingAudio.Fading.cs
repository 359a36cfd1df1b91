namespace Nimbrook;

// It fades between silence and its own volume, and can rest while nobody hears it. Volumes here are shares of what the settings allow.
public sealed partial class Component_PlayingAudio
{
    const float SecondsToPause = 1, SoftShare = 0.25f;

    readonly Timer m_fadeTimer = new();
    float volume, m_baselineVolume = 1, m_fadeFromVolume, m_fadeToVolume;
    bool m_fadeToPause;

    public void SetCurrentVolume(float newVolume, bool makeThisNewBaselineVolume)
    {
        volume = newVolume;
        if (makeThisNewBaselineVolume) SetBaseVolume(newVolume);
        FollowSettings();
    }

    public void SetBaseVolume(float newVolume) => m_baselineVolume = MathF.Max(0, newVolume);
    public void ResetVolume() => SetCurrentVolume(m_baselineVolume, makeThisNewBaselineVolume: false);

    void FollowSettings() => m_source.Volume = volume * (IsMusic ? MusicManager.Volume : k_MASTER_BASELINE_VOLUME * AudioManager.Volume);

    /// <summary>To its own volume, from above as well. A paused one goes on from silence.</summary>
    public void FadeIn(float fadeSeconds, bool forceToNoVolumeFirst)
    {
        if (AudioState == AudioStateID.FadingIn) return;

        if (forceToNoVolumeFirst) volume = 0;
        else if (volume == m_baselineVolume && AudioState != AudioStateID.FadingOut) return;
        if (AudioState == AudioStateID.Paused)
        {
            volume = 0;
            m_source.Play();
        }
        if (volume > m_baselineVolume) FadeOut(fadeSeconds, 1, pauseAfterFade: false);
        else StartFade(AudioStateID.FadingIn, fadeSeconds, m_baselineVolume);
    }

    /// <summary>To a share of its own volume. What fades already is there at once, and what is silent stays so.</summary>
    public void FadeOut(float fadeSeconds, float percentOfBaselineVolumeToFadeTo, bool pauseAfterFade)
    {
        if (volume <= 0) m_fadeToVolume = 0;
        if (AudioState is AudioStateID.NotStarted or AudioStateID.Paused or AudioStateID.FadingOut || volume <= 0)
        {
            CompleteFadeOut();
            return;
        }

        m_fadeToPause = pauseAfterFade;
        StartFade(AudioStateID.FadingOut, fadeSeconds, m_baselineVolume * percentOfBaselineVolumeToFadeTo);
    }

    public void FadeToSoft(float fadeSeconds) => FadeOut(fadeSeconds, SoftShare, pauseAfterFade: false);

    public void Pause(bool fadeOut)
    {
        if (fadeOut)
        {
            FadeOut(SecondsToPause, 0, pauseAfterFade: true);
            return;
        }

        m_source.Pause();
        AudioState = AudioStateID.Paused;
    }

    public void UnPause(bool fadeIn)
    {
        if (fadeIn) FadeIn(SecondsToPause, forceToNoVolumeFirst: false);
        else AudioState = AudioStateID.PlayingNormally;
        m_source.Play();
    }

    void StartFade(AudioStateID state, float seconds, float toVolume)
    {
        (AudioState, m_fadeFromVolume, m_fadeToVolume) = (state, volume, toVolume);
        m_fadeTimer.Set(seconds);
    }

    void Fade()
    {
        m_fadeTimer.Update(Time.RealDelta);
        if (m_fadeTimer.Going)
        {
            volume = float.Lerp(m_fadeFromVolume, m_fadeToVolume, m_fadeTimer.PercentElapsed);
            return;
        }
        if (AudioState == AudioStateID.FadingOut)
        {
            CompleteFadeOut();
            return;
        }

        volume = m_fadeToVolume;
        AudioState = AudioStateID.PlayingNormally;
    }

    /// <summary>Only when the music itself has faded may the next piece begin.</summary>
    void CompleteFadeOut()
    {
        volume = m_fadeToVolume;
        if (m_fadeToPause) m_source.Pause();
        AudioState = m_fadeToPause ? AudioStateID.Paused : AudioStateID.PlayingNormally;
        if (IsMusic) MusicManager.Event_FadeOutComplete();
    }
}
