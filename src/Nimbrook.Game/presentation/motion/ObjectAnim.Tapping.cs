namespace Nimbrook;

// What is seen of a tap that takes the thing, and of one that it refuses.
public static partial class ObjectAnim
{
    const float PopGrowth = 1.22f, ShakeSeconds = 0.4f;
    const string Refusal = "ShakeHead";

    /// <summary>Like a bubble: it swells and is gone.</summary>
    public static void PlayPop(DrawnObject obj, float seconds)
    {
        HoldStill(obj);
        if (obj.m_root) Tween.ScaleBy(obj.m_root, new(PopGrowth, PopGrowth, 1), seconds).With(Ease.OutCubic).Named("Pop");
        Globals.CreateFromPrefabAt("ParticleRoot_Pop", obj.DrawnCenter with { Z = obj.Z - 0.5f }).Forget();
    }

    public static void PlayShakeHead(DrawnObject obj)
    {
        if (obj.m_localPositionAnimTarget is { } moved && Tween.Count(moved, Refusal) == 0) Tween.PunchMove(moved, new(0.12f, 0, 0), ShakeSeconds).Named(Refusal);
    }
}
