namespace Nimbrook;

public static partial class CustomCalls
{
    public static void Created_EnemyNexus_Skorvin1(DrawnObject nexus) => InitEnemyNexus(nexus, PrefabDB.kPrefabName_Enemy_Skorvin_1_Root);
    public static void Created_EnemyNexus_Skorvin2(DrawnObject nexus) => InitEnemyNexus(nexus, PrefabDB.kPrefabName_Enemy_Skorvin_2_Root);
    public static void Created_EnemyNexus_Skorvin3(DrawnObject nexus) => InitEnemyNexus(nexus, PrefabDB.kPrefabName_Enemy_Skorvin_3_Root);
    public static void Created_EnemyNexus_Skorvin4(DrawnObject nexus) => InitEnemyNexus(nexus, PrefabDB.kPrefabName_Enemy_Skorvin_4_Root);

    static void InitEnemyNexus(DrawnObject nexus, string enemyPrefabName)
    {
        if (nexus.Node.Get<EnemySpawnNexus>() is { } component) component.InitSkorvinType_NoPositionChange(enemyPrefabName);
        else Log.Error($"{nexus} lets nobody out");
    }
}
