using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>How the season works, in three pictures.</summary>
public sealed class UIPanel_GoalBattlePassInfo : PopupUIBase
{
    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);

    public void Event_OkayClicked() => ClickCloseBtnEvent();
}
