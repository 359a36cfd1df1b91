namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string UIPanel_DailyTask = "Prefabs/Vexa/PremiumShop/UIPanel_DailyTask";
}
