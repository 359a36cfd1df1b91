namespace Nimbrook;

/// <summary>How brightly the camp glows, and how much brings the next thing: a mist lifts, whose sign may stand far away, an islet wakes, or whatever comes after them. The icon jumps when somebody new lights it up.</summary>
public sealed class Component_GlowTally : Component
{
    const float PunchGrowth = 0.3f, PunchSeconds = 0.5f, SecondsBetweenLooks = 1;

    public Node icon = null!;
    public Label ElfTally_Label = null!;

    int shown = -1, shownNext = -1;
    double looked;

    protected override void OnFrame()
    {
        int glow = DrawnObject.TotalDragonPower;
        if (glow == shown && Time.Now - looked < SecondsBetweenLooks) return;

        looked = Time.Now;
        int next = NextMist.Alive()?.Need ?? (LevelManager.GlowOfNextIslet is > 0 and var islet ? islet : GlowAim.Next?.At ?? 0);
        if ((glow, next) == (shown, shownNext)) return;

        if (shown >= 0 && glow > shown && Tween.Count(icon) == 0) Tween.PunchScale(icon, new(PunchGrowth, PunchGrowth, 0), PunchSeconds);
        (shown, shownNext) = (glow, next);
        ElfTally_Label.Text = next > glow ? $"{glow}/{next}" : glow.ToString();
    }

    /// <summary>Null where no mist asks for Glow, or none is left.</summary>
    public static Component_FogArea? NextMist => Board.Exists && Board.Instance.FindMinFirstFogAreaInAHomeArea() is { Key.ShowsGlow: true } next ? next : null;
}
