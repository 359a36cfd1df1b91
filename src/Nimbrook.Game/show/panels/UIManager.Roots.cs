namespace Nimbrook;

// Where panels hang, and how large the interface is. In its own units, which follow the window.
public sealed partial class UIManager
{
    UiRoot Root => Node.Get<UiRoot>()!;

    public Node CommonUIRoot => Node;
    public float PanelWidth => Root.Width;
    public float PanelHeight => Root.Height;

    public static Node? GetUIParent(UILayer uiLayer) => Instance && Enum.IsDefined(uiLayer) ? Instance.Node.Child($"PanelRoot_{uiLayer}") : null;
}
