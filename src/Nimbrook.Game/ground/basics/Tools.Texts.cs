using System.Reflection;

namespace XUtils;

public static partial class Tools
{
    /// <summary>Calls a public method by the name that stands in the data of a tutorial; nothing when there is none.</summary>
    public static void InvokeMethod(object? objInstance, string methodName, params object?[]? parameters) =>
        objInstance?.GetType().GetMethod(methodName, BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static)?.Invoke(objInstance, parameters);

    /// <summary>From "Coin,5;Gem,2|Star,1". What has no number is left out.</summary>
    public static List<RewardItemSystem.RewardID> GetRewardIDs(string? str)
    {
        var rewards = new List<RewardItemSystem.RewardID>();
        string[] parts = (str ?? "").Split(',', ';', '|');
        for (int i = 1; i < parts.Length; i += 2)
            if (int.TryParse(parts[i], out int count) && count != 0) rewards.Add(new(parts[i - 1], count));
        return rewards;
    }

    /// <summary>As the publisher's services write it, without signs that mean something in an address.</summary>
    public static string EncodeParams(string input) => QuenbySdk.EncodeParams(input).Replace('+', '-').Replace('/', '_').Replace("=", "");

    /// <summary>What a sprite shows, without the rest of its page.</summary>
    public static Picture? textureFromSprite(Sprite sprite) => sprite.Picture;

    public static string getNumPartFromString(string str) => string.Concat(str.Where(char.IsAsciiDigit));
    public static string getLetterPartFromString(string str) => string.Concat(str.Where(sign => !char.IsAsciiDigit(sign)));
}
