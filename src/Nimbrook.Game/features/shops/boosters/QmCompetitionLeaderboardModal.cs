namespace Nimbrook;

/// <summary>What each place of a competition brings.</summary>
public sealed class QmCompetitionLeaderboardModal : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
