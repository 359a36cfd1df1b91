namespace Nimbrook;

/// <summary>Levels and templates that got a new name keep the old one in saves. What the sheet does not mention has one name.</summary>
public sealed partial class UGameFileNames : SingletonClass<UGameFileNames>
{
    const string DataFileName = "FGameNameDict";

    readonly Dictionary<string, string> newNames = [], oldNames = [];
    bool isLoaded;

    /// <summary>Reads the sheet once, however often it is called.</summary>
    public void Init()
    {
        if (!isLoaded) LoadFileNames(new ExcelTextDatabase().InitByResources(DataFileName));
        isLoaded = true;
    }

    internal void LoadFileNames(ExcelTextDatabase names)
    {
        foreach (var row in names.Rows)
        {
            string oldName = row["OldName"].String, newName = row["NewName"].String;
            newNames[oldName] = newName;
            oldNames[newName] = oldName;
        }
    }

    public string GetOldName(string newName) => Other(oldNames, newName);
    public string GetNewName(string oldName) => Other(newNames, oldName);

    static string Other(Dictionary<string, string> names, string name) => names.TryGetValue(name, out string? other) && other != "" ? other : name;
}
