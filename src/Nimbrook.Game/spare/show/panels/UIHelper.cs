namespace Nimbrook;

public static partial class UIHelper
{
    public static string GetCurrencyQuickIconPrefabName(CurrencyID id) => id switch
    {
        CurrencyID.Emblems => "CoinsShopIcon3",
        CurrencyID.Energy => "icon_Energy3",
        CurrencyID.Premium => "HeroChestOffer",
        _ => "",
    };

    public static string GetCurrencyNameOrPrefabName(string name) => GetCurrencyIDByString(name) switch
    {
        CurrencyID.Emblems => "CoinsShopIcon3",
        CurrencyID.Premium => "HardShopIcon6",
        CurrencyID.Energy => "icon_Energy3",
        _ => name,
    };
    public static TimeStamp? GetExWorkerTime() => HasExWorker() ? new((ulong)LocalDB.ExWorkerTime) : null;

    public static int GetCrystal() => Currencies.GetCurrencyAmount(CurrencyID.Premium);
}
