namespace Nimbrook;

/// <summary>How brightly the camp glows. The icon jumps when somebody new lights it up.</summary>
public sealed class Component_GlowTally : Component
{
    const float PunchGrowth = 0.3f, PunchSeconds = 0.5f;

    public Node icon = null!;
    public Label ElfTally_Label = null!;

    int shown = -1;

    protected override void OnFrame()
    {
        int glow = DrawnObject.TotalDragonPower;
        if (glow == shown) return;

        if (shown >= 0 && glow > shown && Tween.Count(icon) == 0) Tween.PunchScale(icon, new(PunchGrowth, PunchGrowth, 0), PunchSeconds);
        ElfTally_Label.Text = (shown = glow).ToString();
    }
}
