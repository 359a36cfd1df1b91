namespace Nimbrook;

/// <summary>Decides when enemies come out of the caves of a level.</summary>
public sealed partial class EnemyDirector : Component
{
    /// <summary>Null at home, and in levels without enemies.</summary>
    public static EnemyDirector? Instance;

    /// <summary>One at once, for a last onslaught.</summary>
    public void ForceAnEnemy() => NotBuilt.Yet("enemies");

    public SaveData_EnemyDirector GetSaveDataObject() => NotBuilt.Yet("enemies", new SaveData_EnemyDirector());
    public void InitFromSaveData(SaveData_EnemyDirector data) => NotBuilt.Yet("enemies");
}
