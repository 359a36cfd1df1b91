namespace Nimbrook;

/// <summary>A gap in the air that lets out one enemy.</summary>
public sealed class EnemySpawnNexus : Component, ISavedWithThing
{
    public void InitSkorvinType_NoPositionChange(string enemyPrefabName) => NotBuilt.Yet("enemies");
    public void SaveInto(SaveData_DrawnObject record) => NotBuilt.Yet("enemies");
    public void ReadFrom(SaveData_DrawnObject record) => NotBuilt.Yet("enemies");
}
