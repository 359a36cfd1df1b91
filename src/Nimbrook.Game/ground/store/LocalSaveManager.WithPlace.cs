namespace Nimbrook;

// Small values that belong to what lies on the board or in the wallet. They are readable at once, and reach the store in the transaction that
// stores the place: whatever ends the program, both are of the same moment.
public static partial class LocalSaveManager
{
    static readonly Dictionary<string, object> waiting = [];

    /// <summary>Whoever needs them soon asks for a save of the place.</summary>
    public static void SetWithPlace(string key, string value) => Put(key, value);
    public static void SetWithPlace(string key, int value) => Put(key, value);
    /// <summary>A long one, made when it is read or written.</summary>
    public static void SetWithPlace(string key, Func<string> value) => Put(key, value);

    static void Put(string key, object value)
    {
        changing?.Invoke(key);
        waiting[key] = value;
    }

    internal static IReadOnlyDictionary<string, object> Waiting => waiting;

    /// <summary>Another player's place follows.</summary>
    internal static void ForgetWaiting() => waiting.Clear();
}
