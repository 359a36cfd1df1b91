/*
 * Registers the save record under the file name that SaveData_BringHome itself defines, and loads
 * it as that type.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string BRING_HOME = SaveData_BringHome.k_saveFileName;

    static readonly SavedRecord bringHome = Add(new(BRING_HOME) { OlderForm = typeof(SaveData_BringHome) });

    public static SaveData_BringHome? LoadBringHomeData() => Load<SaveData_BringHome>(BRING_HOME);
}
