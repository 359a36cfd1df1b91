namespace Nimbrook;

/// <summary>Becomes another thing when it has been worked on long enough.</summary>
public sealed partial class Component_Constructible : Component, ISavedWithThing
{
    public bool Done => NotBuilt.Yet("building", false);

    /// <summary>Work of one frame.</summary>
    public void AddProgress(float secondsOfProgress) => NotBuilt.Yet("building");

    public void SaveInto(SaveData_DrawnObject record) => NotBuilt.Yet("building");
    public void ReadFrom(SaveData_DrawnObject record) => NotBuilt.Yet("building");
}
