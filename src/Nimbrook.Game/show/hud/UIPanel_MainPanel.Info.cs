namespace Nimbrook;

// The plate about the thing in the player's hand.
public sealed partial class UIPanel_MainPanel
{
    public Component_ObjectInfoBar ObjectInfoBar = null!;
}

public sealed partial class CommonUISystem
{
    partial void ClearObjectInfoBar()
    {
        if (mainPanel) mainPanel.ObjectInfoBar.ClearInfo();
    }
}
