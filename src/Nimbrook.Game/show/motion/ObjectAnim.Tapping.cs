namespace Nimbrook;

// What is seen of a tap that takes the thing, and of one that it refuses.
public static partial class ObjectAnim
{
    const float PopGrowth = 1.22f, HeadSeconds = 0.4f, HeadWidth = 0.12f;
    const float JitterSeconds = 0.3f, JitterX = 0.6f, JitterY = 0.2f;

    public static void PlayTapBehaviorJitter(DrawnObject target)
    {
        Flasher.FlashWhite(target);
        Jitter(target, "ObjectOnTapBehaviorSuccess", JitterSeconds, JitterX, JitterY);
    }

    /// <summary>Like a bubble: it swells and is gone.</summary>
    public static void PlayPop(DrawnObject obj, float seconds)
    {
        BrevinTween.StopBaseAnims(obj);
        if (obj.m_root) BrevinTween.ScaleBy(obj.m_root, "Pop", seconds, PopGrowth, TweenLoop.Once, TweenEase.OutCubic);
        Globals.CreateFromPrefabAt("ParticleRoot_Pop", obj.DrawnCenter with { Z = obj.Z - 0.5f }).Forget();
    }

    public static void PlayShakeHead(DrawnObject obj)
    {
        const string name = "ShakeHead";
        if (obj.m_localPositionAnimTarget is { } moved && Tween.Count(moved, name) == 0) BrevinTween.PunchPosition(moved, name, HeadSeconds, HeadWidth, 0);
    }

    /// <summary>By chance to the right and upwards.</summary>
    static void Jitter(DrawnObject target, string name, float seconds, float x, float y, TweenLoop loop = TweenLoop.Once)
    {
        if (target.m_localPositionAnimTarget is { } moved) BrevinTween.PunchPosition(moved, name, seconds, Globals.Random(x), Globals.Random(y), loop);
    }
}
