namespace Nimbrook;

public enum MonsterTypeID
{
    NONE, RANDOM, Normal, Harvester, Builder, Zoomer, Defender, Worker, Trophy, Miner, Attacker, Matcher, Bomber, Alchemist,
    Healer, TreasureHunter,
}

/// <summary>One kind of walking object.</summary>
public abstract class BeingDefinition : MatchObjectDefinition
{
    public float WalkSpeed, FastSpeed, CarrySpeed;
}

/// <summary>One kind of creature: a row of the creature sheets.</summary>
public sealed class MonsterDefinition : BeingDefinition
{
    const float FastSpeedMultiplier = 2;

    public MonsterTypeID MonsterType;
    public bool Harvests;
    public float HarvestSpeedMultiplier = 1, BuildSpeedMultiplier = 1;
    public int WorkCapacity;                            // how much a new one can do before it sleeps

    /// <summary>Of the time for which a burrow lets others sleep.</summary>
    public float SleepShare => FloatRegister2 > 0 ? FloatRegister2 : 1;

    /// <summary>Reads the creature sheets. The object sheets come before: eggs open the chains.</summary>
    public static void LoadMonsterDefs()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources("Monster_Definitions", "Monster_Definitions_Event", "Monster_Definitions_DemonIsland").Rows)
            AddDefinitionToDictionary(new MonsterDefinition(), row);
    }

    protected override void LoadRowBaseData(ExcelRow row)
    {
        base.LoadRowBaseData(row);
        RequiresCellPlacement = false;
        ImmuneToDeathComponent = true;
        Harvests = row.Cell("Harvests").Bool;
        HarvestSpeedMultiplier = row.Cell("Harvest Multiplier").Float;
        WalkSpeed = row.Cell("Walk Speed").Float;
        FastSpeed = WalkSpeed * FastSpeedMultiplier;
        CarrySpeed = row.Cell("Carry Speed").Float;
        MonsterType = row.Cell("Type").Enum<MonsterTypeID>();
        WorkCapacity = row.Cell("Work Capacity").Int32;
        if (row.Cell("Build Multiplier") is { HasValue: true } build) BuildSpeedMultiplier = build.Float;
    }
}
