using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What is put aside for one player, by what he has done since: the first lines come before the others. Each has a name that changes with the reason, so that nothing comes twice.</summary>
static class PersonalOffers
{
    public const string Host = "offers.invalid";        // nothing of that name is outside this computer

    const int DaysOfReturn = 7, DaysOfLoyalty = 7, GlowOfStep = 40, IsletsOfStep = 6;

    /// <summary>Land is offered once a month; the player sees the first of these that he can still use.</summary>
    static readonly (int BillingId, float Savings)[] lands = [(768, 0.25f), (769, 0.25f), (765, 0.2f), (766, 0.2f), (767, 0.2f)];

    static readonly Dictionary<string, string> pictures = new()
    {
        ["/welcome_back_offer.jpg"] = "wood_gold", ["/loyalty_offer.jpg"] = "wood_blossom", ["/dragon_power_offer.jpg"] = "wood_night", ["/level_offer.jpg"] = "wood_mist", ["/camp_entry_offer.jpg"] = "wood_maple",
    };

    public static JsonArray For(JsonObject player, DateTime day)
    {
        int glow = Of("glow"), islets = Of("islets"), days = Of("days"), away = Of("away");
        var offers = new JsonArray();
        if (away >= DaysOfReturn) Add("welcome_back_offer", $"{day:yyyyMMdd}", "Dragon_Life_0,3;Life_Orb_5_Root,2;Dreamflower_5,2", price: 60, savings: 0.5f);
        if (days >= DaysOfLoyalty) Add("loyalty_offer", $"{day:yyyyMM}", "Mystery_Egg_2,2;Life_Orb_4_Root,3", price: 50, savings: 0.4f);
        if (glow >= GlowOfStep) Add("dragon_power_offer", $"{glow / GlowOfStep}", "gems,180;Dragon_River_0,3;Life_Orb_5_Root,1", billingId: 761, savings: 0.3f);
        if (islets >= IsletsOfStep) Add("level_offer", $"{islets / IsletsOfStep}", "LivingStone_4,2;Green_Tree_4,2;Treasure_Gem_2,3", price: 70, savings: 0.35f);
        foreach (var (billingId, savings) in lands) Add("camp_entry_offer", $"{day:yyyyMM} {billingId}", "", billingId: billingId, savings: savings);
        return offers;

        int Of(string name) => player[name] is JsonValue value && value.TryGetValue(out int number) ? number : 0;

        void Add(string type, string reason, string goods, int price = 0, int billingId = 0, float savings = 0) => offers.Add(new JsonObject
        {
            ["Id"] = $"{type} {reason}", ["OfferType"] = type, ["Goods"] = goods, ["Price"] = price, ["BillingId"] = billingId, ["Savings"] = savings, ["Hours"] = 48, ["ImageLink"] = $"http://{Host}/{type}.jpg",
        });
    }

    public static async Task<byte[]?> PictureAt(string path) =>
        pictures.TryGetValue(path, out string? name) && Path.Combine(Assets.Folder, "pictures", name + ".jpg") is var file && File.Exists(file) ? await File.ReadAllBytesAsync(file) : null;
}
