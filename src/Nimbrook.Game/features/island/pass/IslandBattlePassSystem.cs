namespace Nimbrook;

/// <summary>
/// The pass of the Far Shore: for half a week one kind of work there brings points, and points bring gifts. A half that is over waits until the
/// player has come to take what he had reached.
/// </summary>
public sealed partial class IslandBattlePassSystem : SingletonClass<IslandBattlePassSystem>, IPassPeriod, IHalfWeekPass
{
    const int DaysOfMail = 14;

    static readonly HalfWeekConfig config = new(nameof(RemoteConfigKey.island_battlepass));

    public int IslandBattlePassIndex { get; private set; }          // week
    public int PlusIndex { get; private set; }                      // 0 for the first half of the week, 1 for the second
    public IslandBattlePassDataGroup? IslandBattlePassDataGroup { get; private set; }
    public List<IslandBattlePassTask> IslandBattlePassTasks { get; private set; } = [];
    public int IslandBattlePassScore { get; private set; }
    public bool isBuyVip { get; private set; }
    public DateTime ReclaimTime { get; private set; } = DateTime.MaxValue;      // when the running half ends
    public int Changes { get; private set; }

    static HalfWeekSettings Settings => config.Now;
    static HalfWeek HalfNow => config.Half;

    public bool PlusBattlePassNow => PlusIndex == 0;
    public int BillingId => Billing.IslandBattlePassBillingID;
    public IReadOnlyList<PassStep> Steps => IslandBattlePassTasks;
    public PassProgress Progress => PassProgress.Of(IslandBattlePassTasks, IslandBattlePassScore);
    public bool IsFinishAllTaskThisBP => Progress.Level >= IslandBattlePassTasks.Count;

    /// <summary>Something is done whose gift was not taken.</summary>
    public bool TaskFinishedButNotReceived => WaitingCount > 0;
    internal int WaitingCount => PassStep.CountWaiting(IslandBattlePassTasks);
    public bool UIFlashOpen => TaskFinishedButNotReceived;

    bool IsThere => IslandBattlePassDataGroup != null && ReclaimTime != DateTime.MaxValue && Settings.State > 0 && TimeC.IsOnlineBefore;

    /// <summary>Its button shows on the shore.</summary>
    public bool UIIsOpen => IsThere && (ReclaimReady || HalfNow.Scores || HalfNow.Notice);

    /// <summary>Points are counted.</summary>
    public bool IsOpen => IsThere && HalfNow.Scores && !ReclaimReady;

    /// <summary>The next half has not begun yet.</summary>
    public bool IsSoon => !ReclaimReady && HalfNow.Notice;

    public string TimeLeftString => ReclaimReady ? LanguageManager.GetText("UI/Event/End") : UIGlobal.GetFormatTime(HalfNow.NextChange - TimeC.Cn.Now);

    public bool ReclaimReady => Settings.State > 0 && HalfWeek.IsOver(ReclaimTime);

    bool IPassPeriod.IsOver => ReclaimReady;
    int[] IPassPeriod.BillingIds => [BillingId];
    string IPassPeriod.MailTerm => "IslandPass/Mail";
    int IPassPeriod.MailDays => DaysOfMail;
    List<RewardItemSystem.RewardID> IPassPeriod.Leftovers() => PassStep.RewardsWaitingIn(IslandBattlePassTasks);

    MissedStep? IPassPeriod.Missed => PassStep.MissedOf(this, Consts.UIPanel_ReclaimPanel_IslandBP, null, ForceFinishLevel);

    public void ReLoadGameFromSave()
    {
        IslandBattlePassIndex = LocalSaveManager.GetInt(Consts.IBP_BPIndex, 0);
        PlusIndex = LocalSaveManager.GetInt(Consts.IBP_BPPlusIndex, 0);
        IslandBattlePassScore = LocalSaveManager.GetInt(Consts.IBP_BPScore, 0);
        isBuyVip = LocalSaveManager.GetInt(Consts.IBP_VIPBuy, 0) > 0;
        ReclaimTime = HalfWeek.StoredEnd(Consts.IBP_Reclaim);
        (IslandBattlePassDataGroup, IslandBattlePassTasks) = (null, []);
        if (ReclaimTime != DateTime.MaxValue) LoadTasks();
    }

