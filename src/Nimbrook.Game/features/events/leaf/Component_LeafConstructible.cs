namespace Nimbrook;

public enum LeafBuildState { NeedActivate, Building, BuildCompleted }

/// <summary>
/// A thing of the leaf season is built: a brookling begins with all that wait, then the clock goes on, also while the game is closed. At the end it
/// drops a leaf ball.
/// </summary>
public sealed class Component_LeafConstructible : Component_Unbuilt, ISavedWithThing
{
    public const int WatchVideoReduceSeconds = 900, FreeBuildMaxSeconds = 30;
    const int WatchVideoInterval = 300, ShowVideoBtnMinSeconds = 300, LongestBuild = 888_888;
    const float SecondsOfWork = 0.2f, HalfThere = 0.5f, SecondsBetweenLooks = 0.3f;

    static readonly List<Component_LeafConstructible> waiting = [], building = [];

    /// <summary>Of the last clip for any building, since the start of the program.</summary>
    public static double LastWatchVideoRealTime;

    public DrawnObject leafActivityObj { get; private set; } = null!;

    int startConstructServerTime;                       // seconds of the game's clock
    int watchVideoTimes;
    float activateProgress;
    Component_LeafBuildingTip? buildingTip;

    public LeafBuildState State { get; private set; } = LeafBuildState.BuildCompleted;
    public override bool needActivate => State == LeafBuildState.NeedActivate;
    public bool Done => State == LeafBuildState.BuildCompleted;

    /// <summary>One of those that wait asks for all: where the player looks.</summary>
    public bool Calls
    {
        get
        {
            if (Time.Now > nextLook && caller is not { needActivate: true, IsSeen: true }) (caller, nextLook) = (waiting.Find(static site => site.IsSeen), Time.Now + SecondsBetweenLooks);
            return ReferenceEquals(caller, this);
        }
    }

    static Component_LeafConstructible? caller;
    static double nextLook;

    /// <summary>One clock is enough for those that will be ready together.</summary>
    public bool HasClock => ReferenceEquals(building.Find(site => site.constructRemainsSeconds == constructRemainsSeconds), this);

    bool IsSeen => this && FreeView.Shows(leafActivityObj.Position2D, leafActivityObj.Position2D);

    /// <summary>Before the start, how long it will take.</summary>
    public int constructRemainsSeconds
    {
        get
        {
            long passed = needActivate ? 0 : LocalDB.GetServerSecTimeNow() - startConstructServerTime;
            return (int)Math.Clamp(leafActivityObj.Definition!.LeafActivityObjBuildSec - (long)watchVideoTimes * WatchVideoReduceSeconds - passed, 0, LongestBuild);
        }
    }

    public bool IsFree => constructRemainsSeconds <= FreeBuildMaxSeconds;
    public bool HasVideo => watchVideoTimes == 0 && constructRemainsSeconds >= ShowVideoBtnMinSeconds && Time.RealNow - LastWatchVideoRealTime > WatchVideoInterval && AdManager.CanShowAD();

    protected override void OnCreated() => leafActivityObj = Node.Get<DrawnObject>()!;

    public void WaitingForActivate()
    {
        activateProgress = 0;
        Enter(LeafBuildState.NeedActivate);
    }

    public override bool TryBegin(float secondsOfWork)
    {
        if ((activateProgress += secondsOfWork) <= SecondsOfWork) return false;

        InitBuildingState();
        foreach (var site in waiting.ToArray())
            if (site.leafActivityObj.AvailableForGeneralUse) site.InitBuildingState();
        return true;
    }

    public void InitBuildingState()
    {
        startConstructServerTime = (int)LocalDB.GetServerSecTimeNow();
        Enter(LeafBuildState.Building);
    }

    /// <summary>A clip before the start counts too.</summary>
    public void WatchVideoSuccess()
    {
        watchVideoTimes++;
        LastWatchVideoRealTime = Time.RealNow;
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    /// <summary>Offers a clip that takes off some time.</summary>
    public void OnWatchVideo(Action? watched = null) => AdManager.PlayAd(AdManager.ADTag.Default, () =>
    {
        if (!Node || Done) return;

        WatchVideoSuccess();
        watched?.Invoke();
    });

    /// <summary>Whole, and its leaf ball on the board, in one step. What was ready in another season than its own drops none.</summary>
    public void BuildingComplete()
    {
        if (Done) return;

        Enter(LeafBuildState.BuildCompleted);
        var kind = leafActivityObj.Definition!;
        var ready = TimeC.Cn.FromUnixTime(startConstructServerTime + (long)kind.LeafActivityObjBuildSec);
        if (kind.leafActivityType == LeafActivityManager.Instance.CurActivityType
            || kind.leafActivityType == LeafActivityTimeData.At(ready)?.type
            || ready < Endings.Sure && kind.leafActivityType == LeafActivityTimeData.At(Endings.Sure)?.type)       // the clock was behind
            DrawnObject.CreateLeafPointObj(kind.LeafActivityBuildCreateObjName, leafActivityObj.Position2D);
        Menu_ItemsDiscovered.TryItemDiscovered_Building(leafActivityObj);
        Game.Instance.SaveLevelOrCamp(0, force: false);

        AudioPlayer.PlaySound("SFX_BuildingFinished");
        Flasher.FlashWhite(leafActivityObj);
        MergeBlossom.Open(leafActivityObj);
    }

    /// <summary>Those that share its clock are ready, too.</summary>
    public void CompleteWithAlike()
    {
        int left = constructRemainsSeconds;
        foreach (var site in building.FindAll(site => site.constructRemainsSeconds == left)) site.BuildingComplete();
    }

    /// <summary>The clock alone decides; the bubble over it only tells.</summary>
    protected override void OnFrame()
    {
        if (Done || !Game.HasResetMainPanel || Game.GameState != GameStateID.InLevel) return;

        if (State == LeafBuildState.Building && constructRemainsSeconds == 0) BuildingComplete();
        else if (!buildingTip) buildingTip = Component_LeafBuildingTip.ShowOver(this);
    }

    protected override void OnDestroyed()
    {
        waiting.Remove(this);
        building.Remove(this);
        buildingTip.Alive()?.Node.Destroy();
    }

    public void Tapped() => buildingTip.Alive()?.Tapped();

    void Enter(LeafBuildState state)
    {
        State = state;
        waiting.Remove(this);
        building.Remove(this);
        if (!Done) (needActivate ? waiting : building).Add(this);
        leafActivityObj.Unbuilt = Done ? null : this;
        if (Node.Get<Sprite>() is { } picture) picture.Color = picture.Color with { A = Done ? 1 : HalfThere };
        if (buildingTip) buildingTip.UpdateState();
    }

    public void SaveInto(SaveData_DrawnObject record) =>
        record.leafConstructible = Done ? null : new() { needActivate = needActivate, startConstructServerTime = startConstructServerTime, watchVideoTimes = watchVideoTimes };

    /// <summary>When all leaf land is open nothing has to be built any more.</summary>
    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.leafConstructible is not { } data || LeafActivityManager.Instance.IsFinishAllFogMap) return;

        watchVideoTimes = data.watchVideoTimes;
        int now = (int)LocalDB.GetServerSecTimeNow();
        startConstructServerTime = data.startConstructServerTime > 0 && data.startConstructServerTime < now ? data.startConstructServerTime : now;      // the clock may have been ahead
        Enter(data.needActivate ? LeafBuildState.NeedActivate : LeafBuildState.Building);
    }
}
