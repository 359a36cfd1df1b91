namespace Nimbrook;

// Saves may know less room than the storages in the camp give.
public static partial class Currencies
{
    static readonly (CategoryID Storages, CurrencyID Currency)[] stores = [(CategoryID.CoinStorage, CurrencyID.Emblems), (CategoryID.StoneStorage, CurrencyID.Stone)];

    /// <summary>Only ever makes more room. One that is just arriving is on no list yet.</summary>
    public static void CountStorages(DrawnObject? arriving = null)
    {
        if (!Game.InAHomeArea) return;

        foreach (var (storages, currency) in stores)
        {
            int room = DrawnObject.CategoryObjects.GetValueOrDefault(storages)?.Where(static storage => storage.ShouldSave()).Sum(static storage => (int)storage.Strength) ?? 0;
            if (arriving is { } one && one.HasCategory(storages)) room += (int)one.Strength;
            if (room > 0) MakeSureCapIsAtLeast(currency, Globals.CurrencyBaseStorageAmounts[currency] + room);
        }
    }
}
