namespace Nimbrook;

// When the way to the islets is open.
public static partial class Lessons
{
    /// <summary>To be asked at every change. Once somebody has been there it stays open. Whoever has nothing left at home to make the camp glow goes too.</summary>
    public static bool IsWayToIsletsOpen =>
        LevelDataManager.Level1EverCompleted || !IsPending(TutorStep.Tip_SoulEgg2) || NewTutorTaskSystem.Instance.HasTaskRunning("CompleteLevel") || NewTutorTaskSystem.Instance.HasTaskRunning("CompleteLevel_02")
        || State(TutorStep.Tip_AllAsleep) == LessonState.Ready || !IsPending(TutorStep.Tip_AllAsleep) && !LevelDataManager.Level1EverCompleted || !CanGlowMore;

    /// <summary>Everybody sleeps, and the lesson about the islets is next.</summary>
    internal static void CountFirstNight()
    {
        if (!IsPending(TutorStep.Tip_AllAsleep)) return;

        QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("step13_1_elvessleep");
        QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("user_unlock_levelmap");
    }

    /// <summary>The map was opened. From then on the islets are a task.</summary>
    internal static void SeeMap()
    {
        if (!Game.InAHomeArea || !IsPending(TutorStep.Tip_AllAsleep)) return;

        NewTutorTaskSystem.Instance.AddNewTaskFromCoding("CompleteLevel");
        Deed(TutorStep.Tip_AllAsleep);
    }

    /// <summary>The choice of what comes home from an islet.</summary>
    internal static void BeginTakeHome(LevelData islet)
    {
        var step = islet.LevelIndex == 1 ? TutorStep.SD_Rewards_FirstLevel : TutorStep.SD_Rewards;
        if (islet.LevelIndex is 1 or 2 && IsPending(step)) UI_TutorManager.Instance.RunTutorWithTutorStep(step);
    }

    /// <summary>The first prize of the first challenge is there twice, and the second one is free.</summary>
    internal static void BeginPrize(LevelData challenge)
    {
        if (challenge.LevelID == Consts.LEVEL_START_4_CHALLENGE && challenge.TimesWon == 0 && IsPending(TutorStep.Tip_GetLevelElf1)) UI_TutorManager.Instance.RunTutorWithTutorStep(TutorStep.Tip_GetLevelElf1);
    }

    /// <summary>Mist is about to lift, three eggs of a kind can be merged, or a nest has more of them. That brooklings merge, too, nobody has told yet.</summary>
    static bool CanGlowMore
    {
        get
        {
            if (Board.Instance.FindMinFirstFogAreaInAHomeArea() is { HasEnough: true }) return true;
            foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
                if (kind is { MatchRecipe: not null } && all.Count > DrawnObject.EnoughPartners && kind.HasCategory(CategoryID.Eggs)) return true;
            return DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.Nests) is { Count: > 0 };
        }
    }
}
