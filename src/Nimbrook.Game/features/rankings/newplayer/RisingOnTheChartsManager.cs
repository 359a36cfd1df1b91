using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

/// <summary>
/// Three boards on which everybody begins at nothing: the Glow of new brooklings in the player's first three days, merges from the fifth to the
/// seventh, and the merge challenge while it goes on. Some points bring a gift at once; the place in the end brings one by post.
/// </summary>
public sealed partial class RisingOnTheChartsManager : SingletonClass<RisingOnTheChartsManager>
{
    public const int UnlockRankPoint = 10;                  // from here on the player is on the board

    const int GlowToOpen = 24, PointsForGlow = 10, DaysOfMail = 14;
    const string Claim = "CK_rr_p_";                        // the key and the id of a board whose place is still to be asked for

    readonly RisingOnTheChartsData[] rankBaseData =
    [
        new(RankType.ElfPower, "NewPlayerElfPowerRank", "event_rank_elfpower"), new(RankType.Merge, "NewPlayerMergeRank", "event_rank_mergenumber"),
        new(RankType.MergeChallenge, "MergeChallengeRank", "event_rank_mergechallenge"),
    ];

    public RisingOnTheChartsData Of(RankType type) => Array.Find(rankBaseData, board => board.Type == type)!;

    /// <summary>The one for newcomers that is there now.</summary>
    public RankType NewPlayerRank => GetRankState(RankType.ElfPower) ? RankType.ElfPower : GetRankState(RankType.Merge) ? RankType.Merge : RankType.None;

    public bool HasNewPlayerRank => NewPlayerRank != RankType.None;

    /// <summary>Points count.</summary>
    public bool GetRankState(RankType type) => IsOpen(type, LocalDB.TryGetHomeDragonPower());

    bool IsOpen(RankType type, int glow)
    {
        if (!IsTimeOf(type)) return false;
        if (type == RankType.MergeChallenge) return MiniBattlePassSystem.Instance.IsOpen;

        return glow >= GlowToOpen && (Of(type).EndTime == GetEndTime(type) || NewContests.HasBegun($"{type}"));
    }

    bool IsTimeOf(RankType type) => PeriodOf(type) is var (from, until) && Of(type).Settings.IsOpen && TimeC.Cn.Now >= from && TimeC.Cn.Now < until;

    /// <summary>At home, once a second: a camp that glows enough has them from then on.</summary>
    public void BeginForNewcomer()
    {
        if (Game.InAHomeArea && !Game.Visiting) Begin(DrawnObject.TotalDragonPower);
    }

    void Begin(int glow)
    {
        if (glow < GlowToOpen) return;

        foreach (var board in rankBaseData)
        {
            if (board.Type == RankType.MergeChallenge || !IsTimeOf(board.Type) || NewContests.HasBegun($"{board.Type}")) continue;

            var end = GetEndTime(board.Type);
            if (board.EndTime != end && NewContests.TryBegin($"{board.Type}") && TimeC.Cn.Now >= end.AddDays(-1)) Endings.Run(() => board.Begin(end.AddDays(1)));        // who plays once an evening has another one
        }
    }

    public bool HasGifts => Of(NewPlayerRank == RankType.None ? RankType.Merge : NewPlayerRank).WaitingGifts.Count > 0;

    public void OpenPanel_NewPlayerRank()
    {
        if (HasNewPlayerRank) UIManager.Instance.OpenUIPanel(Consts.UIPanel_RisingOnTheCharts, afferentData: new UIPanel_RisingOnTheChartsData(NewPlayerRank));
    }

    public static DateTime GetEndTime(RankType type) => PeriodOf(type).Until;

    static (DateTime From, DateTime Until) PeriodOf(RankType type) => type switch
    {
        RankType.ElfPower => (GameUtil.GetFirstLoginTime(), EndAfter(3, type)),
        RankType.Merge => (GameUtil.GetFirstLoginTime().AddDays(4), EndAfter(7, type)),
        _ => (DateTime.MinValue, MiniBattlePassSystem.Instance.ReclaimTime),
    };

    /// <summary>A day later for whom it has begun on its last.</summary>
    static DateTime EndAfter(int days, RankType type)
    {
        var usual = GameUtil.GetFirstLoginTime().AddDays(days);
        return Instance.Of(type).EndTime == usual.AddDays(1) ? usual.AddDays(1) : usual;
    }

    // What brings points.

    public void Load()
    {
        foreach (var board in rankBaseData) board.Load();
        reported.Clear();
        GameActionHandler.OnAction -= CategoryBasedAction;
        GameActionHandler.OnAction += CategoryBasedAction;
        GameTaskHandler.OnActivityAction -= TakeScore;
        GameTaskHandler.OnActivityAction += TakeScore;
    }

    /// <summary>The challenge counts its own points. What comes after its end belongs to the next half, which has ranks of its own.</summary>
    void TakeScore(GameActionTypeID action, TaskActivity activity, int score, bool isTotal)
    {
        if ((action, activity) == (GameActionTypeID.ActivityReachScore, TaskActivity.MergeChallenge) && !MiniBattlePassSystem.Instance.ReclaimReady) SetRankPoint_MergeChallenge(score);
    }

    /// <summary>A new brookling is reported before its Glow counts.</summary>
    void CategoryBasedAction(GameActionTypeID action, DrawnObject thing)
    {
        if (!Game.InAHomeArea) return;
        if (action is GameActionTypeID.Match or GameActionTypeID.Match5Plus) AddRankPoint(RankType.Merge, 1, DrawnObject.TotalDragonPower, thing);
        else if (action == GameActionTypeID.Create && thing is Monster { Definition.DragonPower: > 0 and var glow } && DrawnObject.TotalDragonPower is var before)
            AddRankPoint(RankType.ElfPower, PointsForGlow * (before + glow - Math.Max(before, GlowToOpen)), before + glow, thing);
    }

