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
            foreach (var gone in new[] { EventArea.Event, EventArea.Festival })
                if (Game.InHomeCampArea && EventArea.IsReal(gone.Current)) gone.Track.GiveReached();        // what he has reached there comes home with him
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

    /// <summary>On each land what only that has. The rules of all of them come with the first glint.</summary>
    public static void ExplainOnce()
    {
        EventArea.Here?.KnowsRules = true;
        if (FFEventManager.ShouldPopupSpEventTutor()) AutoPanelC.Instance.SetAutoQueue(FFEventManager.RunSpEventTutor, ignoreLimit: true);      // its game explains itself
        else TellOwnRule();
    }

    /// <summary>Asked once a second: on the first of all driftlands the rules drift by when there is something to see of them, and nobody else speaks.</summary>
    internal static void ShowRulesOfAll()
    {
        if (KnowsRulesOfAll
            || EventArea.Here is not { IsRunning: true, KnowsRules: true } area
            || Game.GameState != GameStateID.InLevel
            || TomeTip.IsShowing
            || UIManager.HasUI()
            || UI_TutorManager.Instance.IsTutoring())
            return;
        if (DrawnObject.GetDefObject(area.ObjectOf("Event_Point_1"))?.Exists(static glint => glint is { Dead: false, InFog: false }) != true) return;
        if (UIPanel_MainPanel.Current is not { } panel) return;

        panel.driftlandRules.DriftBy(area);
        LocalSaveManager.SetBool(KnowsDriftlands, true);
    }

    /// <summary>What only this land has. Once.</summary>
    static void TellOwnRule()
    {
        if (Game.Instance.CurrentLevel?.Data?.LevelStartTipID is { Length: > 0 } own) TomeTip.ShowDialog(own);
    }
}
