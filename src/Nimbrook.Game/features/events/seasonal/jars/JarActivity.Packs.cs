using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>What a party sells for money. Packs form chains: each is offered once, the last one until its limit.</summary>
public sealed class JarPack
{
    const int PartsOfBase = 7;

    public readonly string ID = "", NextId = "", DescKey = "", Discount = "";
    public readonly int BgType = 1, Limit, PayId;        // no limit below 1
    public readonly bool IsFirst;
    public readonly List<GoodsData> Goods = [];

    readonly ConfigTypeData? Condition;

    public int BuyTimes;

    /// <summary>"id;background;limit;first;next;text;discount", "billing id;goods;goods" and for whom it is.</summary>
    public JarPack(string basis, string pack, string condition)
    {
        string[] parts = basis.Split(';'), sold = pack.Split(';', 2);
        if (parts.Length >= PartsOfBase)
        {
            (ID, NextId, DescKey, Discount) = (parts[0], parts[4], parts[5], parts[6]);
            BgType = parts[1] switch { "b" => 2, "c" => 3, _ => 1 };
            IsFirst = parts[3] == "y";
            int.TryParse(parts[2], CultureInfo.InvariantCulture, out Limit);
        }
        if (sold.Length > 1)
        {
            int.TryParse(sold[0], CultureInfo.InvariantCulture, out PayId);
            Goods = GoodsData.GetGoodsData(sold[1]);
        }
        if (condition != "") Condition = GlobalPackManager.Instance.GetPackConditionConfig(condition.Split(';'));
    }

    public bool IsForPlayer => GlobalPackManager.Instance.CheckCondition(Condition);
    public bool HasBuyTimes => Limit < 1 || BuyTimes < Limit;

    /// <summary>The order knows its goods: it gives them whenever it is confirmed.</summary>
    public BillingData GetBillingData() => new(PayId, Goods);
}

// What it sells for money.
public abstract partial class JarActivity
{
    readonly OrderedDictionary<string, JarPack> _allPackDict = [];

    /// <summary>A list, or a text that holds one.</summary>
    void ReadPacks(JsonNode? packs)
    {
        foreach (var entry in (packs is JsonValue text ? JsonNode.Parse(text.ToString()) : packs) as JsonArray ?? throw new FormatException("its packs"))
        {
            var pack = new JarPack(entry?["base"]?.ToString() ?? "", entry?["pack"]?.ToString() ?? "", entry?["condition"]?.ToString() ?? "");
            if (pack.ID != "") _allPackDict[pack.ID] = pack;
        }
    }

    void LoadSaveData_Pack()
    {
        string[] saved = LocalSaveManager.GetString(names.Pack, "").Split(',', ';');
        foreach (var pack in _allPackDict.Values) pack.BuyTimes = 0;
        for (int i = 0; i + 1 < saved.Length; i += 2)
            if (_allPackDict.TryGetValue(saved[i], out var pack)) pack.BuyTimes = Number(saved, i + 1);
    }

    /// <summary>One of each chain.</summary>
    public List<JarPack> GetValidPacks() => [.. _allPackDict.Values.Where(static pack => pack.IsFirst).Select(pack => GetNextValidPack(pack.ID)).OfType<JarPack>()];

    /// <summary>A purchase leads on to the next pack, whatever the limit of the bought one is. Who may not have one of them sees none of those behind it.</summary>
    JarPack? GetNextValidPack(string id)
    {
        for (int steps = 0; steps < _allPackDict.Count && _allPackDict.TryGetValue(id, out var pack) && pack.IsForPlayer; steps++)
        {
            if (pack.BuyTimes <= 0) return pack;
            if (pack.NextId == "") return pack.HasBuyTimes ? pack : null;

            id = pack.NextId;
        }
        return null;
    }

    /// <summary>Each purchase of anything tells its number here, in the step in which its goods are given. Of two packs with one number it was the offered one.</summary>
    public void OnBuySuccess(int payId)
    {
        TryInit();
        if (!_isInit || (GetValidPacks().Find(pack => pack.PayId == payId) ?? _allPackDict.Values.FirstOrDefault(pack => pack.PayId == payId)) is not { } bought) return;

        bought.BuyTimes++;
        LocalSaveManager.SetString(names.Pack, string.Concat(_allPackDict.Values
            .Where(static pack => pack.BuyTimes > 0)
            .Select(static pack => string.Create(CultureInfo.InvariantCulture, $"{pack.ID},{pack.BuyTimes};"))));
    }
}
