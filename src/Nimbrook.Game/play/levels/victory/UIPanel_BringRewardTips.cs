namespace Nimbrook;

/// <summary>Reminds the player of gifts that he has not taken yet.</summary>
public sealed class UIPanel_BringRewardTips : PopupUIBase
{
    const int LevelsWithoutWayOut = 5;

    public Grid Buttons = null!;
    public Node Leave = null!;                          // in the first levels every gift comes along

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void OnRefresh()
    {
        Leave.IsOn = Game.Instance.CurrentLevel is { Data.LevelIndex: > LevelsWithoutWayOut };
        Buttons.Arrange();
    }

    public void LeaveTapped()
    {
        ClickCloseBtnEvent();
        InLevel_UIEventHandler.Instance.DoneWithBringHomeMenuClicked().Forget();
    }
}
