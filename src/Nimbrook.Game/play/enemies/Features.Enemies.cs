namespace Nimbrook;

public static partial class Features
{
    static Feature Enemies() => new()
    {
        Tables =
        [
            new("projectiles", ProjectileDefinition.LoadProjectileDefinitions, Reports: LoadScriptID.ProjectileDefinitions),
            new("enemies", EnemyDefinition.LoadEnemyDefs, Reports: LoadScriptID.EnemyDefinitions),
            new("enemy scenarios", EnemyScenarioDefinition.LoadEnemyScenarioDefs, Reports: LoadScriptID.EnemyScenarioDefinitions),
        ],
        LeavePlace = Enemy.Enemy_SceneChangeCleanup,
    };
}