    void AddRankPoint(RankType type, int point, int glow, DrawnObject thing)
    {
        Begin(glow);
        if (!IsOpen(type, glow) || !TryBegin(Of(type))) return;

        Of(type).SetRankPoint(Of(type).Point + point);
        if (UIPanel_MainPanel.Current?.Button("BtnPos_NewPlayerRank") is { IsShown: true } button)
            UICollectEffect.StartPlay(UICollectEffectType.RisingOnTheCharts, new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(thing.DrawnCenter)), 0), button.WorldPosition, 1);
        else UIPanel_MainPanel.ShowPoint("BtnPos_NewPlayerRank", UICollectEffectType.RisingOnTheCharts, thing, point);
    }

    /// <summary>For developers.</summary>
    public void AddPoints(int points)
    {
        BeginForNewcomer();
        if (NewPlayerRank is not RankType.None and var type && TryBegin(Of(type))) Of(type).SetRankPoint(Of(type).Point + points);
    }

    public void SetRankPoint_MergeChallenge(int score)
    {
        if (GetRankState(RankType.MergeChallenge) && TryBegin(Of(RankType.MergeChallenge))) Of(RankType.MergeChallenge).SetRankPoint(score);
    }

    /// <summary>What was reached in the last period is given before another one begins.</summary>
    bool TryBegin(RisingOnTheChartsData board)
    {
        if (GetEndTime(board.Type) == board.EndTime) return !board.IsSettled;
        if (board.IsDue && !TrySettle(board)) return false;

        Endings.Run(() => board.Begin(GetEndTime(board.Type)));
        reported.Remove(board.Type);
        return true;
    }

    // What they bring.

    /// <summary>All gifts on the way that are reached.</summary>
    public bool ClaimProgressReward(RankType type)
    {
        var board = Of(type);
        int before = board.ProgressClaimedLevel;
        if (board.WaitingGifts is not { Count: > 0 } gifts || !Trade.Claim(gifts, RewardFromType.HomeRank, mark: board.ClaimStages)) return false;

        for (int stage = before + 1; stage <= board.ProgressClaimedLevel; stage++) Tell(type, QmAnalyticsHelper.ActionType.ClaimReward, "progress", stage);
        return true;
    }

    public void Check()
    {
        foreach (var board in rankBaseData)
            if (board.IsDue && TrySettle(board)) RequestGetRankReward(board).Forget();
        ReportPoints().Forget();
    }

    /// <summary>What boards that are over have brought, as long as nobody has answered.</summary>
    public void CheckPlaces()
    {
        foreach (var board in rankBaseData) RequestGetRankReward(board).Forget();
    }

    /// <summary>Gifts that were reached and not taken come by post: the player may be anywhere when a board ends.</summary>
    bool TrySettle(RisingOnTheChartsData board) => OfferClaim.Run(() => Endings.Run(() =>
    {
        Letter.Send(board.WaitingGifts, GetRankProgressMailBody(board.Type), DaysOfMail, title: GetTitle(board.Type));
        if (board.RankId != "") LocalSaveManager.SetString(Claim + (int)board.Type, $"{board.KeyOf(board.EndTime)};{board.RankId}");
        board.Settle();
    }));

    static string GetRankProgressMailBody(RankType type) => type switch
    {
        RankType.ElfPower => CnConst.Mail.RankProgress.ElfPower,
        RankType.Merge => CnConst.Mail.RankProgress.Merge,
        _ => CnConst.Mail.RankProgress.Unknown,
    };

    static string GetRankRewardMailBody(RankType type) => type switch
    {
        RankType.ElfPower => CnConst.Mail.RankReward.ElfPower,
        RankType.Merge => CnConst.Mail.RankReward.Merge,
        _ => CnConst.Mail.RankReward.MergeChallenge,
    };

    /// <summary>The name of the text.</summary>
    public static string GetTitle(RankType type) => type switch
    {
        RankType.ElfPower => CnConst.RisingOnTheCharts.Title.ElfPower,
        RankType.Merge => CnConst.RisingOnTheCharts.Title.Merge,
        _ => CnConst.RisingOnTheCharts.Title.MergeChallenge,
    };

    /// <summary>What brings points.</summary>
    public static string GetPreBodyTip1(RankType type) => type switch
    {
        RankType.ElfPower => CnConst.RisingOnTheCharts.Tip.Tip_ElfPower_Pre1,
        RankType.Merge => CnConst.RisingOnTheCharts.Tip.Tip_Merge_Pre1,
        _ => LanguageManager.GetText(MiniBattlePassSystem.Instance.MiniBattlePassDataGroup!.Key_Title),
    };

    internal static void Tell(RankType type, QmAnalyticsHelper.ActionType action, string key = "", int value = 0)
    {
        List<KeyValuePair<string, string>> fields = [new("rankType", $"{type}"), new("actionType", $"{action}")];
        if (key != "") fields.Add(new(key, $"{value}"));
        fields.Add(type == RankType.MergeChallenge ? new("activeTheme", MiniBattlePassSystem.Instance.GetTheme) : new("registerDay", LocalDB.TextOf(GameUtil.GetFirstLoginTime())[..8]));
        QmAnalyticsHelper.Sdk_TrackEvent("common_rank", fields, ignoreMonitor: false);
    }
}
