using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>How the season works, in three pictures.</summary>
public sealed class UIPanel_GoalBattlePassInfo : PopupUIBase
{
    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);
        ListenToMask();
    }

    public void Event_OkayClicked() => ClickCloseBtnEvent();
}
