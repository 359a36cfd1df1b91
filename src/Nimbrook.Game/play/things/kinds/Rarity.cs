namespace Nimbrook;

public enum RarityID { NONE, Common, Uncommon, Rare, Epic, Legendary, Mythical, Premium, Event, DemonIsland }

/// <summary>Colours the name of an object wherever it is shown.</summary>
public sealed partial class Rarity
{
    /// <summary>Not every rarity has colours of its own: then there is none.</summary>
    public static readonly UberDictionary<RarityID, Rarity> Rarities = new("Rarities", nameof(Rarity))
    {
        [RarityID.Common] = new(RarityID.Common, Rgb(187, 186, 186), Rgb(50, 50, 50)),
        [RarityID.Uncommon] = new(RarityID.Uncommon, Rgb(89, 216, 110), Rgb(1, 75, 3)),
        [RarityID.Rare] = new(RarityID.Rare, Rgb(128, 137, 255), Rgb(38, 45, 90)),
        [RarityID.Epic] = new(RarityID.Epic, Rgb(191, 91, 255), Rgb(50, 17, 83)),
        [RarityID.Legendary] = new(RarityID.Legendary, Rgb(255, 143, 0), Rgb(83, 23, 17)),
        [RarityID.Mythical] = new(RarityID.Mythical, Rgb(255, 78, 37), Rgb(83, 23, 17)),
    };

    public readonly RarityID Rareness;
    public readonly Color TextColor, TextShadowColor;

    Rarity(RarityID id, Color textColor, Color textShadowColor) => (Rareness, TextColor, TextShadowColor) = (id, textColor, textShadowColor);

    public string Name => LanguageManager.GetText("Script/Rarity_" + Rareness);

    public void FormatRarityLabel(Label label) => (label.Color, label.Outline) = (TextColor, TextShadowColor);

    public void FormatRarityLabel(Label label, string text)
    {
        label.Text = text;
        FormatRarityLabel(label);
    }

    public static bool operator >(Rarity a, Rarity b) => a.Rareness > b.Rareness;
    public static bool operator <(Rarity a, Rarity b) => a.Rareness < b.Rareness;
    public static bool operator >=(Rarity a, Rarity b) => a.Rareness >= b.Rareness;
    public static bool operator <=(Rarity a, Rarity b) => a.Rareness <= b.Rareness;

    static Color Rgb(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f, 1);
}
