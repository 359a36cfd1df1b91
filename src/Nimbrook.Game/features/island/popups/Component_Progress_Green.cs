namespace Nimbrook;

/// <summary>A bar of equal parts, so many of them full. The last full one breathes: it is the next to go.</summary>
public sealed class Component_Progress_Green : Component
{
    const float Gap = 4;
    const float SecondsOfBreath = 0.6f, Faintest = 0.35f;

    public Image part = null!;                          // the first one, with its filling below it; the others are made like it

    readonly List<Image> parts = [];
    Tween? breath;

    /// <summary>As long as the widget on this node.</summary>
    public void Init(int allCount, int hasCount, bool needFade)
    {
        while (parts.Count < allCount) parts.Add(parts.Count == 0 ? part : part.Node.Copy(part.Node.Parent).Get<Image>()!);
        breath?.Stop();

        float length = Node.Get<Widget>()!.Size.X, width = (length + Gap) / allCount - Gap;
        for (int i = 0; i < parts.Count; i++)
        {
            var one = parts[i];
            one.Node.IsOn = i < allCount;
            one.Size = one.Size with { X = width };
            one.Node.Position = one.Node.Position with { X = (i + 0.5f) * (width + Gap) - (length + Gap) / 2 };
            var filling = one.Node.Children[0].Get<Image>()!;
            filling.Size = filling.Size with { X = width - 2 * Gap };
            filling.Node.IsOn = i < hasCount;
            filling.Alpha = 1;
            if (needFade && i == hasCount - 1) breath = Tween.Fade(filling, Faintest, SecondsOfBreath).With(Ease.InOutSine, Repeat.PingPong);
        }
    }
}
