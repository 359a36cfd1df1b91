using MyGame.Task;

namespace Nimbrook;

/// <summary>
/// The merge challenge: for half a week one kind of merge or harvest in the camp brings points, and points bring gifts, in a second row for
/// whoever has bought it. All that was reached and taken stands here; panels and the button only show it.
/// </summary>
public sealed partial class MiniBattlePassSystem : SingletonClass<MiniBattlePassSystem>, IPassPeriod, IHalfWeekPass
{
    const int DaysOfMail = 14, UsualVIPCost = 400;

    /// <summary>Of the half that is shown: the running one, or that of now for who has not begun.</summary>
    public int MiniBattlePassIndex { get; private set; } = -1;      // week
    public int PlusIndex { get; private set; }                      // 0 for the first half of the week, 1 for the second
    public MiniBattlePassDataGroup? MiniBattlePassDataGroup { get; private set; }
    public List<MiniBattlePassTask> MiniBattlePassTasks { get; private set; } = [];

    public int MiniBattlePassScore { get; private set; }
    public bool isBuyVip { get; private set; }
    public bool VIPAffordable { get; private set; }

    /// <summary>When the running half ends. Never for who has not begun, and after the last half of all.</summary>
    public DateTime ReclaimTime { get; private set; } = DateTime.MaxValue;

    /// <summary>A new number whenever something has changed that a panel shows.</summary>
    public int Changes { get; private set; }

    static readonly HalfWeekConfig config = new(nameof(RemoteConfigKey.diamond_battlepass));
    static HalfWeekSettings Settings => config.Now;
    static bool HasBegun => LocalSaveManager.GetInt(Consts.MBP_OpenBefore, 0) > 0;

    static HalfWeek HalfNow => config.Half;
    bool IsSwitchedOn => Settings.State == 1 || Settings.State == 2 && ReclaimTime != DateTime.MaxValue;        // 2: the running half is the last one

    public bool PlusBattlePassNow => PlusIndex == 0;
    public int BillingId => PlusBattlePassNow ? Billing.MiniBattlePassPlusBillingID : Billing.MiniBattlePassWithoutLeafBillingID;
    public int VIPGemCost => MiniBattlePassDataGroup is { VIPCost: > 0 and var cost } ? cost : UsualVIPCost;

    public static bool IsLeafActivityNow => LeafActivityManager.Instance.IsActivityNow;

    // The end of a half.

    public bool ReclaimReady => Settings.State > 0 && HalfWeek.IsOver(ReclaimTime);

    bool IPassPeriod.IsOver => ReclaimReady;
    int[] IPassPeriod.BillingIds => [Billing.MiniBattlePassPlusBillingID, Billing.MiniBattlePassWithoutLeafBillingID];
    string IPassPeriod.MailTerm => CnConst.Mail.MiniBpMailBody;
    int IPassPeriod.MailDays => DaysOfMail;
    List<RewardItemSystem.RewardID> IPassPeriod.Leftovers() => PassStep.RewardsWaitingIn(MiniBattlePassTasks);
    MissedStep? IPassPeriod.Missed => PassStep.MissedOf(this, Consts.UIPanel_ReclaimPanel_MiniBP, GemSpendTo.MiniBattlePassReclaim, ForceFinishLevel) is { } step
        ? step with { Title = MiniBattlePassDataGroup!.Key_Title, Tell = (what, value) => TellEvent(what, $"{value}") }
        : null;

    public void ReLoadGameFromSave()
    {
        MiniBattlePassIndex = LocalSaveManager.GetInt(Consts.MBP_BPIndex, 0);
        PlusIndex = LocalSaveManager.GetInt(Consts.MBP_BPPlusIndex, 0);
        MiniBattlePassScore = LocalSaveManager.GetInt(Consts.MBP_BPScore, 0);
        isBuyVip = LocalSaveManager.GetInt(Consts.MBP_VIPBuy, 0) > 0;
        VIPAffordable = LocalSaveManager.GetInt(Consts.MBP_VIPAffordable, 0) > 0;
        ReclaimTime = HalfWeek.StoredEnd(Consts.MBP_NewReclaim);
        MiniBattlePassDataGroup = null;
    }

