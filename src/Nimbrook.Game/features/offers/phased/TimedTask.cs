namespace Nimbrook;

/// <summary>One of the steps of a timed task.</summary>
public abstract class TimedPhase
{
    public int phase, activeTime;               // counted from 1; in seconds
    public string rewards = "";

    internal abstract int From { get; }         // where the bar begins, and what a step that follows on a missed one waits for
    internal abstract int To { get; }
}

/// <summary>Sold beside a timed task, once.</summary>
public sealed class TimedTaskPack
{
    public string rewards = "";
    public int billingID;
}

/// <summary>
/// Something to reach at home within the hour, for a gift; then the next step begins at once. A gift that was reached in time and not taken comes
/// by post. A step that was missed is gone, and the next one waits until the camp has come so far. It only counts and marks: the HUD asks for its
/// icon, and its panel shows it.
/// </summary>
/// <param name="prefix">Of its keys in the store.</param>
public abstract class TimedTask(string prefix, string page, string title, string panel, RewardFromType from)
{
    protected const int NotBegun = 0, Skipped = -1;

    readonly string PhaseKey = prefix + "CPN", EndsKey = prefix + "CPETK", ReceivedKey = prefix + "HRPR", BoughtKey = prefix + "HBPT", ReachedKey = prefix + "RPN", SeenKey = prefix + "PIPS";

    protected abstract IReadOnlyList<TimedPhase> Phases { get; }
    public abstract TimedTaskPack? Pack { get; }

    /// <summary>What is counted, as it is now.</summary>
    public abstract int Have { get; }

    /// <summary>0 before the first; above the last one when all are done.</summary>
    public int GetCurrentPhaseNum => LocalSaveManager.GetInt(PhaseKey, NotBegun);
    public DateTime GetCurrentPhaseEndTime => LocalSaveManager.GetTime(EndsKey);
    public TimedPhase? Phase => GetConfigDataByPhaseNum(GetCurrentPhaseNum);
    public bool CheckAllPhaseFinished => Phases.Count > 0 && GetCurrentPhaseNum > Phases.Max(static phase => phase.phase);

    public virtual bool IsOpen => Phase != null && !IsTimeOver;
    bool IsTimeOver => TimeC.Helper.IsOver(GetCurrentPhaseEndTime, TimeSpan.FromSeconds(Phase?.activeTime ?? 0));
    public bool CanReceive => IsOpen && Have >= Phase!.To;

    /// <summary>There is a step that the player has not looked at.</summary>
    internal bool IsNew => !LocalSaveManager.GetBool(SeenKey, false);

    public bool GetPackBuyState => LocalSaveManager.GetInt(BoughtKey, 0) > 0 || Pack is { } pack && Billing.HasOpenOrder(pack.billingID);

    protected TimedPhase? GetConfigDataByPhaseNum(int number) => Phases.FirstOrDefault(phase => phase.phase == number);

    protected void SetPhaseActive(int number)
    {
        LocalSaveManager.SetInt(PhaseKey, number);
        LocalSaveManager.SetBool(SeenKey, false);
        if (GetConfigDataByPhaseNum(number) is { } phase) SetEnd(TimeC.Cn.Now.AddSeconds(phase.activeTime));
        NoteReached();
    }

    protected void SetEnd(DateTime end) => LocalSaveManager.SetTime(EndsKey, end);

    void NoteReached()
    {
        if (CanReceive) LocalSaveManager.SetInt(ReachedKey, GetCurrentPhaseNum);
    }

    /// <summary>After a step that was missed: the next one, when the camp has come so far.</summary>
    protected void GoOnAfterMissed()
    {
        NoteReached();
        if (!IsTimeOver) return;

        if (Phase is { } done && LocalSaveManager.GetInt(ReachedKey, NotBegun) == done.phase) Endings.Run(() =>
        {
            Letter.SendLeftovers(GoodsData.GetGoodsData(done.rewards), $"Board/Icon_{page}");
            Mark(done);
        });
        int next = GetCurrentPhaseNum + 1;
        if (IsTimeOver && GetConfigDataByPhaseNum(next) is { } phase && Have >= phase.From) Endings.Run(() => SetPhaseActive(next));
    }

    /// <summary>Gift, mark and the next step are one.</summary>
    public bool Receive()
    {
        if (!CanReceive) return false;

        var done = Phase!;
        if (!Trade.Claim(GoodsData.GetGoodsData(done.rewards), from, () =>
        {
            Mark(done);
            LocalSaveManager.SetBool(SeenKey, true);        // the panel shows it already
        })) return false;

        QmAnalyticsHelper.TrackLimitTimeActivity(page, done.phase);
        return true;
    }

    /// <summary>For somebody who takes everything and did not ask for a clock: the next step waits until the camp goes on towards it, or until he comes home again.</summary>
    internal void ReceiveAndRest()
    {
        bool isGiven = false;
        while (Receive()) isGiven = true;
        if (!isGiven || Phase is not { } next) return;

        LocalSaveManager.SetInt(PhaseKey, next.phase - 1);
        LocalSaveManager.SetInt(ReachedKey, NotBegun);          // it was given
        SetEnd(TimeC.Cn.DefaultStart);
    }

    void Mark(TimedPhase done)
    {
        LocalSaveManager.SetInt(ReceivedKey, done.phase);
        SetPhaseActive(done.phase + 1);
        Received();
    }

    /// <summary>In the same step as the gift.</summary>
    protected abstract void Received();

    public void OpenPanel()
    {
        LocalSaveManager.SetBool(SeenKey, true);
        QmAnalyticsHelper.TrackLimitTimeActivity(page, -1);
        UIManager.Instance.OpenUIPanel(panel);
    }

    /// <summary>Whoever has paid has it, also when its order comes late.</summary>
    public void OnBuyPackSuccess(int billingId)
    {
        if (Pack?.billingID == billingId) LocalSaveManager.SetInt(BoughtKey, LocalSaveManager.GetInt(BoughtKey, 0) + 1);
    }

    internal string? WhyClosed => IsOpen ? null : GetCurrentPhaseNum switch
    {
        NotBegun => "not begun",
        Skipped => "skipped: the camp was strong already",
        _ => CheckAllPhaseFinished ? "all done" : "missed; waits for the next step",
    };

    /// <summary>For developers: the step that fits the camp, whatever came before.</summary>
    internal void BeginNow()
    {
        if ((Phases.LastOrDefault(phase => phase.From <= Have) ?? Phases.FirstOrDefault()) is not { } phase) return;

        SetPhaseActive(phase.phase);
        OpenPanel();
    }

    internal HudButton Icon(string name, int order, string picture) =>
        Icon_BasePack.Of(name, order, picture, OpenPanel, () => IsOpen,
            ends: () => GetCurrentPhaseEndTime,
            canTake: () => CanReceive,
            seen: () => QmAnalyticsHelper.TrackBillStatistics(page, QmAnalyticsHelper.ActionType.ButtonShow, title),
            isNew: () => IsNew) with { Shelf = Shelf.Week, Take = () => { while (Receive()) { } }, TakeAll = ReceiveAndRest };
}
