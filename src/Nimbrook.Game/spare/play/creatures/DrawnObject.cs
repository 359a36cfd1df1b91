/*
 * Holds one dragon power headline style, shared by all drawn objects because it is static.
 */
namespace Nimbrook;

public partial class DrawnObject
{
    public static DragonPowerHeadlineStyleID DragonPowerHeadlineStyle;
}
