namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_CommonPack2 = "Prefabs/Vexa/PackUI/Common/UIPanel_CommonPack2",
        UIPanel_SecondConfirm = "Prefabs/Vexa/PremiumShop/UIPanel_SecondConfirm";
}
