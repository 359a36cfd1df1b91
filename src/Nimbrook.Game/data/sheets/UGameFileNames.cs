namespace Nimbrook;

/// <summary>Levels and templates that got a new name keep the old one in saves.</summary>
public sealed partial class UGameFileNames : SingletonClass<UGameFileNames>
{
    public string GetOldName(string newName) => NotBuilt.Yet<string>("old names of files", newName);
    public string GetNewName(string oldName) => NotBuilt.Yet<string>("new names of files", oldName);
}
