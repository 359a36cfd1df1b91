namespace Nimbrook;

public static partial class Features
{
    static Feature Gifts() => new()
    {
        Tables = [new("the shop of the weekly pass", UI_DiamondShop_Btn.Load)],
        EverySecond = UI_BillingGroup_Btn.CheckStatus,
        Buttons =
        [
            new("BillingGroupBtn", HudRow.Offers)
            {
                Shelf = Shelf.Shop,
                Order = 5,
                Icon = "chest_open_4",
                Tapped = UI_BillingGroup_Btn.Event_BtnClicked,
                Shows = static _ => UI_BillingGroup_Btn.isOpen,
                After = TutorStep.Tip_CompleteLevel_hard,
                News = static () => UI_BillingGroup_Btn.News,
                Seen = UI_BillingGroup_Btn.TrackButton,
                Free = static () => UI_BillingGroup_Btn.ThreeDaysPackBtn.HasGift ? 1 : 0,
                Take = UI_BillingGroup_Btn.ThreeDaysPackBtn.ReceiveToday,
            },
        ],
        Daily =
        [
            new(Consts.WelcomeBack_Pip, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit3, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit4, 3, OnlyWith: Consts.ReturnReward_StartTime),
            new(Consts.WelcomeBack_Limit5, 1, OnlyWith: Consts.ReturnReward_StartTime),
        ],
        Tools = [new("come back after a month", ReturnerState.Open)],
        Gallery =
        [
            new("UIPanel_BillingGroup", ShowGifts),
            new("UIPanel_BoosterPack_SelectPool", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BoosterPack_SelectPool, success: static panel =>
                ((UIPanel_BoosterPack_SelectPool)panel!).UpdateSelectItemPool(
                    GoodsData.GetGoodsData("LifeTree_1,2;Element_SoulEgg_3,2;LivingStone_6,3;RainbowFlower_4,3;Life_Orb_6_Root,2;Elder_Tree_3,3;Water_5,2"), [], 3,
                    static () => { }))),
            new("UIPanel_PrizePool", static () =>
            {
                RemoteCfgC.Instance.RequestSuccess(new()
                {
                    [nameof(RemoteConfigKey.festive_carniva)] = new Dictionary<string, object?>
                    {
                        ["start_time"] = "20260101",
                        ["end_time"] = "20990101",
                        ["payID"] = "44",
                        ["item"] = "group_object_1,1;group_egg_1,1",
                        ["show"] = "tulip",
                        ["buy_limit"] = 1,
                    },
                });
                UI_BillingGroup_Btn.AStart();
                UIManager.Instance.OpenUIPanel(Consts.UIPanel_PrizePool);
            }),
        ],
        Packs = static () => [new(Billing.ThreeDaysBillingID), new(Billing.ThreeDaysBillingIDPlus1), new(Billing.ThreeDaysBillingIDPlus2), .. UI_BillingGroup_Btn.ReadPacks()],
        Purchases = UI_BillingGroup_Btn.Purchases,
        Lasting = [.. UI_BillingGroup_Btn.ThreeDaysPackBtn.Lasting],
    };

    /// <summary>A camp that glows has some on each day.</summary>
    static void ShowGifts()
    {
        DrawnObject.TotalDragonPower = 50;
        UI_BillingGroup_Btn.CheckStatus();
        UI_BillingGroup_Btn.Event_BtnClicked();
    }
}
