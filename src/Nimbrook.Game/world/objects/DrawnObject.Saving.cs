namespace Nimbrook;

public partial class DrawnObject
{
    public virtual bool ShouldSave() => NotBuilt.Yet("saving an object", false);
    public SaveData_DrawnObject GetSaveDataObject() => NotBuilt.Yet("saving an object", new SaveData_DrawnObject());
    public static List<SaveData_DrawnObject> GetSaveDataForAllDrawnObjects() => NotBuilt.Yet("saving an object", new List<SaveData_DrawnObject>());

    /// <summary>The object of a record; a loot orb with the record when there is no place for it.</summary>
    public static Task<DrawnObject?> LoadFromSave_Entity(SaveData_DrawnObject loadData, bool droppedFromInstanceLoot = false, Vector3 startPos = default) => NotBuilt.Yet("objects", Task.FromResult<DrawnObject?>(null));
}
