namespace Nimbrook;

// What it costs to have more at once, and how money is shown.
public static partial class Currencies
{
    public const int GetCurrencyCaps_Energy = 30;       // above it a reward in energy is announced before it is taken

    const int EnergyOfABoost = 7;

    public static int CostToRefillEnergy => (GetCurrencyCaps(CurrencyID.Energy) - Energy) * k_energyCostInPremium;
    public static int CostToBoostEnergy => EnergyOfABoost * k_energyCostInPremium;
}
