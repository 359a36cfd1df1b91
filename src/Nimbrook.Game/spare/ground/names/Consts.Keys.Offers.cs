/*
 * Fixed texts for lookups, compiled in as constants; the values are shortened forms.
 */
namespace Nimbrook;

public static partial class Consts
{
    public const string ET_ItemBuyIndex = "ET_Index", ET_DayTime = "ET_Time";
    public const string DeluxeNewbieChest_Popup = "DNC_P";
    public const string SubscribeUpdateTime = "SubscribeUT";
}
