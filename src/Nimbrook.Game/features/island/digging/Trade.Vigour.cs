namespace Nimbrook;

public static partial class Trade
{
    static partial void SeeWhatIsEndless(CurrencyID currency, ref bool isFree) => isFree |= currency == CurrencyID.IslandEnergy && LocalDB.IsInfiniteEnergy();
}
