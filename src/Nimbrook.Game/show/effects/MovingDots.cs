namespace Nimbrook;

/// <summary>On a label: behind its words come three dots, one after the other.</summary>
public sealed class MovingDots : Component
{
    const int Dots = 3;
    const float SecondsPerDot = 1.4f;

    Label label = null!;
    string term = "", language = "";                    // in which the words are written

    protected override void OnStarted()
    {
        label = Node.Get<Label>()!;
        term = label.Term;
    }

    protected override void OnFrame()
    {
        if (language != LanguageManager.CurrentLangaugeCode)
        {
            language = LanguageManager.CurrentLangaugeCode;
            label.Text = LanguageManager.GetText(term) + new string('.', Dots);
        }
        int letters = label.Text.Length - Dots + (int)(Time.Now / SecondsPerDot) % (Dots + 1);
        if (label.Letters != letters) label.Letters = letters;
    }
}
