/*
 * Rolls for a purple star only in places that pass every test, with a chance chosen by test group
 * and, in some groups, by the cost to enter.
 */
namespace Nimbrook;

/// <summary>Now and then a purple star falls in place of the star of a goal.</summary>
public static class PurpleStarManager
{
    const float K_CHANCE_OF_DRAGON_STAR = 0.05f, K_FLAT_CHANCE_LOW = 0.01f, K_FLAT_CHANCE_MID = 0.025f, K_FLAT_CHANCE_HIGH = 0.1f;

    // By what the place costs to enter, from 1.
    static readonly float[] K_CHALICE_BASED_LOW = [0.007f, 0.014f, 0.021f, 0.028f, 0.035f, 0.042f, 0.05f], K_CHALICE_BASED_MID = [0.014f, 0.028f, 0.0425f, 0.056f, 0.07f, 0.085f, 0.1f],
        K_CHALICE_BASED_HIGH = [0.03f, 0.06f, 0.09f, 0.12f, 0.15f, 0.18f, 0.21f];

    public static bool CanCreatePurpleStar() => Game.CanMakePurchase && !Game.InAnEventArea && !Game.InDemonIsland && Game.Instance.CurrentLevel?.Data is { IsChallenge: false } place
        && Globals.Chance(ChanceFor(NimbrookAppConfig.PURPLE_STARS_AB_TEST, place.EnergyCost));

    /// <summary>
    /// Groups 1 to 3 have a flat chance, 4 to 6 look it up by cost, and any other number gets 0.05.
    /// </summary>
    internal static float ChanceFor(int group, int energyCost)
    {
        // The tables have seven entries, so the index is held between 0 and 6. In group 5 a cost
        // of 3 gives index 2 and thus 0.0425; a cost of 10 uses the last entry, 0.1.
        int cost = Math.Clamp(energyCost - 1, 0, 6);
        return group switch
        {
            1 => K_FLAT_CHANCE_LOW, 2 => K_FLAT_CHANCE_MID, 3 => K_FLAT_CHANCE_HIGH,
            4 => K_CHALICE_BASED_LOW[cost], 5 => K_CHALICE_BASED_MID[cost], 6 => K_CHALICE_BASED_HIGH[cost],
            _ => K_CHANCE_OF_DRAGON_STAR,
        };
    }
}
