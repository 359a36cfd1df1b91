namespace Nimbrook;

public static class Once
{
    /// <summary>Calls it, and forgets it before: whatever happens meanwhile, it is not called again.</summary>
    public static void Call(ref Action? callback)
    {
        var waiting = callback;
        callback = null;
        waiting?.Invoke();
    }
}
