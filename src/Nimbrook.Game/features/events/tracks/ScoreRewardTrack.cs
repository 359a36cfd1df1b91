namespace Nimbrook;

/// <summary>A step of the gifts for points.</summary>
/// <param name="goalScore">For this step alone.</param>
public sealed record ScoreRewardData(string rewardId, int goalScore, int gemPrice, List<GoodsData> Gifts, List<GoodsData> VipGifts);

/// <summary>How far the player is with a step.</summary>
public sealed class EventLevelScoreReward
{
    public string rewardId = "";
    public bool isCompleted;                            // its points are reached
    public int rewardReceivedTimes, rewardReceivedPayTimes, watchVideoTimes;
    public long watchVideoSecTime;
}

/// <summary>The gifts for the points of a driftland, and the golden ones besides. It belongs to the land that was taken up last.</summary>
public abstract partial class ScoreRewardTrack
{
    public const int BuyVipCost = 600;                  // gems
    const string StepOfWonder = "6";

    public bool isPayVip;
    public List<EventLevelScoreReward> scoreRewardList = [];

    string ownerId = "";                                // name of the land
    long ownerEnd;

    protected abstract EventArea Area { get; }

    // The step that is worked for.
    public int curRewardIdx { get; private set; }
    public int curRewardNeedScore { get; private set; }
    public int curRewardCollectedScore { get; private set; }

    public IReadOnlyList<ScoreRewardData> Steps => EventLevelScoreRewardData.For(Area);
    public int ReachedSteps => scoreRewardList.Count(static step => step.isCompleted);
    public bool IsFullLevel => Steps.Count > 0 && ReachedSteps == Steps.Count;
    public bool HasWaiting => scoreRewardList.Exists(CanReceive) || isPayVip && scoreRewardList.Exists(CanReceiveVip);

    /// <summary>What can be taken now, as it is counted: by its side and the number of its step.</summary>
    public List<string> NamesOfWaiting =>
    [
        .. scoreRewardList.Index().Where(static step => CanReceive(step.Item)).Select(static step => $"point_reward{step.Index + 1}"),
        .. scoreRewardList.Index().Where(step => isPayVip && CanReceiveVip(step.Item)).Select(static step => $"bp_reward{step.Index + 1}"),
    ];

    public static bool CanReceive(EventLevelScoreReward step) => step is { isCompleted: true, rewardReceivedTimes: < 1 };
    public static bool CanReceiveVip(EventLevelScoreReward step) => step is { isCompleted: true, rewardReceivedPayTimes: < 1 };

    /// <summary>Always completes; what is not known begins anew.</summary>
    public Task<bool> LoadScoreRewardData()
    {
        if (scoreRewardList.Count == 0 && EventArea.IsReal(Area.Current))
        {
            if (Saved() is { } saved && saved.eventLevelId == Area.Current.ToString()) InitScoreRewardFromSaveData(saved);
            else isPayVip = false;
            Match();
        }
        return Task.FromResult(true);
    }

    /// <summary>Another land has come.</summary>
    public void Begin(EventLevelInfo entry)
    {
        Reset();
        (ownerId, ownerEnd) = (entry.eventId.ToString(), entry.endSecTime);
        isPayVip = TakeWaitingVip();
        Match();
        SaveScoreRewardData();
    }

    public void Reset()
    {
        scoreRewardList = [];
        (isPayVip, ownerId, ownerEnd) = (false, "", 0);
        curRewardIdx = curRewardNeedScore = curRewardCollectedScore = 0;
        LocalSaveManager.DeleteKey(RecordKey);
    }

    /// <summary>Today's list may be another one than the saved one.</summary>
    void Match()
    {
        (ownerId, ownerEnd) = (Area.Current.ToString(), Area.End);
        scoreRewardList = [.. Steps.Select(step => scoreRewardList.Find(saved => saved.rewardId == step.rewardId) ?? new() { rewardId = step.rewardId })];
        Measure(EventArea.Here == Area ? Game.Instance.CurrentLevel!.Points : PointsAway);
    }

    /// <summary>Those of the land while the player is elsewhere.</summary>
    int PointsAway => LevelDataManager.LevelData.TryGetValue(Area.LevelOf(Area.Current), out var level) ? level.HighScore : 0;

    /// <summary>The points have changed. True when another step is reached.</summary>
    public bool ScoreUpdated(int points)
    {
        int before = ReachedSteps;
        Measure(points);
        if (ReachedSteps <= before) return false;

        SaveScoreRewardData();
        return true;
    }

