namespace Nimbrook;

// Pictures of objects that are no objects of the board.
public partial class DrawnObject
{
    /// <summary>A still picture in the world, for the caller to place.</summary>
    public static Task<DrawnObject?> CreateIcon_ForInWorld(string prefabName) => NotBuilt.Yet("icons of objects", Task.FromResult<DrawnObject?>(null));
}
