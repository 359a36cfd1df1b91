using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>What the badges are about.</summary>
public sealed class UIPanel_BattlePass_LevelRule : PopupUIBase
{
    public override void InitPanel() => InitAsPopup();
}
