namespace Nimbrook;

// Saves may know less room than the storages in the camp give.
public static partial class Currencies
{
    static readonly (CategoryID Storages, CurrencyID Currency)[] stores = [(CategoryID.CoinStorage, CurrencyID.Emblems), (CategoryID.StoneStorage, CurrencyID.Stone)];

    /// <summary>Only ever makes more room.</summary>
    public static void CountStorages()
    {
        if (!Game.InAHomeArea) return;

        foreach (var (storages, currency) in stores)
            if (DrawnObject.CategoryObjects.GetValueOrDefault(storages) is { Count: > 0 } built)
                MakeSureCapIsAtLeast(currency, Globals.CurrencyBaseStorageAmounts[currency] + built.Where(static storage => storage.ShouldSave()).Sum(static storage => (int)storage.Strength));
    }
}
