using System.Globalization;

namespace Nimbrook;

// What the shop says about what it sells: price, price in yuan, title.
public static partial class UIGlobal
{
    const int ShortestData = 10, FewestMembers = 4, ShortestList = 100, FewestProducts = 101;      // anything less is no answer
    const string Unknown = "?";
    const int AnyProduct = 1;

    static Dictionary<string, Dictionary<string, object?>> googlePriceDict = [];    // by billing id
    static bool allPaymentDataGetted;

    public static void RequestPaymentData(int billingId)
    {
        if (QuenbySdk.GetPaymentData(billingId) is not { Length: >= ShortestData } text) return;
        if (QuenbyJson.Deserialize(text) is Dictionary<string, object?> { Count: >= FewestMembers } data) googlePriceDict[KeyOf(billingId)] = data;
    }

    /// <summary>Once for all.</summary>
    public static void RequestAllPaymentDatas()
    {
        if (allPaymentDataGetted || QuenbySdk.GetPaymentDatas() is not { Length: >= ShortestList } text) return;
        if (QuenbyJson.Deserialize(text) is not Dictionary<string, object?> { Count: >= FewestProducts } all) return;

        googlePriceDict = all.Where(static product => product.Value is Dictionary<string, object?>).ToDictionary(static product => product.Key, static product => (Dictionary<string, object?>)product.Value!);
        allPaymentDataGetted = true;
    }

    public static Dictionary<string, object?>? GetPaymentDataByBillingId(int billingId)
    {
        if (billingId == Billing.NoBillingID) return null;

        if (!googlePriceDict.ContainsKey(KeyOf(billingId))) RequestPaymentData(billingId);
        return googlePriceDict.GetValueOrDefault(KeyOf(billingId));
    }

    public static Dictionary<string, object?> GetPriceInfo(PremiumCurrencyPackDefinition? def) => def == null || def.OrrinID == "" ? [] : GetPaymentDataByBillingId(def.BillingId) ?? [];

    /// <summary>As it is shown on a card.</summary>
    public static string GetOrrinIdPrice(PremiumCurrencyPackDefinition def) => OnButton(GetPriceInfo(def)) ?? def.LocalizedCost;
    public static string GetOrrinIdPrice(int billingId) => OnButton(GetPaymentDataByBillingId(billingId)) ?? Unknown;

    /// <summary>A shop without prices sends a word in their place, which the player reads in the language of the game.</summary>
    static string? OnButton(Dictionary<string, object?>? data) =>
        Of(data, "price") is var price && price?.Any(char.IsDigit) == false ? LanguageManager.GetText("Menu/Free") : price;

    /// <summary>Another amount in the same money, struck out; nothing where the shop takes none.</summary>
    public static string Compare(int billingId, string amount) => IsForMoney(billingId) && GetOrrinIdPrice(billingId) is var price ? $"[s]{price[..price.AsSpan().IndexOfAnyInRange('0', '9')]}{amount}[/s]" : "";

    /// <summary>Otherwise the shop gives it away.</summary>
    public static bool HasPrice(int billingId) => GetOrrinIdPrice(billingId).Any(char.IsDigit);

    /// <summary>Days of play that it costs. 0 where it is free or costs money.</summary>
    public static int EveningsFor(int billingId) => int.TryParse(Of(GetPaymentDataByBillingId(billingId), "evenings"), CultureInfo.InvariantCulture, out int evenings) ? evenings : 0;

    /// <summary>The text by which players know it, if it has one.</summary>
    public static string? NameOf(int billingId) => Of(GetPaymentDataByBillingId(billingId), "called");

    /// <summary>What stands for it where it is no thing.</summary>
    public static string? PictureOf(int billingId) => Of(GetPaymentDataByBillingId(billingId), "picture");

    public static bool IsForEvenings(int billingId) => EveningsFor(billingId) > 0;
    public static bool IsForMoney(int billingId) => HasPrice(billingId) && !IsForEvenings(billingId);

    /// <summary>It takes no money, and that is no missing answer. It looks like a gift.</summary>
    public static bool IsGift(int billingId) => !IsForMoney(billingId) && GetOrrinIdPrice(billingId) != Unknown;

    /// <summary>Nobody pays here.</summary>
    public static bool GivesAll => IsGift(AnyProduct);

    /// <summary>On a badge: how much more it holds than elsewhere. A gift is not praised like that, so there is none where the shop takes no money.</summary>
    public static void ShowWorth(this Label onBadge, int billingId, string worth)
    {
        onBadge.Text = worth;
        onBadge.Node.Parent!.IsOn = worth != "" && IsForMoney(billingId);
    }

    /// <summary>On a buy button. What is free is taken with a green one. On a lucky day it may carry a sign: there are gems on top.</summary>
    /// <param name="instead">Stands there when it is not for sale, or not for money.</param>
    public static void ShowPrice(this Label onButton, int billingId, string? instead = null)
    {
        onButton.Text = instead ?? GetOrrinIdPrice(billingId);
        if (onButton.Node.Above<Image>().Alive() is not { } button) return;

        if (instead == null && button.PictureName == "button_yellow" && IsGift(billingId)) SetButtonLook(button, onButton, UIBtnType.Green);
        ShowLuckySign(button.Node, instead == null ? billingId : 0);
    }

    static partial void ShowLuckySign(Node button, int billingId);

    /// <summary>In yuan, for counting.</summary>
    public static string GetOrrinIdRMB(PremiumCurrencyPackDefinition def) => Of(GetPriceInfo(def), "rmb") ?? def.LocalizedCost;
    public static string GetOrrinIdRMB(int billingId) => Of(GetPaymentDataByBillingId(billingId), "rmb") ?? "0";

    /// <summary>The same as a number. 0 when nobody can read it.</summary>
    public static decimal YuanFor(int billingId) => decimal.TryParse(GetOrrinIdRMB(billingId), CultureInfo.InvariantCulture, out decimal yuan) ? yuan : 0;

    static string KeyOf(int billingId) => billingId.ToString(CultureInfo.InvariantCulture);
    static string? Of(Dictionary<string, object?>? data, string member) => Convert.ToString(data?.GetValueOrDefault(member), CultureInfo.InvariantCulture) is { Length: > 0 } text ? text : null;
}
