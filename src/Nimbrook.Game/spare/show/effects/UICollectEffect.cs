namespace Nimbrook;

public partial class UICollectEffect
{
    /// <summary>The panel in front, else what stands around the board: a place to begin from.</summary>
    public static Node? GetLastShowingUI() => UIManager.Instance.GetLastShowingUI() is { } front ? front.Node : UIPanel_MainPanel.Current?.Node;
}
