namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string TUTORIAL = "Tutorial";

    static readonly SavedRecord tutorial = Add(new(TUTORIAL, TomeTip.GetSaveDataObject));

    public static void SaveTutorial(SaveData_Tutorial data) => Save(TUTORIAL, data);

    /// <summary>After the tips were read.</summary>
    public static void LoadTutorial() => TomeTip.InitFromSaveData(Load<SaveData_Tutorial>(TUTORIAL));
}
