namespace Nimbrook;

/// <summary>A button with a sound of its own.</summary>
public sealed class VexaButtonTapSound : Component
{
    public string tapSoundName = "";

    protected override void OnStarted() => Node.On().Tapped += _ => AudioPlayer.PlaySound(tapSoundName);
}

/// <summary>Sounds whenever it is shown.</summary>
public sealed class ObjectEnableSound : Component
{
    public string soundName = "";
    public float delayTime;

    protected override void OnShown() => DelayInvoke.DelayDo(() => AudioPlayer.PlaySound(soundName), delayTime);
}
