namespace Nimbrook;

// The interface, the screen and the world each count in their own units. Points are converted here and by the camera, nowhere else.
public sealed partial class GuiManager
{
    static Node? interfaceRoot;

    /// <summary>The camera that draws the panels.</summary>
    public static Camera? UICamera
    {
        get
        {
            if (!interfaceRoot) interfaceRoot = UIManager.Instance.Alive()?.Node;
            return interfaceRoot ? interfaceRoot.Child("Camera").Alive()?.Get<Camera>() : null;
        }
    }

    /// <summary>Where something must be in the world to appear over a widget.</summary>
    public static Vector2 GetUIParticleWorldSpacePositionOfGUI(Node GuiObject) =>
        UICamera is { } own && Camera.Main.Alive() is { } world ? Globals.Vec2(world.ToWorld(own.ToScreen(GuiObject.WorldPosition))) : Globals.Vec2(GuiObject.WorldPosition);

    /// <summary>Where something must be in the interface to appear over a place of the world.</summary>
    public static Vector2 GetUIPositionOfWorld(Vector2 worldPosition) =>
        UICamera is { } own && Camera.Main.Alive() is { } world ? Globals.Vec2(own.ToWorld(world.ToScreen(new(worldPosition, 0)))) : worldPosition;
}
