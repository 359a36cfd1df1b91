namespace Nimbrook;

// Who is aimed at trembles, who shoots recoils.
public static partial class ObjectAnim
{
    const string Targetted = "ObjectTargettedByEnemy", Recoil = "BeingFiredProjectile";
    const float TrembleSeconds = 0.3f, TrembleX = 0.3f, TrembleY = 0.2f;
    const float RecoilSeconds = 1.5f, WeakestRecoil = 0.2f, StrongestRecoil = 0.4f;

    /// <summary>Until Stop_ObjectTargettedByEnemy.</summary>
    public static void PlayObjectTargettedByEnemy(DrawnObject target) => Jitter(target, Targetted, TrembleSeconds, TrembleX, TrembleY, TweenLoop.Loop);

    public static void Stop_ObjectTargettedByEnemy(DrawnObject target)
    {
        if (target.m_localPositionAnimTarget is { } moved) Tween.Stop(moved, Targetted);
        BrevinTween.EaseBackToOriginalPosition(target);
    }

    /// <summary>Once. Who is aimed at trembles already.</summary>
    public static void PlayObjectHitByProjectile(DrawnObject target)
    {
        if (target.m_localPositionAnimTarget is { } moved && Tween.Count(moved, Targetted) == 0) Jitter(target, Targetted, TrembleSeconds, TrembleX, TrembleY);
    }

    public static void PlayBeingFiredProjectile(DrawnObject being, DrawnObject firedAt)
    {
        if (being.m_localPositionAnimTarget is not { } moved || Tween.Count(moved, Recoil) > 0) return;

        var back = Way(firedAt.DrawnObjectPosition2D, being.DrawnObjectPosition2D) * Globals.Random(WeakestRecoil, StrongestRecoil);
        BrevinTween.PunchPosition(moved, Recoil, RecoilSeconds, back.X, back.Y);
    }
}
