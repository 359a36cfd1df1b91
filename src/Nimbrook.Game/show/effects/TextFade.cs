namespace Nimbrook;

/// <summary>Writes the words of its label letter by letter. New words take the place of the old ones.</summary>
public sealed class TextFade : Component
{
    public float dt = 0.07f;                            // seconds for each letter

    Label? label;
    float written;

    public void Show(string text)
    {
        (label, written) = (Node.Get<Label>()!, 0);
        label.Text = text;
        label.Letters = 0;
        IsOn = true;
    }

    protected override void OnFrame()
    {
        if (!label) return;

        written += Time.Delta / dt;
        if (written < label.Text.Length) label.Letters = (int)written;
        else IsOn = false;
    }

    protected override void OnHidden() => label.Alive()?.Letters = int.MaxValue;
}
