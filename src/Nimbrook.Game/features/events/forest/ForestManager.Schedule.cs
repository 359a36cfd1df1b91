using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook;

// When the wood comes, and for whom.
public sealed partial class ForestManager
{
    const string ForestLevelDocKey = "forest_config";
    const float SecondsToWait = 10;

    int readAnswers = -1;

    public bool RemoteEventOpen { get; private set; }
    public int RemotePowerLimit { get; private set; } = 25;
    public int RemoteVideoReviveTimesOneday { get; private set; } = 3;
    public EventRequestState RequestState { get; private set; }

    /// <summary>Announced or there. It stays until the next one is announced.</summary>
    public ForestEventInfo? CurForestEvent { get; private set; }

    /// <summary>That of the run, also when its wood has gone meanwhile.</summary>
    public ForestType Theme => lastForestInfo?.type ?? CurForestEvent?.type ?? ForestType.None;

    public bool IsRunning => CurForestEvent is { } wood && LocalDB.GetServerSecTimeNow() is var now && wood.startSecTime <= now && now < wood.endSecTime;
    public bool IsAnnounced => CurForestEvent is { } wood && LocalDB.GetServerSecTimeNow() is var now && wood.noticeSecTime <= now && now < wood.startSecTime;

    /// <summary>There is a run, and the player can go on with it.</summary>
    public bool IsContinue => lastForestInfo?.IsSame(CurForestEvent) == true;

    void RequestRemoteSwitch()
    {
        if (readAnswers == RemoteCfgC.Instance.Answers) return;

        readAnswers = RemoteCfgC.Instance.Answers;
        if (RemoteConfigData.Of(RemoteConfigKey.forest) is not { } settings) return;

        if (settings["show"] is { } show) RemoteEventOpen = bool.TryParse($"{show}", out bool isOn) && isOn;
        if (settings["open_power"] is { } power) RemotePowerLimit = Number(power);
        if (settings["video_time"] is { } times) RemoteVideoReviveTimesOneday = Number(times);

        static int Number(JsonNode node) => int.TryParse($"{node}", CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    /// <summary>For this player, whether the wood is there or not.</summary>
    public bool CheckForestOpen()
    {
        RequestRemoteSwitch();
        return RemoteEventOpen && LocalDB.TryGetHomeDragonPower() >= RemotePowerLimit && LevelDataManager.Level1EverCompleted;
    }

    bool ShouldRequestForestConfig => RequestState is EventRequestState.None or EventRequestState.Failed || CurForestEvent == null || LocalDB.GetServerSecTimeNow() >= CurForestEvent.endSecTime;

    /// <summary>Looks into the calendar, as soon as the backend has told its time. It costs nothing while the present wood is there.</summary>
    public void RequestForestConfigs()
    {
        if (!ShouldRequestForestConfig) return;
        if (TimeC.IsOnlineBefore) { StartRequestForestConfigData(); return; }

        RequestState = EventRequestState.InProgress;
        TimeC.Server.RequestServerTime(() =>
        {
            if (TimeC.IsOnlineBefore) StartRequestForestConfigData();
            else RequestState = EventRequestState.None;
        });
        DelayInvoke.DelayDo(() => { if (RequestState == EventRequestState.InProgress) RequestState = EventRequestState.Failed; }, SecondsToWait);
    }

    void StartRequestForestConfigData() => RemoteCfgC.Instance.TryRequestCommonConfig(ForestLevelDocKey, (_, text) => OnRequestForestConfigSuccess(text));

    /// <summary>The first entry that is announced or there counts.</summary>
    internal void OnRequestForestConfigSuccess(string jsonData)
    {
        RequestState = EventRequestState.Failed;
        if (!TryParse(jsonData, out var events)) return;

        long now = LocalDB.GetServerSecTimeNow();
        foreach (var node in events)
        {
            var entry = new ForestEventInfo();
            if (!entry.TryParseData(node as JsonObject) || entry.openVerionCode > LocalDB.GetCurrentVersionCode() || now < entry.noticeSecTime || now >= entry.endSecTime) continue;

            CurForestEvent = entry;
            break;
        }
        RequestState = EventRequestState.Success;
        CheckLastRewards();
    }

    static bool TryParse(string text, out JsonArray events)
    {
        events = [];
        try { events = (JsonNode.Parse(text == "" ? "{}" : text) as JsonObject)?["events"] as JsonArray ?? []; }
        catch (JsonException problem) { Log.Error(problem, "the schedule of the wood cannot be read:"); }
        return events.Count > 0;
    }

    /// <summary>The wood of an unfinished run has gone: what it has won waits for the player at home. While he still stands in it, he may go on.</summary>
    public void CheckLastRewards()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (lastForestInfo is { } wood && !IsPanelOpen && !(IsContinue && now < wood.endSecTime) && Endings.WasSeen(TimeC.Cn.FromUnixTime(Math.Min(now, wood.endSecTime)))) HandOver();
    }

    static bool IsPanelOpen => UIManager.Instance.Alive() is { } panels && (panels.HasUIShowingOrExist(Consts.UIPanel_Forest_Activity) || panels.HasUIShowingOrExist(Consts.UIPanel_Forest_50Reward));

    void HandOver()
    {
        foreach (var (thing, count) in RewardDic) LastRewardDic[thing] = LastRewardDic.GetValueOrDefault(thing) + count;
        Endings.Run(() =>
        {
            SaveLastRewards();
            ClearLevelData();
        });
    }

    void SaveLastRewards() => Store(LastRewardsKey, LastRewardDic.Count > 0 ? LastRewardDic : null);
}
