namespace Nimbrook;

// When the last panel has closed: a save, a moment of rest, then what waited for it, one after the other.
public sealed partial class UIManager
{
    const float SecondsUntilSave = 0.3f, SecondsOfRest = 0.5f, SecondsOfRestBeforeFirstVictory = 1, SecondsBetweenFlushes = 0.5f, SecondsAfterTutorial = 1;

    readonly Queue<Action> homeScene_tipActionQueue = [], currentScene_tipActionQueue = [];
    double saveTimer;                           // real time of the last flush
    bool isClosePanelCallBackAsyncing;

    public static int UIProgressCallBackDelayTime => (int)(1000 * (LevelDataManager.Level1EverCompleted ? SecondsOfRest : SecondsOfRestBeforeFirstVictory));

    /// <summary>Runs one after the other, never together.</summary>
    public async Task ProgressCallBack()
    {
        await Wait.Until(() => !isClosePanelCallBackAsyncing);
        isClosePanelCallBackAsyncing = true;
        try
        {
            Game.Instance.Alive()?.SaveLevelOrCamp(SecondsUntilSave, false);
            await Wait.Seconds(UIProgressCallBackDelayTime / 1000f);
            await Wait.Until(static () => !CommonUISystem.IsOpeningCloudShowing && !IsOneLeaving && !MasterObjectMover.IsDraggingObject);
            if (Game.GameState == GameStateID.InLevel)
            {
                await GoodsShipManager.Instance.ShipCollectComplete();      // what the panels gave
                GoodsShipManager.Instance.CheckCurrentLevelAllGoodsShip();
                Level.TakeLooseRewards().Forget();
            }
            if (RunWaiting() && Time.RealNow - saveTimer > SecondsBetweenFlushes)
            {
                saveTimer = Time.RealNow;
                LocalSaveManager.Save();
            }
        }
        finally { isClosePanelCallBackAsyncing = false; }
    }

    /// <summary>When a tutorial has ended. What follows closed panels comes now if it had to close some.</summary>
    public async Task TutorProgressCallBack(bool hasClosedPanels = false)
    {
        await Wait.Seconds(SecondsAfterTutorial);
        await Wait.Until(static () => !IsOneLeaving && !MasterObjectMover.IsDraggingObject);
        if (hasClosedPanels) await ProgressCallBack();
        else RunWaiting();
    }

    /// <summary>Runs the action as soon as nothing else is showing. One that can change the scene waits for the player to be at home; any other is forgotten with the present scene.</summary>
    public void TryShowTipActionWithoutUI(bool canChangeScene, Action? action)
    {
        if (action == null) return;

        if (!IsBusy && IsOneLeaving) TryWhenGone(canChangeScene, action).Forget();
        else if (!IsBusy) action();
        else if (canChangeScene && Game.InAHomeArea) homeScene_tipActionQueue.Enqueue(action);
        else currentScene_tipActionQueue.Enqueue(action);
    }

    /// <summary>What a panel opens as it goes comes first.</summary>
    async Task TryWhenGone(bool canChangeScene, Action action)
    {
        var place = Game.Instance.Alive()?.CurrentLevel;
        await Wait.Until(static () => !IsOneLeaving);
        if (canChangeScene || place == Game.Instance.Alive()?.CurrentLevel) TryShowTipActionWithoutUI(canChangeScene, action);
    }

    public void ClearCurrentSceneWaitingAction() => currentScene_tipActionQueue.Clear();
    public int GetPanelDequeueCount() => (HasUI() ? 1 : 0) + currentScene_tipActionQueue.Count;

    /// <summary>True when nothing is waiting any more.</summary>
    bool RunWaiting() => (!Game.InAHomeArea || RunAll(homeScene_tipActionQueue)) && RunAll(currentScene_tipActionQueue);

    static bool RunAll(Queue<Action> waiting)
    {
        while (waiting.Count > 0)
        {
            if (IsBusy) return false;

            try { waiting.Dequeue()(); }
            catch (Exception error) { Log.Error(error, "in what waited for the last panel to close"); }
        }
        return true;
    }

    /// <summary>The player has pressed a button and waits for its panel: no other one comes between.</summary>
    public static bool IsOneAwaited { get; internal set; }

    static bool IsBusy => HasUI() || Game.Visiting || UI_TutorManager.Instance.IsTutoring() || TomeTip.AnyTutorialShowing() || CommonUISystem.IsOpeningCloudShowing || Game.IsFlyDragonToUnFog || IsOneAwaited;
}
