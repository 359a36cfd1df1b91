namespace Brevin.Cloud;

public static partial class CloudStorage
{
    /// <summary>With the game's rules: it wants to hear of refusals, of a lost log-in and of a stopped server.</summary>
    public static void CallFunctionToGame(string action, Dictionary<string, object?>? contentMap, Action<string, string> onSuccess, Action<string> onFail) =>
        CallFunction(action, contentMap, onSuccess, onFail, toGame: true);
}
