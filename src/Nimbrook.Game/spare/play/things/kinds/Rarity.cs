/*
 * Puts a text on a label, then leaves its look to the overload that takes only the label.
 */
namespace Nimbrook;

public partial class Rarity
{
    public void FormatRarityLabel(Label label, string text)
    {
        label.Text = text;
        FormatRarityLabel(label);
    }
}
