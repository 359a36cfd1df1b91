namespace Nimbrook;

public partial class SaveData_DrawnObject
{
    public MatchObjectDefinition? GetDefIfValid() => Definition;
}