    /// <summary>Delivers what was left of a half that is over and begins the next. Who has not begun yet is shown what there would be now.</summary>
    public void CheckReclaim()
    {
        if (!TimeC.IsOnlineBefore || Settings.State == 0 || TimeC.Cn.Now < Settings.StartTime) return;

        if (Game.InAHomeArea && !IsUnlocked && (HasBegun || SystemUnlockByPower && NewContests.TryBegin(nameof(TaskActivity.MergeChallenge)))) LocalSaveManager.SetInt(Consts.MBP_UnlockBefore, 1);
        if (!HasBegun)
        {
            ShowHalf(HalfNow);
            return;
        }
        if (MiniBattlePassDataGroup == null) LoadTasks();           // first what was reached before the game was closed
        if (ReclaimTime == DateTime.MaxValue && Settings.State == 1) OfferClaim.Run(StartNext);         // it was switched off for a while
        else if (PassEnd.TrySettle(this))
        {
            Icon_BasePack.RefreshState();
            if (!LocalSaveManager.HasKey(Consts.MBP_NewBPUpdateReady)) LocalSaveManager.SetInt(Consts.MBP_NewBPUpdateReady, 1);
        }
    }

    void ShowHalf(HalfWeek half)
    {
        if (MiniBattlePassDataGroup != null && (half.Week, half.Plus) == (MiniBattlePassIndex, PlusBattlePassNow)) return;

        (MiniBattlePassIndex, PlusIndex) = (half.Week, half.Plus ? 0 : 1);
        LoadTasks();
    }

    /// <summary>Whoever begins in the middle of a half has the rest of it.</summary>
    public bool Begin() => Settings.State == 1 && SystemOpenByPower && HalfNow.Scores && !HasBegun && OfferClaim.Run(() =>
    {
        LocalSaveManager.SetInt(Consts.MBP_OpenBefore, 1);
        StartNext();
        LocalSaveManager.SetInt(Consts.MBP_MainPanelBtnClickedBefore, 1);
    });

    /// <summary>In the step that settles the last one.</summary>
    public void StartNext()
    {
        var half = HalfNow;
        (MiniBattlePassIndex, PlusIndex) = (half.Week, half.Plus ? 0 : 1);
        ReclaimTime = Settings.State == 1 ? half.End : DateTime.MaxValue;
        (MiniBattlePassScore, isBuyVip) = (0, false);
        LocalSaveManager.SetInt(Consts.MBP_BPIndex, MiniBattlePassIndex);
        LocalSaveManager.SetInt(Consts.MBP_BPPlusIndex, PlusIndex);
        LocalSaveManager.SetWithPlace(Consts.MBP_BPScore, 0);
        LocalSaveManager.SetTime(Consts.MBP_NewReclaim, ReclaimTime);
        foreach (string key in (string[])[
            Consts.MBP_VIPBuy, Consts.MBP_NewTrackEvent, Consts.MBP_MainPanelBtnClickedBefore, Consts.MBP_GiftLeftPurchased, Consts.MBP_GiftRightPurchased])
            LocalSaveManager.SetInt(key, 0);
        LoadTasks();
        PassStep.ForgetTaken(MiniBattlePassTasks);
        VIPAffordable = Currencies.Premium >= VIPGemCost;
        LocalSaveManager.SetInt(Consts.MBP_VIPAffordable, VIPAffordable ? 1 : 0);
        UI_DiamondShop_Btn.BeginWeek();
        if (ReclaimTime != DateTime.MaxValue) TellEvent("join_player");
        TellEvent("leafmap_complete", $"{LeafActivityManager.Instance.IsFinishAllFogMap}");
    }

    /// <summary>Both halves of a week have the same number, each in its own list.</summary>
    void LoadTasks()
    {
        MiniBattlePassDataGroup = config.ChooseFrom(PlusBattlePassNow ? MiniBattlePassData.MiniBattlePassPlusDataGroups : MiniBattlePassData.MiniBattlePassDataGroups, MiniBattlePassIndex);
        MiniBattlePassTasks = MiniBattlePassDataGroup.MiniBattlePassDataItems.ConvertAll(static item => new MiniBattlePassTask(item));
        Changes++;
    }
}
