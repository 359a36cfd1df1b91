namespace Nimbrook;

public static partial class UExt
{
    /// <summary>Shows or hides the node of a component that may be gone.</summary>
    public static bool SetActive(this Component? com, bool flag)
    {
        if (!com) return false;

        com.Node.IsOn = flag;
        return true;
    }

    public static void TrySetActive(this Node? go, bool active)
    {
        if (go) go.IsOn = active;
    }

    public static void DestroySelf(this Thing? o)
    {
        if (o) o.Destroy();
    }
}
