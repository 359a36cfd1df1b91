namespace Nimbrook;

/// <summary>On a label: behind its words come three dots, one after the other.</summary>
public sealed class MovingDots : Component
{
    const int Dots = 3;
    const float SecondsPerDot = 1.4f;

    Label label = null!;
    string term = "", words = "";                       // the language may change

    protected override void OnStarted()
    {
        label = Node.Get<Label>()!;
        term = label.Term;
    }

    protected override void OnFrame()
    {
        if (words != LanguageManager.GetText(term)) label.Text = (words = LanguageManager.GetText(term)) + new string('.', Dots);
        int letters = label.Text.Length - Dots + (int)(Time.Now / SecondsPerDot) % (Dots + 1);
        if (label.Letters != letters) label.Letters = letters;
    }
}