    void Measure(int points)
    {
        var steps = Steps;
        int left = points;
        for (int i = 0; i < scoreRewardList.Count; i++)
        {
            bool isReached = scoreRewardList[i].isCompleted = left >= steps[i].goalScore && (i == 0 || scoreRewardList[i - 1].isCompleted);
            if (isReached && i < scoreRewardList.Count - 1) left -= steps[i].goalScore;
        }
        curRewardIdx = Math.Clamp(ReachedSteps, 0, Math.Max(0, steps.Count - 1));
        curRewardNeedScore = steps.Count == 0 ? 0 : steps[curRewardIdx].goalScore;
        curRewardCollectedScore = Math.Clamp(left, 0, curRewardNeedScore);
    }

    /// <summary>Whoever has received gifts had at least their points. Where nothing else knows them, half of the next step is added in his favour.</summary>
    public int PointsOfReceived()
    {
        int next = scoreRewardList.FindLastIndex(static step => step.rewardReceivedTimes > 0 || step.rewardReceivedPayTimes > 0) + 1;
        int sum = scoreRewardList.Zip(Steps).Where(static pair => pair.First.rewardReceivedTimes > 0 || pair.First.rewardReceivedPayTimes > 0).Sum(static pair => pair.Second.goalScore);
        return next > 0 && next < Steps.Count ? sum + Steps[next].goalScore / 2 : sum;
    }

    /// <summary>Everything that is reached, in one step. It goes home, wherever the player is. False when there was nothing.</summary>
    public bool GiveReached()
    {
        var waiting = NamesOfWaiting;
        if (waiting.Count == 0 || !OfferClaim.Run(() => Rewards.Give(TakeReached(), Area.ScoreSource, RewardPlace.Home))) return false;

        foreach (string gift in waiting) QmAnalyticsHelper.TrackRemains(Area, gift, 1);
        return true;
    }

    /// <summary>Counts everything that is reached as received, and says what it was. Whoever calls gives it in the same step.</summary>
    public List<GoodsData> TakeReached()
    {
        var gifts = new List<GoodsData>();
        foreach (var (state, step) in scoreRewardList.Zip(Steps))
        {
            if (CanReceive(state))
            {
                state.rewardReceivedTimes++;
                gifts.AddRange(GiftsOf(step, onlyShow: false));
            }
            if (isPayVip && CanReceiveVip(state))
            {
                state.rewardReceivedPayTimes++;
                gifts.AddRange(VipGiftsOf(step));
            }
        }
        return gifts;
    }

    /// <summary>As this land has them. The second gift of one step is the event's wonder when the player has not had it yet.</summary>
    public List<GoodsData> GiftsOf(ScoreRewardData step, bool onlyShow) => GiftsOf(Area.Current, step, onlyShow);
    public List<GoodsData> VipGiftsOf(ScoreRewardData step) => VipGiftsOf(Area.Current, step);

    public List<GoodsData> GiftsOf(EventLevelID land, ScoreRewardData step, bool onlyShow)
    {
        var gifts = Named(land, step.Gifts);
        if (step.rewardId != StepOfWonder || gifts.Count < 2) return gifts;

        var (name, count) = (gifts[1].goodsName, gifts[1].goodsCount);
        EventMiracleC.Instance.ReplaceWonderBuild(land, ref name, ref count, onlyShow);
        var second = new GoodsData(name, count);
        return EventMiracleC.IsWonder(MatchObjectDefinition.GetDefinition(name)) ? [second, gifts[0]] : [gifts[0], second];       // the wonder is what one comes for
    }

    public List<GoodsData> VipGiftsOf(EventLevelID land, ScoreRewardData step) => Named(land, step.VipGifts);

    List<GoodsData> Named(EventLevelID land, List<GoodsData> gifts) => gifts.ConvertAll(gift => new GoodsData(Area.ObjectOf(land, gift.goodsName), gift.goodsCount));

    internal List<GoodsData> TakeReached(int points)
    {
        Measure(points);
        return TakeReached();
    }
}

public sealed class EventLevelScoreRewardManager : ScoreRewardTrack
{
    public static EventLevelScoreRewardManager Instance { get; } = new();
    protected override EventArea Area => EventArea.Event;
}

public sealed class FestivalLevelScoreRewardManager : ScoreRewardTrack
{
    public static FestivalLevelScoreRewardManager Instance { get; } = new();
    protected override EventArea Area => EventArea.Festival;
}
