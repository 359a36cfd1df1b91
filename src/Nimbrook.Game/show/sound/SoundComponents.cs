namespace Nimbrook;

/// <summary>A button with a sound of its own.</summary>
public sealed class VexaButtonTapSound : Component
{
    public string tapSoundName = "";

    protected override void OnStarted() => Node.On().Tapped += _ => AudioPlayer.PlaySound(tapSoundName);
}
