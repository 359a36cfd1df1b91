namespace Nimbrook;

/// <summary>How the board of a driftland works, in three pictures.</summary>
public sealed class UIPanel_Common_Rank_info : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
