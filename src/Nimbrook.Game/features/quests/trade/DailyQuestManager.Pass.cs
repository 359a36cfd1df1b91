namespace Nimbrook;

// The trader's pass: each finished trade reaches a row, with a reward for everybody and one for whoever has paid.
public sealed partial class DailyQuestManager : IPassPeriod
{
    public const int BillingID = Billing.DailyQuestBillingID;
    public const int BP_TimeKeeping_Days = 20, BP_RewardItem_Count = 14;

    const int DaysUntilForgotten = 40, DaysOfMail = 30, GroupsOfOldSaves = 4;
    const float SecondsUntilTold = 10;

    /// <summary>A reward that can be taken.</summary>
    public readonly record struct WaitingReward(int Row, bool IsVip, DailyQuestRewardDataItem Item);

    bool[] takenFree = [], takenVip = [];

    public bool IsBuyVip { get; private set; }

    /// <summary>Trades of this period; more than there are rows when it goes on.</summary>
    public int FinishedRewardCount { get; private set; }

    public DateTime LastBPRefreshTime { get; private set; } = DateTime.UnixEpoch;

    /// <summary>The number of the period. The groups of rewards take turns.</summary>
    public int VipRewardGroupIndex { get; private set; } = -1;

    public IReadOnlyList<DailyQuestRewardDataItem> RewardDataItems => RowsOf(DailyQuestRewardData.DataGroups, VipRewardGroupIndex);
    public IReadOnlyList<DailyQuestRewardDataItem> VipRewardDataItems => RowsOf(DailyQuestRewardData.VipDataGroups, VipRewardGroupIndex);

    /// <param name="period">Its number; the groups take turns.</param>
    internal static IReadOnlyList<DailyQuestRewardDataItem> RowsOf(List<DailyQuestRewardDataGroup> groups, int period) => groups.Count == 0 ? [] : groups[Math.Max(0, period) % groups.Count].DailyQuestRewardDataItems;

    public DateTime End => LastBPRefreshTime.Date.AddDays(BP_TimeKeeping_Days);
    public long GetBPTimeRemaining => (long)(End - TimeC.Cn.Now).TotalSeconds;

    /// <summary>It is over, and not settled yet: its time is up, or the next trade would lead beyond the last row.</summary>
    public bool ReclaimReady => IsEnabled && (Endings.WasSeen(End) || Endings.BeganAhead(LastBPRefreshTime) || FinishedRewardCount >= BP_RewardItem_Count && HasQuest);

    bool IPassPeriod.IsOver => ReclaimReady;
    int[] IPassPeriod.BillingIds => [BillingID];
    string[]? IPassPeriod.Records => null;
    string IPassPeriod.MailTerm => CnConst.Mail.DailyQuestMailBody;
    int IPassPeriod.MailDays => DaysOfMail;

    /// <summary>What was missed so long ago is not offered any more. What was reached still comes.</summary>
    bool IsForgotten => TimeC.Cn.Now > LastBPRefreshTime.Date.AddDays(DaysUntilForgotten);

    public MissedStep? Missed => IsForgotten || RewardDataItems.ElementAtOrDefault(FinishedRewardCount) is not { } next ? null
        : new(Consts.UIPanel_ReclaimPanel_DailyQuestBP, FinishedRewardCount, (float)FinishedRewardCount / RewardDataItems.Count, next.First,
            IsBuyVip ? VipRewardDataItems.ElementAtOrDefault(FinishedRewardCount)?.First : null, GemSpendTo.DailyQuestReclaimGem, () => FinishedRewardCount++);

    public List<RewardItemSystem.RewardID> Leftovers() => [.. Waiting().SelectMany(static one => one.Item.rewardList.groupData)];

    /// <summary>In the step that settles the last period.</summary>
    public void StartNext()
    {
        KeepLastPass();
        BeginPeriod();
        LocalSaveManager.SetInt(Consts.DailyQuest_OpenThisTime, 0);
        DelayInvoke.DelayDo(static () => Tell(), SecondsUntilTold, ignoreTimeScale: true);
        Changed();
    }

