namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string
        UIPanel_SevenDayPack = "Prefabs/Vexa/Activity/UIPanel_SevenDayPack",
        UIPanel_SevenDayTask = "Prefabs/Vexa/Activity/UIPanel_SevenDayTask";

    public const string CKey_SevenDayTask_Ohter = "CK_sdt_o", CKey_SevenDayTask_StartTime = "CK_sdt_st", CKey_SevenDayTask_Task = "CK_sdt_t",
        CKey_SevenDayPack_BuyRecord = "CK_sdp_br";
}
