/*
 * Fixed key texts; EG_LastTime stands for "EG_Time", not its own name.
 */
namespace Nimbrook;

public static partial class Consts
{
    public const string EG_LastTime = "EG_Time", EG_Purchased = "EG_Purchased";
}
