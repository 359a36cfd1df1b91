namespace Nimbrook;

/// <summary>Reads what the cells of definition sheets hold: "Name,3" and "Name,3;Other,1".</summary>
public static partial class DefinitionUtils
{
    static bool TrySplit(string? text, out string name, out int number)
    {
        string[] parts = (text ?? "").Split(',');
        name = parts[0];
        number = parts.Length == 2 ? parts[1].Int32() : 0;
        return parts.Length == 2;
    }
}
