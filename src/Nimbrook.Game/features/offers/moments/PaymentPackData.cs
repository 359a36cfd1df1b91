using System.Globalization;

namespace Nimbrook;

/// <summary>Moments that bring an offer. Stored by number.</summary>
public enum PanelType { None, MergeChallenge, MergeChallengeRush, ElfWakeUp, SoulEgg, CommonEventRush = 10, CommonEventEnd, SpEventRush = 20, SpEventEnd }

/// <summary>What the settings say about the offers of a moment.</summary>
/// <param name="key">Names those that can come, the modest ones first. With "_item" behind it what each of them sells, with "_isopen" whether there are any.</param>
public sealed class PaymentPackConfig(string key)
{
    sealed record Variant(string percent, string payID, string item, string time);

    readonly PackConfig<Dictionary<string, string>> variants = new(key);
    readonly PackConfig<Dictionary<string, Variant>> details = new(key + "_item");

    /// <summary>One that sells nothing keeps the offer closed.</summary>
    public bool PackIsValid => bool.TryParse(RemoteCfgC.Instance.TryGetConfigString(key + "_isopen"), out bool isOpen)
        && isOpen
        && variants.Value is { Count: > 0 } keys
        && keys.Values.All(name => Find(name) != null);

    /// <summary>Two that were left bring the next one, unless the moment names its own.</summary>
    public string KeyFor(int notBought, string? variant = null) => variant != null && variants.Value!.TryGetValue(variant, out string? its)
        ? its
        : variants.Value!.Values.ElementAt(Math.Clamp(notBought / 2, 0, variants.Value.Count - 1));

    public bool Sells(int billingId) => details.Value?.Values.Any(variant => variant.payID == Text(billingId)) == true;

    public (int PayId, string Percent, List<GoodsData> Goods, int Seconds)? Find(string name) =>
        details.Value?.GetValueOrDefault(name) is { } found && found.payID.Int32() is > 0 and var payId && GoodsData.GetGoodsData(found.item) is { Count: > 0 } goods
            ? (payId, found.percent, goods, found.time.Int32())
            : null;

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}

/// <summary>The last offer of a moment: which one, until when, and what became of it.</summary>
public sealed class PaymentPackData(PanelType type, PaymentPackConfig config)
{
    public int PackNotBuyTimes = -1;                        // in a row
    public string PackKey = "";
    public DateTime PackEndTime;                            // by the server's clock
    public bool PackIsBuy;

    public PanelType Type => type;
    public int PayId => config.Find(PackKey)?.PayId ?? 0;
    public string Percent => config.Find(PackKey)?.Percent ?? "";
    public List<GoodsData> PackGoods => config.Find(PackKey)?.Goods ?? [];
    public bool IsRunning => PackEndTime > TimeC.Cn.Now && PayId > 0;

    string SaveKey => $"ppm_{(int)type}_all";

    public PaymentPackData LoadSaveData()
    {
        if (LocalSaveManager.GetString(SaveKey, "").Split(',') is not [var key, var end, var isBought, var notBought, ..]) return this;

        (PackKey, PackIsBuy) = (key, isBought == "y");
        if (long.TryParse(end, CultureInfo.InvariantCulture, out long seconds)) PackEndTime = TimeC.Cn.Epoch.AddSeconds(seconds);
        if (int.TryParse(notBought, CultureInfo.InvariantCulture, out int times)) PackNotBuyTimes = times;
        return this;
    }

    public void Save() => LocalSaveManager.SetString(
        SaveKey,
        string.Create(CultureInfo.InvariantCulture, $"{PackKey},{(long)(PackEndTime - TimeC.Cn.Epoch).TotalSeconds},{(PackIsBuy ? 'y' : 'n')},{PackNotBuyTimes}"));

    /// <param name="end">Null: as long as the settings say.</param>
    public void ResetDataAndPackDetail(DateTime? end, string? variant = null)
    {
        PackNotBuyTimes = PackIsBuy ? 0 : PackNotBuyTimes + 1;
        PackIsBuy = false;
        PackKey = config.KeyFor(PackNotBuyTimes, variant);
        PackEndTime = end ?? TimeC.Cn.Now.AddSeconds(config.Find(PackKey)!.Value.Seconds);
        Save();
    }
}
