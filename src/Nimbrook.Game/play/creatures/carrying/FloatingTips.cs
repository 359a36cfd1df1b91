namespace Nimbrook;

/// <summary>A small sign over a thing: how often it can still be harvested.</summary>
public sealed class FloatingTips : Component
{
    const float SecondsOfRefusal = 3;

    static readonly Vector3 k_VexatoWorldTipScaleSmall = new(0.005f, 0.005f, 1);

    public Node? harvestable, harvestable_Times, harvestable_limitless, nonHarvest, harvestable_ElfFull;
    public Label? UiLabel;

    /// <summary>Charges below 0 are not told, 0 means without end. Full: all its places are taken.</summary>
    public static FloatingTips? CreateInfoTips(string prefab, Vector3 place, bool harvestEnable, int harvestLeft, bool fullHarvest)
    {
        if (PrefabDB.Find(prefab).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        made.Scale = k_VexatoWorldTipScaleSmall;
        made.WorldPosition = place with { Z = place.Z - 1 };
        var tips = made.GetOrAdd<FloatingTips>();
        tips.harvestable.Alive()?.IsOn = harvestEnable;
        tips.harvestable_ElfFull.Alive()?.IsOn = !harvestEnable && fullHarvest;
        tips.nonHarvest.Alive()?.IsOn = !harvestEnable && !fullHarvest;
        tips.harvestable_Times.Alive()?.IsOn = harvestLeft > 0;
        tips.harvestable_limitless.Alive()?.IsOn = harvestLeft == 0;
        tips.UiLabel.Alive()?.Text = harvestLeft.ToString();
        if (!harvestEnable && !fullHarvest) made.Destroy(afterSeconds: SecondsOfRefusal);
        return tips;
    }

    public void Hide() => Node.Destroy();
}
