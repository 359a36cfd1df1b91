namespace Nimbrook;

/// <summary>On a panel that covers the whole screen: while it stands still, nobody draws the world behind it.</summary>
public sealed class HideCameraViaUI : Component
{
    const int Everything = -1, Nothing = 0;

    public Node moving = null!;                         // on while the panel comes or goes

    protected override void OnFrame() => Draw(moving.IsOn ? Everything : Nothing);
    protected override void OnHidden() => Draw(Everything);

    static void Draw(int groups)
    {
        if (CameraManager.Instance.Alive()?.Node.Get<Camera>() is { } world) world.Groups = groups;
    }
}
