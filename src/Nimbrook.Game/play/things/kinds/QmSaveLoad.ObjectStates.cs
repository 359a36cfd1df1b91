namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string OBJECT_STATES = "_ObjectDefState";

    static readonly SavedRecord objectStates = Add(new(OBJECT_STATES, SaveData_ObjectDefState.GetSaveDataObject));

    public static void SaveObjectStates(SaveData_ObjectDefState data) => Save(OBJECT_STATES, data);

    /// <summary>After the kinds of things were read.</summary>
    public static void LoadObjectStates() => (Load<SaveData_ObjectDefState>(OBJECT_STATES) ?? new()).InitObjectDefStateFromSaveData();
}
