namespace Nimbrook;

public sealed partial class LevelData
{
    public EnemyScenarioDefinition? EnemyScenario;      // none: no enemies come

    void ReadEnemies(ExcelRow row)
    {
        if (row.Cell("Enemy Scenario ID") is not { HasValue: true } id) return;
        if (!EnemyScenarioDefinition.Scenarios.TryGetValue(id.String, out EnemyScenario)) Log.Error($"level {LevelID}: there is no scenario {id.String}");
    }
}
