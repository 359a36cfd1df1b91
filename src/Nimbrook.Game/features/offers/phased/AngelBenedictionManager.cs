namespace Nimbrook;

public sealed class AngelBenedictionConfig
{
    public List<AngelBenedictionConfigData> configData = [];
    public TimedTaskPack? packData;
}

public sealed class AngelBenedictionConfigData : TimedPhase
{
    public int startDragonPower, endDragonPower;

    internal override int From => startDragonPower;
    internal override int To => endDragonPower;
}

/// <summary>The blessing: let the camp glow brighter within the hour. It is for young camps alone.</summary>
public sealed class AngelBenedictionManager() : TimedTask("AB_", "AngelBenediction", "天使祝福", Consts.UIPanel_AngelBenediction, RewardFromType.AngelBenedictionRewards)
{
    const int NeverReached = 99999999;
    const string AllPhaseFinished = "AB_APF", WaitsForDay = "AB_WFD";

    static readonly PackConfig<AngelBenedictionConfig> config = new("AngelBenedictionConfig");

    public static AngelBenedictionManager Instance { get; } = new();

    protected override IReadOnlyList<TimedPhase> Phases => config.Value?.configData ?? [];
    public override TimedTaskPack? Pack => config.Value?.packData;
    public override int Have => GameUtil.GetCampDragonPower();
    public override bool IsOpen => base.IsOpen && !GlobalPackManager.IsNewcomer && Have >= Phase!.From;

    /// <summary>All its gifts were taken.</summary>
    public bool GetAllFinishState => LocalSaveManager.GetBool(AllPhaseFinished, false);
    public int GetFinalPhaseElfPower => Phases.MaxBy(static phase => phase.phase)?.To ?? NeverReached;

    /// <summary>At home, when the camp glows brighter, and each time the player comes there.</summary>
    /// <param name="checkOver">He has just come: a camp that glows already and never had the blessing does not need it any more.</param>
    public void TryCheckIntoNextPhase(bool checkOver)
    {
        if (!Game.InAHomeArea || GetCurrentPhaseNum == Skipped || GetAllFinishState || GetConfigDataByPhaseNum(1) is not { } first) return;

        if (GetCurrentPhaseNum != NotBegun) GoOnAfterMissed();
        else if (Have < first.From) return;
        else if (checkOver && !LocalSaveManager.GetBool(WaitsForDay, false)) Skip();
        else if (NewContests.TryBegin("blessing")) SetPhaseActive(1);
        else LocalSaveManager.SetBool(WaitsForDay, true);
    }

    void Skip()
    {
        SetPhaseActive(Skipped);
        SetEnd(TimeC.Cn.DefaultStart);
        LandBaronManager.Instance.ForgoFirstStart();
    }

    protected override void Received()
    {
        if (CheckAllPhaseFinished) LocalSaveManager.SetBool(AllPhaseFinished, true);
        LandBaronManager.Instance.TryFirstStart();
    }
}
