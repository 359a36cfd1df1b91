/*
 * Gives each coloured rarity one shared object, built when the class is first used. The
 * constructor is private, so callers get theirs through Of.
 */
namespace Nimbrook;

public enum RarityID { NONE, Common, Uncommon, Rare, Epic, Legendary, Mythical, Premium, Event, DemonIsland }

/// <summary>Colours the name of an object wherever it is shown. Not every rarity has colours of its own.</summary>
public sealed class Rarity
{
    /// <summary>
    /// ToDictionary throws on a repeated id, so each may stand here once.
    /// </summary>
    static readonly Dictionary<RarityID, Rarity> rarities = new[]
    {
        new Rarity(RarityID.Common, Rgb(187, 186, 186), Rgb(50, 50, 50)),
        new Rarity(RarityID.Uncommon, Rgb(89, 216, 110), Rgb(1, 75, 3)),
        new Rarity(RarityID.Rare, Rgb(128, 137, 255), Rgb(38, 45, 90)),
        new Rarity(RarityID.Epic, Rgb(191, 91, 255), Rgb(50, 17, 83)),
        new Rarity(RarityID.Legendary, Rgb(255, 143, 0), Rgb(83, 23, 17)),
        new Rarity(RarityID.Mythical, Rgb(255, 78, 37), Rgb(83, 23, 17)),
    }.ToDictionary(static rarity => rarity.Rareness);

    public readonly RarityID Rareness;
    public readonly Color TextColor, TextShadowColor;

    Rarity(RarityID id, Color textColor, Color textShadowColor) => (Rareness, TextColor, TextShadowColor) = (id, textColor, textShadowColor);

    /// <summary>
    /// The enum member's name is part of the text key, as in Script/Rarity_Epic; renaming a member
    /// changes the key.
    /// </summary>
    public string Name => LanguageManager.GetText("Script/Rarity_" + Rareness);

    /// <summary>
    /// Null for NONE, Premium, Event and DemonIsland.
    /// </summary>
    public static Rarity? Of(RarityID id) => rarities.GetValueOrDefault(id);

    static Color Rgb(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f, 1);
}
