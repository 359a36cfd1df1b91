namespace Nimbrook;

/// <summary>A merge opens like a blossom in the colour of its result. Higher things add a ring, then stars.</summary>
public sealed class MergeBlossom : Component
{
    const float GrowthPerLevel = 0.08f, Largest = 1.7f;
    const float Behind = 0.01f;                         // the thing, but before all that lies farther back

    public Node FromMiddleTiers = null!, FromHighTiers = null!;
    public int MiddleTier = 4, HighTier = 7;

    public List<Particles> Colored = [];

    public static void Open(DrawnObject result)
    {
        if (PrefabDB.Find(PrefabDB.kPrefabName_Particles_MatchLow).Alive()?.Create() is not { } node) return;

        node.WorldPosition = result.DrawnCenter with { Z = result.Z + Behind };
        node.Get<MergeBlossom>().Alive()?.Show(ObjectColors.Of(result), result.Definition!.ItemLevel, MathF.Max(result.WidthCell, 1));
    }

    void Show(Color color, int level, float width)
    {
        FromMiddleTiers.IsOn = level >= MiddleTier;
        FromHighTiers.IsOn = level >= HighTier;
        float size = width * MathF.Min(Largest, 1 + GrowthPerLevel * (level - 1));
        Node.Scale = new(size, size, 1);
        foreach (var one in Colored) one.Color = color with { A = one.Color.A };
    }
}
