using CorvaneGames.Nimbrook.Goals;
using MiniBPType = Nimbrook.UI_DiamondShop_Btn.MiniBPType;

namespace Nimbrook;

// How far the player is, what waits for him, and when it is there at all.
public sealed partial class MiniBattlePassSystem
{
    /// <summary>A gift that can be taken.</summary>
    public readonly record struct WaitingReward(MiniBattlePassTask Task, bool IsVip);

    public int MiniBattlePassMAXLevel => MiniBattlePassTasks.Count - 1;
    public bool IsFinishAllTaskThisBP => GetLevelByScoreNow() > MiniBattlePassMAXLevel;

    /// <summary>Steps that are reached.</summary>
    public int GetLevelByScoreNow()
    {
        int level = 0;
        foreach (var task in MiniBattlePassTasks)
            if (task.Complete) level++;
        return level;
    }

    /// <summary>Points from the last step to the next. 0 after the last one.</summary>
    public int ScoreBetween2Levels => GetLevelByScoreNow() is var level && level > MiniBattlePassMAXLevel ? 0 : ScoreOf(level) - ScoreOf(level - 1);
    public int ScoreLeftToNextLevel => GetLevelByScoreNow() is var level && level > MiniBattlePassMAXLevel ? 0 : ScoreOf(level) - MiniBattlePassScore;
    public float GetScoreProgressNextLevel => ScoreBetween2Levels is > 0 and var all ? 1 - (float)ScoreLeftToNextLevel / all : 1;

    public string ProgressText => IsFinishAllTaskThisBP ? $"{ScoreOf(MiniBattlePassMAXLevel)}" : $"{ScoreBetween2Levels - ScoreLeftToNextLevel} / {ScoreBetween2Levels}";

    int ScoreOf(int level) => level < 0 ? 0 : MiniBattlePassTasks[level].Data.ScoreToFinish;

    /// <summary>Reached and not taken, of both rows if the second is bought.</summary>
    public List<WaitingReward> Waiting()
    {
        var waiting = new List<WaitingReward>();
        foreach (var task in MiniBattlePassTasks)
        {
            if (task.IsWaiting(isVip: false)) waiting.Add(new(task, false));
            if (task.IsWaiting(isVip: true)) waiting.Add(new(task, true));
        }
        return waiting;
    }

    public int WaitingCount
    {
        get
        {
            int count = 0;
            foreach (var task in MiniBattlePassTasks) count += (task.IsWaiting(isVip: false) ? 1 : 0) + (task.IsWaiting(isVip: true) ? 1 : 0);
            return count;
        }
    }

    /// <summary>Everything that waits. Null, and nothing was taken, when there is nothing or while the game may not save.</summary>
    public List<WaitingReward>? ReceiveAll()
    {
        var waiting = Waiting();
        if (waiting.Count == 0 || !Trade.Claim([.. waiting.SelectMany(static one => one.Task.Data.RewardList(one.IsVip)).Select(static reward => reward.ToGoods())], RewardFromType.MiniBattlePass, mark: () =>
            {
                foreach (var one in waiting) one.Task.SetReceived(one.IsVip, true);
                Changes++;
            })) return null;

        foreach (var one in waiting) TellEvent($"{(one.IsVip ? "vip_" : "")}claim_{one.Task.Data.BattleItemID + 1}");
        return waiting;
    }

    /// <summary>Something waits for the player.</summary>
    public bool UIFlashOpen => WaitingCount > 0 || !VerifyForecast && !HasBegun && SystemOpenByPower;

    // For whom it is there.

    static bool IsUnlocked => LocalSaveManager.GetInt(Consts.MBP_UnlockBefore, 0) > 0;
    static bool SystemUnlockByPower => Settings.UnlockPower > 0 && DrawnObject.TotalDragonPower >= Settings.UnlockPower;
    public static int SystemOpenPowerOut => Settings.OpenPower;
    public static bool SystemOpenByPower => Settings.OpenPower > 0 && DrawnObject.TotalDragonPower >= Settings.OpenPower;

    bool IsThere => !GameCfgC.IsBlockPayment() && MiniBattlePassDataGroup != null && IsSwitchedOn && LevelDataManager.Level1EverCompleted;

    /// <summary>Its button shows.</summary>
    public bool UIIsOpen => IsThere && IsUnlocked && (HalfNow.Scores || HalfNow.Notice);

    /// <summary>Points are counted.</summary>
    public bool IsOpen => IsThere && HasBegun && HalfNow.Scores && !ReclaimReady;

    /// <summary>The next half has not begun yet.</summary>
    public static bool VerifyForecast => TimeC.IsOnlineBefore && HalfNow.Notice;

    /// <summary>The player has to begin it first, or to wait for it.</summary>
    public static bool IsNoticeTime => !HasBegun || VerifyForecast;

    /// <summary>Until it begins or ends.</summary>
    public string TimeLeftString => ReclaimReady ? LanguageManager.GetText("UI/Event/End") : UIGlobal.GetFormatTime(HalfNow.NextChange - TimeC.Cn.Now);

    /// <summary>The shop of the challenge opens before it, and closes with it.</summary>
    public DateTime ShopEnds => HasBegun ? ReclaimTime : HalfNow.End;

    /// <summary>Of the half in which points are counted. On a Sunday morning it is over, and the next has not begun.</summary>
    public static DateTime GetNextEndTime => HalfNow is { Plus: true, Notice: true } ? TimeC.Cn.Now.Date : HalfNow.End;

    public MiniBPType GetMiniBPType => MiniBattlePassDataGroup?.TargetCategory switch
    {
        CategoryID.ANY when MiniBattlePassDataGroup.GoalType == GameActionTypeID.Harvest => MiniBPType.Harvest,
        CategoryID.Coins => MiniBPType.Coin,
        CategoryID.Eggs => MiniBPType.Elf,
        CategoryID.FruitTrees => MiniBPType.FruitTree,
        CategoryID.LifeOrbs => MiniBPType.MagicOrb,
        CategoryID.IntegralCategories => MiniBPType.Chest,
        _ => PlusBattlePassNow ? MiniBPType.LifeFlowerPlus : MiniBPType.LifeFlower,
    };

    /// <summary>He has been there for the half before.</summary>
    public static bool HasPlayed => HasBegun;

    /// <summary>For the ranks of the challenge.</summary>
    public string GetTheme => $"{MiniBattlePassDataGroup?.GoalType}-{MiniBattlePassDataGroup?.TargetCategory}";
}
