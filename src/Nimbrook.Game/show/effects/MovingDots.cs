namespace Nimbrook;

/// <summary>On a label: behind its words come three dots, one after the other.</summary>
public sealed class MovingDots : Component
{
    const int Dots = 3;
    const float SecondsPerDot = 1.4f;

    Label label = null!;

    protected override void OnStarted()
    {
        label = Node.Get<Label>()!;
        label.Text += new string('.', Dots);
    }

    protected override void OnFrame()
    {
        int letters = label.Text.Length - Dots + (int)(Time.Now / SecondsPerDot) % (Dots + 1);
        if (label.Letters != letters) label.Letters = letters;
    }
}
