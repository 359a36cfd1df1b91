using System.Globalization;

namespace Nimbrook;

/// <summary>How often a pack can be bought.</summary>
public enum ProductType { None, DailyOneTime, Subscription, LifeOneTime }

/// <summary>One thing in a pack, or an amount of a currency.</summary>
public sealed record BundleItem(string BundleItemID, int Amount);

/// <summary>A pack of the catalogue: something that is sold for money.</summary>
public sealed partial class PremiumCurrencyPackDefinition
{
    public const string k_DataResourceFileName = "Catalog_Gems";
    const string NoPrice = "???";

    public static readonly List<PremiumCurrencyPackDefinition> Definitions = [];                    // in the order of the sheet
    public static readonly UberDictionary<string, PremiumCurrencyPackDefinition> DefinitionMap = new("DefinitionMap", nameof(PremiumCurrencyPackDefinition));
    public static readonly Dictionary<string, string> DefinitionPayOrrinIDs = [];                   // the save id by the billing id

    public string SaveID = "", OrrinID = "";                // its own, and the billing id
    public string AppleProductID = "", GooglePlayProductID = "", DebugAnalyticsStoreItemName = "";
    public string? IconPrefab;
    public Template? ParticlesOnGotGemsDialog;
    public int SubscriptionDays, NumberOfGems;
    public bool LimitToOne, LimitToOneTimeOneDay, LimitToOneTimeOneWeek, IsCurrencyPack;
    public ProductType ProductType;
    public float Cost;
    public string LocalizedCost = "", LocalizedProductName = "", ValueStampText = "", PackNameKey = "", SizzleTextLocKey = "";
    public bool updatedWithRemote;
    public List<BundleItem> BundleItems = [];
    public List<string>? Tags;

    public string FirstTag => Tags is [var first, ..] ? first : "";
    public int BillingId => int.TryParse(OrrinID, NumberStyles.Integer, CultureInfo.InvariantCulture, out int id) ? id : 0;

    public PremiumCurrencyPackDefinition() { }

    PremiumCurrencyPackDefinition(ExcelRow row)
    {
        (SaveID, OrrinID) = (row.Cell("Save ID").String, row.Cell("Orrin ID").String);
        (AppleProductID, GooglePlayProductID, DebugAnalyticsStoreItemName) = (row.Cell("AppleID").String, row.Cell("GooglePlayID").String, row.Cell("Analytics Name").String);
        ProductType = row.Cell("Type").String switch
        {
            "One Time" => ProductType.DailyOneTime,
            "Subscription" => ProductType.Subscription,
            Consts.PremiumShop_Tag_LifeOneTimeCard => ProductType.LifeOneTime,
            _ => ProductType.None,
        };
        IconPrefab = row.Cell("Icon Prefab") is { HasValue: true } icon ? icon.String : null;
        (SubscriptionDays, NumberOfGems, Cost) = (row.Cell("Subscription Days").Int32, row.Cell("Amount").Int32, row.Cell("Cost").Float);
        LimitToOne = LimitToOneTimeOneDay = row.Cell("Limite to One?").Bool;
        (LimitToOneTimeOneWeek, IsCurrencyPack) = (row.Cell("Limite to Week?").Bool, row.Cell("Currency Pack?").Bool);
        (ValueStampText, PackNameKey, SizzleTextLocKey) = (row.Cell("Value Sticker Multiple").String, row.Cell("Key-PackName").String, row.Cell("Key - Sizzle").String);
        Tags = row.HasColumn("Tag") ? [.. row.Cell("Tag").StringArray ?? []] : null;
        for (int item = 1; item <= 4; item++) TryLoadBundleItem(row, $"Bundle Item {item}", $"Bundle Item {item} Count");
        if (row.Cell("Particle on Buy") is { HasValue: true } particles) ParticlesOnGotGemsDialog = PrefabDB.Find(particles.String);
    }

    void TryLoadBundleItem(ExcelRow row, string headerItemID, string headerItemCount)
    {
        if (row.Cell(headerItemID) is { HasValue: true } item) BundleItems.Add(new(item.String, row.Int(headerItemCount, whenEmpty: 1)));
    }

    public static void LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    /// <summary>The first of several with the same save id counts.</summary>
    internal static void LoadDefinitions(ExcelTextDatabase sheet)
    {
        foreach (var row in sheet.Rows.Where(static row => row.Cell("AppleID").HasValue))
        {
            var pack = new PremiumCurrencyPackDefinition(row);
            if (DefinitionMap.ContainsKey(pack.SaveID)) continue;

            Definitions.Add(pack);
            DefinitionMap.Add(pack.SaveID, pack);
            if (!DefinitionPayOrrinIDs.TryAdd(pack.OrrinID, pack.SaveID)) Log.Error($"{k_DataResourceFileName}: {pack.SaveID} has the billing id {pack.OrrinID} of {DefinitionPayOrrinIDs[pack.OrrinID]}");
        }
    }

    public static void UpdateWithRemoteStoreData()
    {
        foreach (var pack in Definitions)
        {
            pack.SetLocalizedNameAndCost(pack.Cost.ToString(CultureInfo.InvariantCulture), pack.DebugAnalyticsStoreItemName);
            pack.updatedWithRemote = true;
        }
    }

    public void SetLocalizedNameAndCost(string cost, string productName) => (LocalizedCost, LocalizedProductName) = (cost != "" ? cost : NoPrice, productName);
}
