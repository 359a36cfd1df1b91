namespace Nimbrook;

// The way to the Far Shore, and the lessons there. The land decides which one comes next.
public static partial class Lessons
{
    const string FirstRock = "DI_A_Pile_1_Obstacle", Plank = "DI_A_StormPort_1", FirstSite = "DI_A_StormPort_3_Build", Mine = "DI_A_Mine_1";
    const string LastPiece = "DI_A_StormPort_7", Cog = "DI_Item_CraftsmanGem_4", Gem = "DI_Item_CraftsmanGem_5", Master = "DI_Item_MagicCraftsman";
    const string FirstTask = "A1";

    static readonly (int X, int Y) whereItLies = (14, 5), siteOfMaster = (10, 11);

    internal static Dictionary<TutorStep, Lesson> OfIsland() => new(ladderOfShore.Select(static lesson => KeyValuePair.Create(lesson.Step, new Lesson(() => StateOnShore(lesson.Step)))))
    {
        [TutorStep.Tip_DemonIsland_Task2] = new(static () => StateOnShore(TutorStep.Tip_DemonIsland_Task2)) { Then = static () => InLevel_UIEventHandler.Instance.ToggleGoalInfoPanel(0) },
        [TutorStep.Tip_DemonIsland1] = new(static () => !IsUnderMist(FogGroupID.Z3) ? LessonState.Over : Once(DemonIslandManager.Instance.TryOpen())),
    };

    internal static Dictionary<Brevin.ActionName, Action> ActionsOfIsland() => new()
    {
        [Brevin.ActionName.DemonIsland_WorkerFly] = Worker.LetFoundJoin,
        [Brevin.ActionName.DemonIsland_Obstacle_OpenUI] = ShowFirstRock,
        [Brevin.ActionName.DemonIsland_UnlockFog_OpenUI] = ShowFirstMist,
        [Brevin.ActionName.DemonIsland_Unlock_Task] = ShowTasksOfShore,
    };

    static LessonState StateOnShore(TutorStep step) => step switch
    {
        TutorStep.Tip_DemonIsland_Craftsman => IfAlive("Worker1", isComing: false),
        TutorStep.Tip_DemonIsland_Obstacle => IsOn(whereItLies.X, whereItLies.Y, FirstRock) ? LessonState.Ready : LessonState.Over,
        TutorStep.Tip_DemonIsland_StormPort => IsOn(13, 4, Plank) && IsOn(14, 4, Plank) && IsOn(14, 5, Plank) ? LessonState.Ready : LessonState.Over,
        TutorStep.Tip_DemonIsland_EvilFog => FirstMist is not { } mist ? LessonState.Over : Once(mist.m_fogGoal!.TimesToComplete <= Currencies.IslandPower),
        TutorStep.Tip_DemonIsland_Task1 => Once(!IsUnderMist(FogGroupID.DI1)),
        TutorStep.Tip_DemonIsland_Task2 => Once(GoalManager.StarGoals is { Count: > 0 } tasks && !tasks.Exists(static task => task.LocalID == FirstTask)),
        TutorStep.Tip_DemonIsland_Build => Once(DrawnObject.GetDefObject(FirstSite) is { Count: > 0 } sites && sites[0] is BuildObject { IsCanBuild: true }),
        TutorStep.Tip_DemonIsland_DemonShip1 => Once(!IsUnderMist(FogGroupID.DI2)),
        TutorStep.Tip_DemonIsland_Mine => IsUnderMist(FogGroupID.DI3) ? LessonState.Coming : IfAlive(Mine, isComing: false),
        TutorStep.Tip_DemonIsland_Castle1 => Once(BuildObject.TryCollectSource(LastPiece) is { Dead: false }),
        TutorStep.Tip_DemonIsland_Castle2 => Once(BuildObject.TryCollectSource(LastPiece) is { Dead: false, IsCanSourceCollect: true } && DrawnObject.GetDefObject(LastPiece) is { Count: > 0 }),
        TutorStep.Tip_DemonIsland_CraftsmanGem1 when IsUnderMist(FogGroupID.DI4) => LessonState.Coming,
        TutorStep.Tip_DemonIsland_CraftsmanGem1 => IsOn(10, 8, Cog) && IsOn(11, 8, Cog) && IsOn(11, 7, Cog) ? LessonState.Ready : LessonState.Over,
        TutorStep.Tip_DemonIsland_CraftsmanGem2 when IsUnderMist(FogGroupID.DI4) || IsPending(TutorStep.Tip_DemonIsland_CraftsmanGem1) => LessonState.Coming,
        TutorStep.Tip_DemonIsland_CraftsmanGem2 => IsOn(11, 8, Gem) && IsOn(12, 8, "DI_A_StormPort_3") && IsOn(12, 9, "DI_A_StormPort_3") ? LessonState.Ready : LessonState.Over,
        TutorStep.Tip_DemonIsland_MagicCraftsman when IsUnderMist(FogGroupID.DI5) => LessonState.Coming,
        TutorStep.Tip_DemonIsland_MagicCraftsman => !IsOn(9, 11, Master) ? LessonState.Over : Once(Board.Instance.GetCell(siteOfMaster.X, siteOfMaster.Y).Alive()?.Occupant is BuildObject { IsCanBuild: true }),
        _ => LessonState.Over,
    };

    static Component_FogArea? FirstMist => Board.Instance.GetFogArea(FogGroupID.DI1).Alive() is { m_inCompletionPhase: false } mist ? mist : null;

    static void ShowFirstRock()
    {
        if (Board.Instance.GetCell(whereItLies.X, whereItLies.Y).Alive()?.Occupant is not ObstacleObject rock) return;

        Component_ShowObstacle.ShowOver(rock);
        Component_ShowObstacle.PointAt(rock);
    }

    static void ShowFirstMist()
    {
        UI_TutorManager.Instance.HideMask();     // the button belongs to the land
        ShoreMist.At(FogGroupID.DI1)?.ShowClearFogPanelForTutor();
    }

    /// <summary>From now on they stand beside the board.</summary>
    static void ShowTasksOfShore()
    {
        UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_Task1, false);
        GoalManager.Instance.RefreshActiveGoals();
        UIPanel_MainPanel.Current?.GoalContainer.SetGoals(GoalManager.StarGoals);
    }
}
