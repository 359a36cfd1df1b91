namespace Nimbrook;

public sealed partial class GuiManager
{
    /// <summary>Where an effect must be in the world to appear over a widget.</summary>
    public static Vector2 GetUIParticleWorldSpacePositionOfGUI(Node GuiObject) => NotBuilt.Yet("places of widgets in the world", Vector2.Zero);
}
