/*
 * Names the icon prefab of each listed currency and tells how much life is missing. Life and
 * IslandPower share one icon, as do Energy and IslandEnergy.
 */
namespace Nimbrook;

public static partial class Currencies
{
    /// <summary>What stands for it beside prices and rewards.</summary>
    public static readonly UberDictionary<CurrencyID, string> CurrencyIconPrefabs = new("CurrencyIconPrefabs", "Currencies")
    {
        [CurrencyID.Emblems] = "Magic_Coin_Currency_Root", [CurrencyID.Stone] = "Stone_Currency_Root", [CurrencyID.Premium] = "Premium_Currency_Root", [CurrencyID.Energy] = "Energy_Currency_Root",
        [CurrencyID.Life] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandPower] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandEnergy] = "Energy_Currency_Root",
    };

    /// <summary>
    /// A cap of 5 and an amount of 3 give 2; an amount above the cap gives a negative number.
    /// </summary>
    public static int LifeDepleted => GetCurrencyCaps(CurrencyID.Life) - GetCurrencyAmount(CurrencyID.Life);
}
