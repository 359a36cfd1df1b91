using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The season of the pass: a month. Its end goes through <see cref="PassEnd"/>, so that whatever was reached is delivered once.</summary>
public sealed class CompetitionSeason : IPassPeriod
{
    const int DaysOfMail = 30;
    static readonly TimeSpan longest = TimeSpan.FromDays(62);      // until the end of the next one: a clock that was set back a little begins none anew
    static readonly TimeSpan lastDays = TimeSpan.FromDays(3);

    public static readonly CompetitionSeason Instance = new();

    /// <summary>Null before the first season.</summary>
    public TimeStamp? SeasonStartTime { get; private set; }
    public TimeStamp? SeasonEndTime { get; private set; }
    public DateTime Ends => SeasonEndTime is { } end ? TimeC.Cn.Now.AddSeconds(end.SecondsLeft) : FirstOfMonth.AddMonths(1);      // the first one would begin now

    /// <summary>Nobody is invited any more to buy what ends with it.</summary>
    public bool IsEnding => Ends - TimeC.Cn.Now <= lastDays;

    public bool IsRunning => SeasonEndTime != null && !ReclaimReady;

    /// <summary>It is over, and not settled yet.</summary>
    public bool ReclaimReady => SeasonEndTime is { } end && TimeC.Helper.IsOver(end.ConvertUtcTime(), longest);

    bool IPassPeriod.IsOver => ReclaimReady;
    int[] IPassPeriod.BillingIds => BattlePassSystem.PassBillingIds;
    string[] IPassPeriod.Records => [QmSaveLoad.Activity_BattlePass, QmSaveLoad.CompetitionSeason];
    string IPassPeriod.MailTerm => CnConst.Mail.BpMailBody;
    int IPassPeriod.MailDays => DaysOfMail;
    List<RewardItemSystem.RewardID> IPassPeriod.Leftovers() => [.. BattlePassActivity.Instance.Waiting()
        .Where(static one => !one.Item.IsBuff)
        .Select(static one => new RewardItemSystem.RewardID(one.Item.PrefabName, one.Item.Num))];

    MissedStep? IPassPeriod.Missed => BattlePassActivity.Instance.Missed;

    /// <summary>In the step that settles the last one.</summary>
    public void StartNext()
    {
        SetSeasonTimeInMonthly();
        BattlePassActivity.Instance.Reset();
    }

    /// <summary>Begins the first season once the pass is open, and the next one when it is time.</summary>
    public void UpdateSeason()
    {
        if (SeasonEndTime == null)
        {
            if (BattlePassActivity.IsOpen || UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_BattlePass)) OfferClaim.Run(() => Endings.Run(StartNext, ((IPassPeriod)this).Records!));
        }
        else PassEnd.TrySettle(this);
        if (IsRunning) BattlePassActivity.Instance.KeepBuffs();
    }

    static DateTime FirstOfMonth => TimeC.Cn.Now.Date.AddDays(1 - TimeC.Cn.Now.Day);

    void SetSeasonTimeInMonthly() => (SeasonStartTime, SeasonEndTime) = (new(FirstOfMonth), new(FirstOfMonth.AddMonths(1)));

    public void ReLoadGameFromSave()
    {
        var record = QmSaveLoad.LoadCompetitionSeason();
        SeasonStartTime = record == null ? null : new(record.startTime);
        SeasonEndTime = record == null ? null : new(record.endTime);
    }

    public SaveData_CompetitionSeason? GetSaveDataObject() => SeasonEndTime == null ? null : new() { startTime = SeasonStartTime!.GetSaveDataObject(), endTime = SeasonEndTime.GetSaveDataObject() };
}
