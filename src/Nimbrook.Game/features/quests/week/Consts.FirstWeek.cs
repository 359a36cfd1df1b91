namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string
        UIPanel_SevenDayPack = "Prefabs/Vexa/Activity/UIPanel_SevenDayPack",
        UIPanel_SevenDayTask = "Prefabs/Vexa/Activity/UIPanel_SevenDayTask";
}
