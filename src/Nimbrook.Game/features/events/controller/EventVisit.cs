namespace Nimbrook;

/// <summary>The player's way to a driftland, and what is made ready when he arrives.</summary>
public static class EventVisit
{
    const int SecondsToSettle = 4;
    const string KnowsDriftlands = "EvtKnowsLands";

    /// <summary>The player was told how driftlands work, on the first of them.</summary>
    public static bool KnowsRulesOfAll => LocalSaveManager.GetBool(KnowsDriftlands, false);

    static bool IsLong(EventArea area) => area.End - LocalDB.GetServerSecTimeNow() > SecondsToSettle;

    /// <summary>The numbers of his camp are noted before he leaves it: others ask for them while he is away.</summary>
    public static void Enter(EventArea area)
    {
        if (!area.IsRunning || Game.IsChangingScenes) return;

        if (Game.Instance.CurrentLevel is { IsHomeLevel: true } home && !Game.Visiting) home.NoteFigures();
        if (LocalSaveManager.GetInt(CommonMythicDungeon.OpenKey(area), 0) == 0)
        {
            LocalSaveManager.SetInt(CommonMythicDungeon.OpenKey(area), 1);
            QmAnalyticsHelper.TrackRemains(area, "open_player", 1);
        }
        QmAnalyticsHelper.TrackPacks(area);
        QmAnalyticsHelper.EnterEvent($"{area.Current}");
        if (area.IsFestival) LevelManager.Instance.EnterFestivalLevel();
        else LevelManager.Instance.EnterEventLevel();
    }

    public static void Begin()
    {
        if (EventArea.Here is not { } area)
        {
            CommonMythicDungeon.Instance.CheckEvent();
            if (EventArea.IsReal(EventArea.Event.Current) && !IsLong(EventArea.Event) || EventArea.IsReal(EventArea.Festival.Current) && !IsLong(EventArea.Festival))
                DelayInvoke.DelayDo(CommonMythicDungeon.Instance.CheckEvent, SecondsToSettle);      // it goes while he arrives
            return;
        }

        if (area.LevelOf(area.Current) != Game.CurrentLevelID) EventTools.TakeUp(area, Enum.Parse<EventLevelID>(Game.CurrentLevelID[EventArea.LevelPrefix.Length..]));     // the game was started there
        CommonMythicDungeon.NoteVisit(area);
        area.Track.LoadScoreRewardData().Forget();
        FillFestiveBoxes(area);
        var level = Game.Instance.CurrentLevel!;
        int known = level.Data!.HighScore > 0 ? level.Data.HighScore : area.Track.PointsOfReceived();
        level.UpdateEventLevelScore(level.Points == 0 ? known : 0, autoSave: false);         // a land that was drawn anew begins anew, its points don't
    }

    /// <summary>The boxes that clips bring hold what there is on the land where they are opened.</summary>
    static void FillFestiveBoxes(EventArea area)
    {
        string loot = $"Tap_Event_VideoShop_Chest_{area.Current}";
        if (LootTable.IsTable(loot)) MatchObjectDefinition.GetDefinition("Element_EventVideoShop_Chest")?.TapBehavior?.RewriteCreateOnTap(loot);
    }

    /// <summary>On the first driftland the rules of all of them, on each land what only that has.</summary>
    public static void ExplainOnce()
    {
        if (FFEventManager.ShouldPopupSpEventTutor())
        {
            EventArea.Here?.KnowsRules = true;                  // its game explains itself; the rest waits for the next land
            AutoPanelC.Instance.SetAutoQueue(FFEventManager.RunSpEventTutor, ignoreLimit: true);
        }
        else if (EventArea.Here is { KnowsRules: false } && !KnowsRulesOfAll) AutoPanelC.Instance.SetAutoQueue(static () =>
        {
            LocalSaveManager.SetBool(KnowsDriftlands, true);
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_GameRules);
        }, ignoreLimit: true);
        else
        {
            EventArea.Here?.KnowsRules = true;
            TellOwnRule();
        }
    }

    /// <summary>What only this land has. Once.</summary>
    public static void TellOwnRule()
    {
        if (Game.Instance.CurrentLevel?.Data?.LevelStartTipID is { Length: > 0 } own) TomeTip.ShowDialog(own);
    }
}
