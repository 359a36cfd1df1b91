namespace Nimbrook;

// Names of templates, layers, shop cards and panels, and the forms in which dates are kept.
public static partial class Consts
{
    public const string ElfPath_Dragon_Green_0 = "Dragon_Green_0", ElfPath_Dragon_Crimson_1 = "Dragon_Crimson_1_Root";
    public const string Horn = "DI_Item_Horn_1", JettyPiece = "DI_Tut_Rudder_1";
    public const string PremiumShop_Tag_LifeOneTimeCard = "LifeOneTime", PremiumShop_Tag_Subscription = "vip", PremiumShop_Tag_PrimaryPack = "Primary",
        PremiumShop_Tag_ConcentrateWork = "monthcard_plus";
    public const string UIPanel_ADTicket = "UIPanel_ADTicket";
    public const string DrawnObject_Goods_Ship = "Element_LootBall_Reward";
    public const string DemonShip = "DemonShip/DemonShip";
    public const string DemonIslandTutorArrow = "SceneWorldUI_Tap_Finger";
    public const string TimeFormat_second = "yyyyMMddHHmmss", TimeFormat_Day = "yyyyMMdd";
}
