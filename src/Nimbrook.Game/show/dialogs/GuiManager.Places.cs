namespace Nimbrook;

// The interface, the screen and the world each count in their own units. Points are converted here and by the camera, nowhere else.
public sealed partial class GuiManager
{
    /// <summary>Below it all panels hang.</summary>
    public static Node? UIRoot => UIManager.Instance.Alive()?.Node;

    /// <summary>The camera that draws the panels and takes their touches.</summary>
    public static Camera? UICamera => UIRoot.Alive()?.Child("Camera").Alive()?.Get<Camera>();

    /// <summary>Where something must be in the world to appear over a widget.</summary>
    public static Vector2 GetUIParticleWorldSpacePositionOfGUI(Node GuiObject) =>
        UICamera is { } own && Camera.Main.Alive() is { } world ? Globals.Vec2(world.ToWorld(own.ToScreen(GuiObject.WorldPosition))) : Globals.Vec2(GuiObject.WorldPosition);

    public static Vector3 GetWorldPositionOfGUI(Node GuiObject) => new(GetUIParticleWorldSpacePositionOfGUI(GuiObject), 0);

    /// <summary>Where something must be in the interface to appear over a place of the world.</summary>
    public static Vector2 GetUIPositionOfWorld(Vector2 worldPosition) =>
        UICamera is { } own && Camera.Main.Alive() is { } world ? Globals.Vec2(own.ToWorld(world.ToScreen(new(worldPosition, 0)))) : worldPosition;

    public static Vector3 GetScreenCenterInScreenSpace() => new(Screen.Width / 2, Screen.Height / 2, 0);
    public static Vector3 GetScreenCenterInWorldSpace() => new(InputManager.WorldPointAt(Globals.Vec2(GetScreenCenterInScreenSpace())), 0);
}
