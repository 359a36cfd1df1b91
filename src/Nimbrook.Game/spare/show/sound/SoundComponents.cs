/*
 * Plays a sound delayTime after its node is shown; the name is read only then.
 */
namespace Nimbrook;

/// <summary>Sounds whenever it is shown.</summary>
public sealed class ObjectEnableSound : Component
{
    public string soundName = "";
    public float delayTime;

    protected override void OnShown() => DelayInvoke.DelayDo(() => AudioPlayer.PlaySound(soundName), delayTime);
}