    /// <summary>Begins the first half when the player knows the shore, and the next one when the last is over. What was left comes by mail.</summary>
    public void CheckReclaim()
    {
        if (IsShowingEnd
            || !Game.InDemonIsland
            || !TimeC.IsOnlineBefore
            || Settings.State == 0
            || TimeC.Cn.Now < Settings.StartTime
            || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1))
            return;

        if (ReclaimTime == DateTime.MaxValue)
        {
            if (Settings.State == 1) OfferClaim.Run(StartNext);
        }
        else PassEnd.TrySettle(this);
    }

    /// <summary>In the step that settles the last one. When the operator closes the pass there is none.</summary>
    public void StartNext()
    {
        var half = HalfNow;
        (IslandBattlePassIndex, PlusIndex) = (half.Week, half.Plus ? 0 : 1);
        for (int turn = 1; turn < Settings.Groups.Length && !CanBeDone(Group); turn++) IslandBattlePassIndex++;
        ReclaimTime = Settings.State == 1 ? half.End : DateTime.MaxValue;
        (IslandBattlePassScore, isBuyVip) = (0, false);
        LocalSaveManager.SetInt(Consts.IBP_BPIndex, IslandBattlePassIndex);
        LocalSaveManager.SetInt(Consts.IBP_BPPlusIndex, PlusIndex);
        LocalSaveManager.SetWithPlace(Consts.IBP_BPScore, 0);
        LocalSaveManager.SetInt(Consts.IBP_VIPBuy, 0);
        LocalSaveManager.SetTime(Consts.IBP_Reclaim, ReclaimTime);
        LoadTasks();
        PassStep.ForgetTaken(IslandBattlePassTasks);
        if (ReclaimTime != DateTime.MaxValue) TellEvent("join_player,1");
    }

    /// <summary>Both halves of a week have the same number, each in its own list.</summary>
    IslandBattlePassDataGroup Group => config.ChooseFrom(PlusBattlePassNow ? IslandBattlePassData.IslandBattlePassPlusDataGroups : IslandBattlePassData.IslandBattlePassDataGroups, IslandBattlePassIndex);

    /// <summary>On the land that is open now. Else another week's turn comes first.</summary>
    internal static bool CanBeDone(IslandBattlePassDataGroup group) => group.GoalType switch
    {
        GameActionTypeID.IslandDig => !Ways.IsUnderMist(GameActionTypeID.IslandClearPile) || !Ways.IsUnderMist(GameActionTypeID.IslandUseMine),
        GameActionTypeID.Match when group.TargetCategory != CategoryID.ANY => Ways.FindObj(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.chest)) || !Ways.IsUnderMist(GameActionTypeID.IslandClearPile),
        _ => true,
    };

    void LoadTasks()
    {
        IslandBattlePassDataGroup = Group;
        foreach (var item in IslandBattlePassDataGroup.IslandBattlePassDataItems) item.InitRewardData();
        IslandBattlePassTasks = IslandBattlePassDataGroup.IslandBattlePassDataItems.ConvertAll(static item => new IslandBattlePassTask(item));
        Changes++;
    }

    /// <summary>Things for the shore lie there in a ball, what lives waits in the camp.</summary>
    public bool ReceiveAll()
    {
        var waiting = PassStep.WaitingIn(IslandBattlePassTasks);
        var goods = waiting.ToLookup(static one => ((IslandBattlePassTask)one.Step).Data.sendToHome, static one => one.Step.RewardList(one.IsVip).Select(static reward => reward.ToGoods()));
        List<GoodsData> forHome = [.. goods[true].SelectMany(static all => all).Where(static one => one.goodsType == GoodsType.Item)];
        if (waiting.Count == 0 || !Trade.Claim([.. goods[false].Concat(goods[true]).SelectMany(static all => all).Except(forHome)], RewardFromType.IslandBattlePass, mark: () =>
            {
                foreach (var (step, isVip) in waiting) step.SetReceived(isVip, true);
                Rewards.Give(forHome, RewardFromType.IslandBattlePass, RewardPlace.Home);
                Changes++;
            })) return false;

        if (forHome.Count > 0) OfferClaim.Show(static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/MiniBattlePass_RewardTip")));
        foreach (var (step, isVip) in waiting) TellEvent($"{(isVip ? "vip_" : "")}claim{step.Id + 1},1");
        return true;
    }
}
