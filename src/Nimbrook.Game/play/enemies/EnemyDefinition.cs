namespace Nimbrook;

/// <summary>One kind of hushling: a row of the sheet "Enemy_Definitions".</summary>
public sealed class EnemyDefinition : BeingDefinition
{
    public RangeF IdleTimeRange = new(4, 8);            // seconds before it chooses what to do
    public float Chance_EvilAction;
    public float AttackObjectRange;                     // from the middle of a cell that it hushes
    public string ChannelSpellPrefabEffectName = "";

    public float Weight_Break, Weight_KillTile, Weight_Steal;   // how it chooses among them
    public bool Breaks, KillsTiles, Steals;
    public int Break_UpToLevel, KillTile_UpToLevel, Steal_UpToLevel;
    public RangeF SecondsToAttackForRange = new(5, 5);
    public float KillTile_Seconds, Steal_SecondsPerLevel;

    public static void LoadEnemyDefs()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources("Enemy_Definitions").Rows) AddDefinitionToDictionary(new EnemyDefinition(), row);
    }

    protected override void LoadRowBaseData(ExcelRow row)
    {
        base.LoadRowBaseData(row);
        RequiresCellPlacement = false;
        ImmuneToDeathComponent = true;
        LoadRowEnemyData(row);
    }

    void LoadRowEnemyData(ExcelRow row)
    {
        WalkSpeed = row.Cell("Move Speed (Normal)").Float;
        FastSpeed = row.Cell("Move Speed (Fast)").Float;
        IdleTimeRange = row.Cell("Idle Time Range Seconds").RangeF ?? IdleTimeRange;
        Chance_EvilAction = row.Cell("Evil Action Chance").Float;
        AttackObjectRange = row.Cell("Attack Object Range").Float;
        ChannelSpellPrefabEffectName = row.Cell("Channel Spell Particle Prefab").String;
        if (row.Cell("Break Obj: Weight") is { HasValue: true } breaks)
        {
            (Breaks, Weight_Break, Break_UpToLevel) = (true, breaks.Float, row.Cell("Break Obj: Up to Level").Int32);
            SecondsToAttackForRange = row.Cell("Break Obj: Seconds to Attack For").RangeF ?? SecondsToAttackForRange;
        }
        if (row.Cell("Kill Tile: Weight") is { HasValue: true } kills)
            (KillsTiles, Weight_KillTile, KillTile_UpToLevel, KillTile_Seconds) = (true, kills.Float, row.Cell("Kill Tile: Death Level").Int32, row.Cell("Kill Tile: Seconds").Float);
        if (row.Cell("Steal: Weight") is { HasValue: true } steals)
            (Steals, Weight_Steal, Steal_UpToLevel, Steal_SecondsPerLevel) = (true, steals.Float, row.Cell("Steal: Up To Level").Int32, row.Cell("Steal: Secs per Item Level").Float);
    }
}
