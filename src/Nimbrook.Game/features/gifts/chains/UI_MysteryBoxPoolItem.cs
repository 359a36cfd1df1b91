using System.Globalization;

namespace Nimbrook;

/// <summary>A thing that can be in a box, on the colour of its rarity.</summary>
public sealed class UI_MysteryBoxPoolItem : Component
{
    static readonly Color[] colors = [Color.White, new(0.78f, 1, 0.72f), new(0.7f, 0.88f, 1), new(0.86f, 0.76f, 1), new(1, 0.86f, 0.45f)];     // white, green, blue, purple, yellow

    public Image plate = null!;                                 // filled by the template
    public UICommonIconItem icon = null!;
    public Label probabilityLabel = null!;

    public static void SetColor(Image plate, int rarity) => plate.Color = colors[Math.Clamp(rarity, 0, colors.Length - 1)];

    public void SetInfo(RewardData data)
    {
        Node.IsOn = true;
        SetColor(plate, data.rarity);
        icon.Show(data.reward);
        probabilityLabel.Text = LanguageManager.Percent(MysteryBoxManager.GetDrawProbability(data).ToString("0.00%", CultureInfo.InvariantCulture));
    }
}
