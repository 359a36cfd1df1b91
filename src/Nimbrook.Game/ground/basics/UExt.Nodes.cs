/*
 * Both calls do nothing for an object that is null or destroyed.
 */
namespace Nimbrook;

public static partial class UExt
{
    public static void TrySetActive(this Node? go, bool active)
    {
        if (go) go.IsOn = active;
    }

    public static void DestroySelf(this Thing? o)
    {
        if (o) o.Destroy();
    }
}
