namespace Nimbrook;

/// <summary>A small sign over a thing: how often it can still be harvested.</summary>
public sealed class FloatingTips : Component
{
    /// <summary>Charges below 0 mean without end.</summary>
    public static FloatingTips? CreateInfoTips(string prefab, Vector3 place, bool harvestEnable, int harvestLeft, bool fullHarvest) => NotBuilt.Yet<FloatingTips?>("signs over things", null);
}
