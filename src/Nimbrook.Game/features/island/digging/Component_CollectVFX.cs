namespace Nimbrook;

/// <summary>Lets what is to be tapped on the Far Shore swell and gleam; the column "Collect VFX" says what that is. While it lies on no land, it is small.</summary>
public sealed class Component_CollectVFX : Component
{
    const float HalfCycle = 0.75f;                      // seconds
    const float Smallest = 0.8f, Growth = 0.3f, SmallestBuilding = 0.75f, GrowthOfBuilding = 0.25f;
    const float LeastBlue = 0.8f, MoreBlue = 0.5f;      // its light grows warmer as it shrinks

    DrawnObject thing = null!;
    Sprite? look;
    float smallest, growth;

    internal static void AddTo(DrawnObject thing)
    {
        if (thing.Definition is { CollectVFX: true }) thing.Node.GetOrAdd<Component_CollectVFX>();
    }

    protected override void OnCreated()
    {
        (thing, look) = (Node.Get<DrawnObject>()!, Node.Get<Sprite>());
        (smallest, growth) = thing.HasCategory(CategoryID.building) ? (SmallestBuilding, GrowthOfBuilding) : (Smallest, Growth);
    }

    protected override void OnFrame()
    {
        float progress = thing.OnAnyCell ? (1 - MathF.Cos((float)Time.Now / HalfCycle * MathF.PI)) / 2 : 0;
        float size = smallest + growth * progress;
        Node.Scale = new(size, size, 1);
        if (look) look!.Color = look.Color with { B = MathF.Min(1, LeastBlue + MoreBlue * progress) };
    }
}
