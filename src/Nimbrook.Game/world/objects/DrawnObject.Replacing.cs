namespace Nimbrook;

public partial class DrawnObject
{
    public bool IsCanReplaceWith(string prefabName) => NotBuilt.Yet("replacing objects", false);

    /// <summary>The new object, or null, and then the old one stays.</summary>
    public Task<DrawnObject?> DestroyAndReplaceWith(MatchObjectDefinition definitionOfObjectToCreate, bool wasConstructed, bool forceReplace = false) => NotBuilt.Yet("replacing objects", Task.FromResult<DrawnObject?>(null));
    public Task<DrawnObject?> DestroyAndReplaceWith(string prefabName) => NotBuilt.Yet("replacing objects", Task.FromResult<DrawnObject?>(null));
}
