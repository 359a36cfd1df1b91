namespace Nimbrook;

// What the main panel shows of a level.
public sealed partial class UIPanel_MainPanel
{
    const float SlideSeconds = 0.5f, SlideShare = 0.2f;     // of the height of the screen

    public UI_GoalContainer GoalContainer = null!;
    public Node TopLevelRoot = null!;                       // the bar at the top with what wins the level
    public Component_TopLevelGoal TopLevelGoal = null!;
    public Component_TopLevelTime TopLevelTime = null!;     // below it, in a challenge
    public Node btn_Home_ChooseLevel = null!, btn_Level_Exit = null!;
    public Node exitHint = null!;                           // says where the button leads
    public Node wayHome = null!;                            // lights it

    public void Event_WorldMapButtonClicked()
    {
        BouncingArrow.Disable(HelpArrowTypeID.MapButton);
        LevelManager.Instance.ShowLevelPanel();
    }

    public void Event_ExitBtn() => InLevel_UIEventHandler.Instance.LevelOptionsButtonClicked(challengePurchaseRejected: false);

    /// <summary>The islet is won, and home is one tap away.</summary>
    public void ShowWayHome()
    {
        exitHint.IsOn = wayHome.IsOn = true;
        BrevinTween.PunchScale(btn_Level_Exit, "way home");
        TopLevelGoal.RefreshGoalCount();
        Tween.PunchScale(TopLevelGoal.Node, new(0.1f, 0.1f, 0), SlideSeconds);
    }

    /// <summary>The top bar slides in, while its root holds on to the edge of the window.</summary>
    public void ShowTopLevelTween()
    {
        TopLevelGoal.Node.IsOn = true;
        TopLevelGoal.ShowLevelGoal();
        TopLevelTime.Node.IsOn = ChallengeLevelController.IsCounting;
        TopLevelRoot.IsOn = true;
        TopLevelGoal.Node.Position = new(0, UIManager.Instance.PanelHeight * SlideShare, 0);
        Tween.Move(TopLevelGoal.Node, Vector3.Zero, SlideSeconds).With(Ease.OutBack);
    }
}
