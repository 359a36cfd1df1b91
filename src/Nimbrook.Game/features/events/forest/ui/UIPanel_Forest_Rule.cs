namespace Nimbrook;

/// <summary>How the wood is played.</summary>
public class UIPanel_Forest_Rule : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);
}

/// <summary>What is in the chests.</summary>
public sealed class UIPanel_Forest_ChestRule : UIPanel_Forest_Rule;
