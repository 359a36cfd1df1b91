namespace Nimbrook;

// Keys of the store for passes, packs and offers.
public static partial class Consts
{
    public const string PP_Progress = "PP_Progress2", PP_LastType = "PP_LT";
    public const string DeluxeChest_Enable = "DC_Enable", DeluxeChest_Show = "DC_Show", DeluxeChest_Click = "DC_Click", DeluxeChest_SmallClick = "DC_SClick",
        DeluxeChest_BigClick = "DC_BClick", DeluxeChest_SmallBuy = "DC_SBuy", DeluxeChest_BigBuy = "DC_BBuy";
    public const string WelcomeBack_Pip = "WB_P", WelcomeBack_Limit1 = "WB_L1", WelcomeBack_Limit2 = "WB_L2", WelcomeBack_Limit3 = "WB_L3",
        WelcomeBack_Limit4 = "WB_L4", WelcomeBack_Limit5 = "WB_L5";
    public const string SubscribeUpdateTime = "SubscribeUT", S_MA_ReceivedDate = "S_MA_RD";
}
