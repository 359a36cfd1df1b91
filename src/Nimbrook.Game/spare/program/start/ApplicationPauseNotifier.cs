namespace Nimbrook;

/// <summary>Tells whoever listens that the program went to the background or came back.</summary>
public sealed class ApplicationPauseNotifier : Component
{
    public event Action<bool>? OnApplicationPauseStatus;

    protected override void OnPaused(bool paused) => OnApplicationPauseStatus?.Invoke(paused);
}
