namespace Nimbrook;

/// <summary>Paper behind what somebody says, as wide as the words. It points to the lower left.</summary>
public sealed class SpeechBubble : Component
{
    const float Margin = 40, Narrowest = 150;           // on both sides together; in units of the paper

    // From the template.
    public Image Paper = null!;
    public Label Text = null!;

    protected override void OnStarted() => Paper.Size = Paper.Size with { X = MathF.Max(Narrowest, Text.Measure(Text.Text).X + Margin) };
}
