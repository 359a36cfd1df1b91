using CorvaneGames.Nimbrook.Goals;
using MiniBPType = Nimbrook.UI_DiamondShop_Btn.MiniBPType;

namespace Nimbrook;

// How far the player is, what waits for him, and when it is there at all.
public sealed partial class MiniBattlePassSystem
{
    public int MiniBattlePassMAXLevel => MiniBattlePassTasks.Count - 1;
    public bool IsFinishAllTaskThisBP => GetLevelByScoreNow() > MiniBattlePassMAXLevel;

    public IReadOnlyList<PassStep> Steps => MiniBattlePassTasks;
    public PassProgress Progress => PassProgress.Of(MiniBattlePassTasks, MiniBattlePassScore);

    /// <summary>Steps that are reached.</summary>
    public int GetLevelByScoreNow() => Progress.Level;

    /// <summary>Points to the next step. 0 after the last one.</summary>
    public int ScoreLeftToNextLevel => Progress.Left;

    public int WaitingCount => PassStep.CountWaiting(MiniBattlePassTasks);

    public bool ReceiveAll()
    {
        var waiting = PassStep.WaitingIn(MiniBattlePassTasks);
        if (waiting.Count == 0 || !Trade.Claim([.. waiting.SelectMany(static one => one.Step.RewardList(one.IsVip)).Select(static reward => reward.ToGoods())], RewardFromType.MiniBattlePass, mark: () =>
            {
                foreach (var (step, isVip) in waiting) step.SetReceived(isVip, true);
                Changes++;
            })) return false;

        foreach (var (step, isVip) in waiting) TellEvent($"{(isVip ? "vip_" : "")}claim_{step.Id + 1}");
        return true;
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

    bool IHalfWeekPass.IsSoon => VerifyForecast;
    string IHalfWeekPass.Title => LanguageManager.GetText(MiniBattlePassDataGroup!.Key_Title);
    string IHalfWeekPass.Tip => LanguageManager.GetText(MiniBattlePassDataGroup!.Key_Title + "/Tip");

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

    /// <summary>Of what counts.</summary>
    internal string Picture => GetMiniBPType switch
    {
        MiniBPType.Harvest => "harvest_berries",
        MiniBPType.Coin => "coin_3",
        MiniBPType.Elf => "head_dragon_cloud",
        MiniBPType.MagicOrb => "dew_4",
        MiniBPType.FruitTree => "tree_4",
        MiniBPType.Chest => "chest_2",
        _ => "flower_5",
    };

    /// <summary>He has been there for the half before.</summary>
    public static bool HasPlayed => HasBegun;

    /// <summary>For the ranks of the challenge.</summary>
    public string GetTheme => $"{MiniBattlePassDataGroup?.GoalType}-{MiniBattlePassDataGroup?.TargetCategory}";
}
