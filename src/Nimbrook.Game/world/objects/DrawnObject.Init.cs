namespace Nimbrook;

public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnObjectSpawn;

    public bool LoadedFromSave, WasDeadWhenSaved, MakeImmuneToDeathOnCreation;
    public bool isOriginalObjectInitialized;            // it was whole on the board once; saved

    public virtual Task MainInitialization() => NotBuilt.Yet("objects", Task.CompletedTask);
}
