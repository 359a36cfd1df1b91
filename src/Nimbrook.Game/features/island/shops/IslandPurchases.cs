namespace Nimbrook;

// What is marked when something for the island was bought. The goods have been given.

public static partial class Component_Vexa_IslandMenu
{
    public static void BuySucceedCallBack(int billingId) => NotBuilt.Yet("the shop for vigour");
}

public sealed partial class UIPanel_VigorValuePack
{
    public static void Open() => NotBuilt.Yet("the great pack of vigour");
    public static void BuySucceedCallBack() => NotBuilt.Yet("the great pack of vigour");
}

public sealed partial class UIPanel_VigorSupplyPack
{
    public static void BuySucceedCallBack() => LocalSaveManager.SetInt(Consts.DIM_DailyShowBuy, 1);
}

public sealed partial class UIPanel_WorkdayVigorPack
{
    public static void BuySucceedCallBack() => LocalSaveManager.SetInt(Consts.DIM_WorkdayShowBuy, 1);
}

public sealed partial class UIPanel_WeekendVigorPack
{
    public static void BuySucceedCallBack() => LocalSaveManager.SetInt(Consts.DIM_WeekendShowBuy, 1);
}

public sealed partial class UIPanel_QuickBuildPack
{
    public static void BuySucceedCallBack() => LocalSaveManager.SetInt(Consts.DIM_QuickShowBuy, 1);
}

public sealed partial class UIPanel_EnergyShop
{
    /// <summary>Also where something costs more vigour than the player has.</summary>
    public static void Open() => NotBuilt.Yet("the shop for vigour");
}
