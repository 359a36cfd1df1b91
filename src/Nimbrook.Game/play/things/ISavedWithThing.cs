namespace Nimbrook;

/// <summary>A component with something of its own in the record of its thing. One for each thing.</summary>
public interface ISavedWithThing
{
    void SaveInto(SaveData_DrawnObject record);
    void ReadFrom(SaveData_DrawnObject record);         // before the thing becomes a member of the board
}
