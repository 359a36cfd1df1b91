namespace Nimbrook;

/// <summary>The number of things that a drop would merge. Golden when a five among them gives one more.</summary>
public sealed class WorldUI_MergeTipNum : Component
{
    const float PopSeconds = 0.35f, PopGrowth = 0.35f;
    static readonly Color golden = new(1, 0.82f, 0.27f);

    public Label label = null!;                         // from the template

    public void SetInfo(int count)
    {
        label.Text = count.ToString();
        label.Color = count % 5 < 3 ? golden : Color.White;
        Tween.PunchScale(label.Node, new(PopGrowth, PopGrowth, 0), PopSeconds);
    }
}
