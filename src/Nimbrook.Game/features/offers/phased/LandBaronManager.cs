namespace Nimbrook;

public sealed class LandBaronConfig
{
    public List<LandBaronConfigData> configData = [];
    public TimedTaskPack? packData;
}

public sealed class LandBaronConfigData : TimedPhase
{
    public int startLandNum, endLandNum;        // living cells

    internal override int From => startLandNum;
    internal override int To => endLandNum;
}

/// <summary>After the blessing: bring hushed land back to life within the hour.</summary>
public sealed class LandBaronManager() : TimedTask("LB_", "LandBaron", "土地大亨", Consts.UIPanel_LandBaron, RewardFromType.LandBaronRewards)
{
    const int DeadLandThatIsWorthIt = 20;
    const string FirstStartIsOver = "LB_IHSLB", Name = "land";

    static readonly PackConfig<LandBaronConfig> config = new("LandBaronConfig");

    public static LandBaronManager Instance { get; } = new();

    protected override IReadOnlyList<TimedPhase> Phases => config.Value?.configData ?? [];
    public override TimedTaskPack? Pack => config.Value?.packData;
    public override int Have => Level.TryGetCampHealLand();

    /// <summary>Once the blessing has given all its gifts; or the camp has outgrown it and much land is hushed. The second is looked at once.</summary>
    public void TryFirstStart()
    {
        var blessing = AngelBenedictionManager.Instance;
        if (GetCurrentPhaseNum != NotBegun) return;
        if (blessing.GetAllFinishState)
        {
            if (NewContests.TryBegin(Name)) SetPhaseActive(1);
            return;
        }
        if (blessing.IsOpen || blessing.Have < blessing.GetFinalPhaseElfPower || LocalSaveManager.GetBool(FirstStartIsOver, false)) return;

        if (GameUtil.GetDeadLandNum() >= DeadLandThatIsWorthIt)
        {
            if (!NewContests.TryBegin(Name)) return;

            SetPhaseActive(1);
        }
        ForgoFirstStart();
    }

    internal void ForgoFirstStart() => LocalSaveManager.SetBool(FirstStartIsOver, true);

    /// <summary>At home, when land comes back to life or the camp glows brighter, and each time the player comes there.</summary>
    /// <param name="onlyTrigger">It only glows brighter: that may begin the task, but does not bring it forward.</param>
    public void TryCheckIntoNextPhase(bool onlyTrigger)
    {
        if (!Game.InAHomeArea || Phases.Count == 0) return;

        if (GetCurrentPhaseNum == NotBegun) TryFirstStart();
        else if (!onlyTrigger) GoOnAfterMissed();
    }

    protected override void Received() { }
}
