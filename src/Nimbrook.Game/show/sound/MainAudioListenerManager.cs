namespace Nimbrook;

/// <summary>Plays its own music while the game loads, until the first place has some.</summary>
public sealed class MainAudioListenerManager : Singleton<MainAudioListenerManager>
{
    const string LoadingMusic = "BGM/Background_Garden";
    const float SecondsToFade = 1;

    Voice loadingAudioSource = null!;

    protected override void OnStarted()
    {
        loadingAudioSource = Node.GetOrAdd<Voice>();
        (loadingAudioSource.Sound, loadingAudioSource.Loop, loadingAudioSource.Volume) = (Assets.Get<Sound>(LoadingMusic), true, MusicManager.Volume);
        loadingAudioSource.Play();
    }

    public static void DestroyLoadingBgm()
    {
        if (Exists && Instance.loadingAudioSource.Alive() is { IsPlaying: true } music)
            Tween.Value(music.Volume, 0, SecondsToFade, volume => music.Volume = volume).InRealTime().Then(() => music.Node.Destroy());
    }
}
