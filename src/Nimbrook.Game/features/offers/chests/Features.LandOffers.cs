namespace Nimbrook;

public static partial class Features
{
    static Feature LandOffers() => new()
    {
        Packs = static () => [new(Billing.DeluxeChestBillingID3, DeluxeNewbieChest.Contents), .. Element_GiftChestOrb.ForSale],
        Tables = [new("what is sold on the land", static () => Billing.OnPaySuccessAction += LandOffer.Bought)],
        FoundUnderMist = static found => found.Thing.Node.Get<ChestAutomaticRegister>().Alive()?.RegisterNewChestIndex((int)found.Land),
        Purchases =
        {
            [Billing.DeluxeOptionalChestBillingID1] = ChestAutomaticRegister.BuySucceedCallBack,
            [Billing.DeluxeOptionalChestBillingID2] = ChestAutomaticRegister.BuySucceedCallBack,
            [Billing.DeluxeOptionalChestBillingID3] = ChestAutomaticRegister.BuySucceedCallBack,
            [Billing.DeluxeChestBillingID3] = DeluxeNewbieChest.BuySucceedCallBack,
        },
        Tools =
        [
            Chest("a small chest to fill", "Element_GiftChest_Customized_1"),
            Chest("a large chest to fill", "Element_GiftChest_Customized_3"),
            Chest("the newcomers' chest", "Element_GiftChest_Novice"),
            Chest("a ball with dew", "Element_GiftChestOrb"),
        ],
        Gallery = [Panel("UIPanel_DeluxeOptionalChest", "Element_GiftChest_Customized_2"), Panel("UIPanel_SuperDeluxeChest", "Element_GiftChest_Novice"), Panel("UIPanel_GiftChestOrb", "Element_GiftChestOrb")],
    };

    static DeveloperTool Chest(string name, string template) => new(name, () => DrawnObject.CreateInFreeCell(template).Forget());
    static GalleryPanel Panel(string name, string template) => new(name, async () =>
    {
        if (await DrawnObject.CreateInFreeCell(template) is not { } chest) return;

        await Wait.Frame;
        chest.Node.Get<LandOffer>()!.Event_ChestClicked();
    });
}
