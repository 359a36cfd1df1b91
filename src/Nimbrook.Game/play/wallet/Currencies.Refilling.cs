namespace Nimbrook;

// What it costs to have more at once, and how money is shown.
public static partial class Currencies
{
    public const int GetCurrencyCaps_Energy = 30;       // above it a reward in energy is announced before it is taken

    const int EnergyOfABoost = 7;

    /// <summary>What stands for it beside prices and rewards.</summary>
    public static readonly UberDictionary<CurrencyID, string> CurrencyIconPrefabs = new("CurrencyIconPrefabs", "Currencies")
    {
        [CurrencyID.Emblems] = "Magic_Coin_Currency_Root", [CurrencyID.Stone] = "Stone_Currency_Root", [CurrencyID.Premium] = "Premium_Currency_Root", [CurrencyID.Energy] = "Energy_Currency_Root",
        [CurrencyID.Life] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandPower] = PrefabDB.kPrefabName_Currency_Life, [CurrencyID.IslandEnergy] = "Energy_Currency_Root",
    };

    public static int LifeDepleted => GetCurrencyCaps(CurrencyID.Life) - GetCurrencyAmount(CurrencyID.Life);
    public static int CostToRefillEnergy => (GetCurrencyCaps(CurrencyID.Energy) - Energy) * k_energyCostInPremium;
    public static int CostToBoostEnergy => EnergyOfABoost * k_energyCostInPremium;
}
