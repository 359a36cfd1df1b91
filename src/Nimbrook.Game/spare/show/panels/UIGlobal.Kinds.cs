namespace Nimbrook;

// What stands for a kind of thing or money.
public static partial class UIGlobal
{
    /// <summary>The card on which panels of events show a thing.</summary>
    public static int GetEventCardType(MatchObjectDefinition? def) => def?.Rarity?.Rareness switch
    {
        RarityID.Uncommon => 3,
        RarityID.Rare => 5,
        RarityID.Epic => 6,
        RarityID.Legendary or RarityID.Premium => 4,
        RarityID.Mythical or RarityID.Event => 7,
        _ => 1,
    };

    /// <summary>The thing of the world that is worth such money; empty when there is none.</summary>
    public static string GetCurrencyPrefabByCurrencyID(CurrencyID currency) => currency switch
    {
        CurrencyID.Emblems => PrefabDB.kPrefabName_Currency_Emblems,
        CurrencyID.Stone => PrefabDB.kPrefabName_Currency_Stone,
        CurrencyID.Premium => PrefabDB.kPrefabName_Currency_Premium,
        CurrencyID.Energy => PrefabDB.kPrefabName_Currency_Energy,
        CurrencyID.Life => PrefabDB.kPrefabName_Currency_Life,
        _ => "",
    };
}
