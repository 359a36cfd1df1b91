/*
 * Gives the UI camera, looked up on each read, and the root's scale and proportions.
 */
namespace Nimbrook;

public partial class UIManager
{
    public Camera CommonUI_Camera => Node.Child("Camera")!.Get<Camera>()!;
    public float RootScaleX => Node.Scale.X;
    public float RootScaleY => Node.Scale.Y;
    public float RootAspectRatio => PanelWidth / PanelHeight;
}
