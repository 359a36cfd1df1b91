namespace Nimbrook;

/// <summary>Paper behind what somebody says, as large as the words. It points to the lower left.</summary>
public sealed class SpeechBubble : Component
{
    static readonly Vector2 margins = new(40, 64), smallest = new(150, 110);    // on both sides together; in units of the paper

    // From the template.
    public Image Paper = null!;
    public Label Text = null!;

    string? shown;

    protected override void OnStarted() => Fit();
    protected override void OnFrame() => Fit();

    void Fit()
    {
        if (shown == Text.Text) return;

        shown = Text.Text;
        Paper.Size = Vector2.Max(smallest, Text.Measure(shown) + margins);
    }
}
