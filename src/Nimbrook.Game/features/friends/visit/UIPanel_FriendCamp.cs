namespace Nimbrook;

/// <summary>What stands around a neighbour's camp in place of the HUD.</summary>
public sealed class UIPanel_FriendCamp : PopupUIBase
{
    /// <summary>Shows whose camp it is.</summary>
    public void RefreshUI() => NotBuilt.Yet("visits next door");
}
