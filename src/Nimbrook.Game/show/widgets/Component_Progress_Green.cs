namespace Nimbrook;

/// <summary>A row of beads, so many of them lit. The last lit one breathes: it is the next to go.</summary>
public sealed class Component_Progress_Green : Component
{
    const float Gap = 6;
    const float SecondsOfBreath = 0.6f, Faintest = 0.45f;

    public Image part = null!;                          // the first one, with its light below it; the others are made like it

    readonly List<Image> parts = [];
    Tween? breath;

    /// <summary>Within the widget on this node.</summary>
    public void Init(int allCount, int hasCount, bool needFade)
    {
        while (parts.Count < allCount) parts.Add(parts.Count == 0 ? part : part.Node.Copy(part.Node.Parent).Get<Image>()!);
        breath?.Stop();

        float step = MathF.Min(part.Size.X + Gap, Node.Get<Widget>()!.Size.X / Math.Max(1, allCount));
        for (int i = 0; i < parts.Count; i++)
        {
            var one = parts[i].Node;
            one.IsOn = i < allCount;
            one.Position = one.Position with { X = (i - (allCount - 1) / 2f) * step };
            var light = one.Children[0].Get<Widget>()!;
            light.Node.IsOn = i < hasCount;
            light.Alpha = 1;
            if (needFade && i == hasCount - 1) breath = Tween.Fade(light, Faintest, SecondsOfBreath).With(Ease.InOutSine, Repeat.PingPong);
        }
    }
}
