namespace Nimbrook;

// An islet is won as soon as its goal is reached. Whoever can still earn a star may stay for it, and goes home when he likes.
public sealed partial class Level
{
    const string FirstTime = "Tip_StayForStars";            // Wick tells it once

    const int SecondsToSettle = 3;

    int secondsStayed;

    /// <summary>It is won, and the player still gathers stars.</summary>
    public bool IsStaying => m_state == LevelStateID.Playing && Win != null;

    /// <summary>The first islet ends with a feast at once: newcomers have nothing to choose there.</summary>
    bool HasStarsLeft => Data is { IsOnlyLevel: true, IsChallenge: false, LevelIndex: not 1 } && Data.ActiveStarGoals.Exists(static goal => goal is { Complete: false, CanStillBeDone: true });

    /// <summary>What wins it is there. That holds, whatever becomes of it.</summary>
    public void ReachGoal()
    {
        if (m_state != LevelStateID.Playing || IsStaying) return;
        if (!HasStarsLeft) { SetState(LevelStateID.Complete); return; }

        Win = NewWin;
        KeepWin().Forget();
        AudioPlayer.PlaySound("SFX_ShortCelebration_1");
        CloseQuestions();
    }

    /// <summary>Once a second. The merge that won may bring the last star, too: then nobody has to be told that he may stay.</summary>
    public static void LookForStars()
    {
        if (Game.Instance.CurrentLevel is not { IsStaying: true } level || UIManager.HasUI()) return;

        if (!level.HasStarsLeft) level.SetState(LevelStateID.Complete);
        else if (++level.secondsStayed == SecondsToSettle && UIPanel_MainPanel.Current is { } panel)
        {
            level.LetWinnersShine();
            panel.ShowWayHome();
            panel.GoalContainer.PointAtOpen();
            TomeTip.ShowDialog(FirstTime);
        }
    }
}