    void BeginPeriod()
    {
        (IsBuyVip, FinishedRewardCount, LastBPRefreshTime) = (false, 0, TimeC.Cn.Now);
        VipRewardGroupIndex++;
        (takenFree, takenVip) = (new bool[RewardDataItems.Count], new bool[RewardDataItems.Count]);
    }

    public void CheckReclaim() => PassEnd.TrySettle(this);

    public bool IsTaken(int row, bool isVip) => (isVip ? takenVip : takenFree)[row];
    public bool CanTake(int row, bool isVip) => row < FinishedRewardCount && (IsBuyVip || !isVip) && !IsTaken(row, isVip);

    /// <summary>All that was reached and not taken, row by row.</summary>
    public IEnumerable<WaitingReward> Waiting()
    {
        for (int row = 0; row < takenFree.Length; row++)
        {
            if (CanTake(row, isVip: false)) yield return new(row, false, RewardDataItems[row]);
            if (CanTake(row, isVip: true) && row < VipRewardDataItems.Count) yield return new(row, true, VipRewardDataItems[row]);
        }
    }

    /// <summary>Takes everything that waits. False when there is nothing, or while the game may not save.</summary>
    public bool ReceiveAll()
    {
        List<WaitingReward> waiting = [.. Waiting()];
        if (waiting.Count == 0 || !Trade.Claim([.. waiting.SelectMany(static one => one.Item.rewardList.groupData).Select(static reward => reward.ToGoods())], RewardFromType.DailyQuest, () =>
        {
            foreach (var one in waiting) (one.IsVip ? takenVip : takenFree)[one.Row] = true;
            Changed();
        })) return false;

        foreach (var one in waiting) Tell((one.IsVip ? "claim_vip" : "claim_free", one.Row + 1));
        return true;
    }

    /// <summary>The paid side, for this period.</summary>
    public void OwnVip()
    {
        IsBuyVip = true;
        Changed();
    }

    internal static void Tell(params (string Key, object Value)[] what) => QmAnalyticsHelper.SendPlain("dailytrade", [("period", Instance.VipRewardGroupIndex), .. what]);

    // In saves: "1,0;0,0" for a first row of which only the free reward was taken.

    public string RewardStatus => string.Join(';', takenFree.Zip(takenVip, static (free, vip) => $"{(free ? 1 : 0)},{(vip ? 1 : 0)}"));

    void LoadPass(SaveData_DailyQuest record)
    {
        (IsBuyVip, FinishedRewardCount, LastBPRefreshTime, VipRewardGroupIndex) = (record.IsBuyVip, record.FinishedRewardCount, record.LastBPRefreshTime, record.VipRewardGroupIndex);
        (takenFree, takenVip) = ([], []);
        if (VipRewardGroupIndex < 0) return;            // it begins with the first trade

        // There are more or fewer groups than before: it keeps its own.
        int groups = DailyQuestRewardData.VipDataGroups.Count, before = record.LastRewardGroupCount > 0 ? record.LastRewardGroupCount : GroupsOfOldSaves;
        if (groups > 0 && groups != record.LastRewardGroupCount) VipRewardGroupIndex = VipRewardGroupIndex % before + groups * (VipRewardGroupIndex / before);
        ReadStatus(record.RewardStatus ?? "");
        FindLastPass();
    }

    /// <summary>A row that is missing was not taken; one that cannot be read was.</summary>
    void ReadStatus(string status)
    {
        string[] rows = status.Split(';');
        (takenFree, takenVip) = (new bool[RewardDataItems.Count], new bool[RewardDataItems.Count]);
        for (int row = 0; row < Math.Min(rows.Length, takenFree.Length); row++)
            (takenFree[row], takenVip[row]) = rows[row].Split(',') is [var free, var vip] ? (free != "0", vip != "0") : (true, true);
    }
}
