using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>What is special about one event in the camp. The names are those of the services.</summary>
public sealed class QmEventCustomData
{
    public string? level_name;                          // where it is played
    public string event_icon_sprite_name = "";
    public string event_backdrop_sprite_name = "";      // the sky while it goes on; none: the camp's own
    public string event_dragon_id = "";                 // joins in for money; none: nobody does
    public int event_currency = 1100;                   // points that it brings along …
    public int soft_currency = 3000;                    // … coins …
    public List<string> soft_currency_rewards = [];     // … and things
    public int dragon_power_threshold = 25;             // the Glow that the camp needs
    public QmEventActionReward? action_reward;
}

/// <summary>What brings points.</summary>
public sealed class QmEventActionReward
{
    public GameActionTypeID Action;
    public QmeventActionRewardMultiplier[] Multipliers = [];

    /// <summary>All that fit are multiplied; the first one begins.</summary>
    public int PointsFor(MatchObjectDefinition kind) => Multipliers.Where(one => one.Fits(kind)).Aggregate(0, static (points, one) => points == 0 ? one.CurrencyMultiplier : points * one.CurrencyMultiplier);
}

/// <summary>What it doesn't name may be anything.</summary>
public sealed class QmeventActionRewardMultiplier
{
    public string? PrefabName;
    public CategoryID Category = CategoryID.ANY;
    public RarityID BreedRarity;
    public int Level, CurrencyMultiplier;

    public bool Fits(MatchObjectDefinition kind) =>
        (PrefabName == null || PrefabName == kind.PrefabName) && (Level == 0 || Level == kind.ItemLevel)
        && (Category == CategoryID.ANY || kind.HasCategory(Category)) && (BreedRarity == RarityID.NONE || BreedRarity == kind.Rarity?.Rareness);
}
