namespace Nimbrook;

/// <summary>Lets panels open by themselves: one greeting, and each kind only so often a day. All else is on the board, and what is sold at Odda's.</summary>
public sealed partial class AutoPanelC : SingletonClass<AutoPanelC>
{
    const float SecondsUntilLook = 2.6f;                        // the name of the place has been read by then
    const float SecondsUntilHandIsFree = 0.5f, SecondsOfGreeting = 6;
    const int Queued = 1, OrderOfRanks = 5, OrderOfOffers = 60, MergesOfDay = 5;

    readonly List<Action> rankRewards = [];                     // until the features that come before them have looked

    Routine? pending;
    bool canHomeUpdate, _hasAddQueue;
    bool _firstShow = true;                                     // the player has just begun, and looks at his camp for the first time
    int _queueCount;                                            // that wait for the screen
    bool isQuiet;                                               // nothing opens

    /// <summary>Panels that the player has to close before he can play, as far as is known.</summary>
    public int Waiting => _queueCount + (UIManager.HasUI() ? 1 : 0);

    IEnumerable<AutoPanel> Panels(AutoPanelMoment moment) =>
        Features.All.SelectMany(static feature => feature.AutoPanels).Where(panel => panel.When == moment && (panel.IsFree || MayOffer)).OrderBy(static panel => panel.Order);

    /// <summary>Newcomers are left in peace until they know their camp.</summary>
    static bool MayOffer => !GameCfgC.IsBlockPayment() && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_HomeLevelGoal);

    public AutoPanelC() => GameActionHandler.OnAction += CategoryBasedAction;

    /// <summary>The player has arrived, or is back after a long time. However many ask, the game looks once.</summary>
    public void AutoShow()
    {
        if (pending is { IsDone: false } || Game.GameState is GameStateID.LoadingFriendCamp or GameStateID.InFriendCamp) return;

        pending = DelayInvoke.DelayDo(Look, SecondsUntilLook);
    }

    /// <summary>What waited for the place that the player leaves is forgotten with it.</summary>
    public void OnSceneLoad()
    {
        pending?.Stop();
        (pending, canHomeUpdate, _queueCount) = (null, false, 0);
    }

    void Look()
    {
        if (Game.InAHomeArea) LookAtHome();
        else if (Game.InAnEventArea) Check(Panels(AutoPanelMoment.Event));
        _firstShow = false;
    }

    void LookAtHome()
    {
        canHomeUpdate = true;
        bool isOld = _firstShow ? LevelDataManager.Level1EverCompleted : LevelDataManager.GetLevel5Data() is { EverCompleted: true };
        if (!isOld || UI_TutorManager.Instance.IsTutoring()) return;

        var panels = Panels(AutoPanelMoment.Home).ToLookup(static panel => panel.Order < OrderOfRanks);
        Check(panels[true]);
        _hasAddQueue = true;
        foreach (var show in rankRewards) Try(show);
        rankRewards.Clear();
        Check(panels[false].Where(static panel => panel.Order < OrderOfOffers));
        BeginOffers(panels[false].Where(static panel => panel.Order >= OrderOfOffers));
    }

    /// <summary>What is only sold lies at Odda's. Its time may begin here, but it opens for nobody who has not asked for it.</summary>
    void BeginOffers(IEnumerable<AutoPanel> offers)
    {
        isQuiet = true;
        Check(offers);
        isQuiet = false;
    }

    static void Check(IEnumerable<AutoPanel> panels)
    {
        foreach (var panel in panels) Try(panel.Check);
    }

    /// <summary>A feature that fails does not keep the others from looking.</summary>
    static void Try(Action check)
    {
        try { check(); }
        catch (Exception error) { Log.Error(error, "panels that open by themselves:"); }
    }

    /// <summary>
    /// Opens a panel as soon as the screen is free, unless enough are waiting for that already. What the player asked for himself ignores the
    /// limit. A kind is counted when it opens: one that was sent away may come back today.
    /// </summary>
    /// <returns>False when it never will.</returns>
    public bool SetAutoQueue(Action open, bool ignoreLimit = false, OpenTimesKey? kind = null)
    {
        if (isQuiet || GameCfgC.IsBlockPayment() || !ignoreLimit && Waiting >= Queued) return false;

        if (!ignoreLimit) _queueCount++;
        UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, Open);
        return true;

        void Open()
        {
            if (!ignoreLimit && MasterObjectMover.IsDraggingObject)             // nothing is taken out of the player's hand
            {
                Globals.Instance.WaitThenDo(SecondsUntilHandIsFree, () => UIManager.Instance.TryShowTipActionWithoutUI(canChangeScene: false, Open), abortIfSceneChanges: true);
                return;
            }

            if (!ignoreLimit) _queueCount--;
            if (kind is { } counted)
            {
                if (!ignoreLimit && !CanShowToday(counted)) return;         // another of its kind was quicker

                AddOpenTimes(counted);
            }
            open();
        }
    }

    /// <summary>For who has come home: when his camp has greeted him, and not while he plays already.</summary>
    public void AfterGreeting(Action open, OpenTimesKey? kind = null) => Globals.Instance.WaitThenDo(SecondsOfGreeting, () =>
    {
        if (Lessons.HasRested(SecondsOfGreeting)) SetAutoQueue(open, kind: kind);
    }, abortIfSceneChanges: true);

    /// <summary>The reward for a rank in an event.</summary>
    public void EventTrySetQueueOrExec(Action show)
    {
        if (_hasAddQueue) show();
        else if (!rankRewards.Contains(show)) rankRewards.Add(show);
    }

    void CategoryBasedAction(GameActionTypeID actionType, DrawnObject targetObject)
    {
        if (!Game.InAHomeArea || !LevelDataManager.Level1EverCompleted) return;

        if (actionType == GameActionTypeID.Create && canHomeUpdate) Check(Panels(AutoPanelMoment.Creation));
        if (actionType != GameActionTypeID.Match) return;

        int merges = LocalSaveManager.GetInt(Consts.CKey_Home_TodayMatchCount, 0) + 1;
        LocalSaveManager.SetInt(Consts.CKey_Home_TodayMatchCount, merges);
        if (merges == MergesOfDay) Check(Panels(AutoPanelMoment.FifthMerge));
    }
}
