namespace Nimbrook;

/// <summary>Shaken in place of the camera: tells how far it has moved in this frame.</summary>
public sealed class Component_ShakeWatcher : Component
{
    Vector2 m_lastFramePosition;

    public Vector2 ShakeAmountThisFrame { get; private set; }

    protected override void OnStarted() => RecordPosition();

    protected override void OnFrame()
    {
        ShakeAmountThisFrame = Globals.Vec2(Node.Position) - m_lastFramePosition;
        RecordPosition();
    }

    public void RecordPosition() => m_lastFramePosition = Globals.Vec2(Node.Position);
}

// Shaking and blur. The view stays where it is: it can be dragged while it shakes, and is saved unshaken.
public sealed partial class CameraManager
{
    public Component_ShakeWatcher m_shakeHandler = null!;

    Vector2 shaken;

    public static Component_ShakeWatcher? ShakeHandler => Instance.Alive()?.m_shakeHandler;

    /// <summary>Behind a panel that hides the world.</summary>
    public void SetGaussianBlur(bool on) => Node.GetOrAdd<GaussianBlurEffect>().SetBlurValue(on);

    void ApplyCameraShake()
    {
        var amount = m_shakeHandler.ShakeAmountThisFrame;
        if (amount == default) return;

        shaken += amount;
        Node.WorldPosition += new Vector3(amount, 0);
    }
}
