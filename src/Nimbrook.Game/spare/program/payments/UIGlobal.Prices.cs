namespace Nimbrook;

public static partial class UIGlobal
{
    static readonly string[] namesOfGame = ["(Nimbrook)", "(Tandlewick)"];      // the store adds one to each title

    /// <summary>For goods that the player puts together: their price is their number.</summary>
    public static Dictionary<string, object?>? GetPaymentDataByPrice(float price) => GetPaymentDataByBillingId((int)MathF.Round(price));

    public static string GetOrrinIdGoogleTitle(PremiumCurrencyPackDefinition def)
    {
        if (Of(GetPriceInfo(def), "title") is { } title) return Array.Find(namesOfGame, title.EndsWith) is { } name ? title[..^name.Length] : title;

        return LanguageManager.GetText(def.FirstTag switch
        {
            Consts.PremiumShop_Tag_DailyCard => "SceneUI/PremiumShop/DailyCardTitle",
            Consts.PremiumShop_Tag_MonthlyCard => "SceneUI/PremiumShop/MonthlyCardTitle",
            Consts.PremiumShop_Tag_LifeOneTimeCard => "UI/Shop/StarterPack_Title",
            _ => "SceneUI/PremiumShop/PackCardTitle",
        });
    }
}
