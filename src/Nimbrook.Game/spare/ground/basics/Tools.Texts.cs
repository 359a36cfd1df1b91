using System.Reflection;

namespace XUtils;

public static partial class Tools
{
    /// <summary>Calls a public method by the name that stands in the data of a tutorial; nothing when there is none.</summary>
    public static void InvokeMethod(object? objInstance, string methodName, params object?[]? parameters) =>
        objInstance?.GetType().GetMethod(methodName, BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static)?.Invoke(objInstance, parameters);

    /// <summary>What a sprite shows, without the rest of its page.</summary>
    public static Picture? textureFromSprite(Sprite sprite) => sprite.Picture;

    public static string getNumPartFromString(string str) => string.Concat(str.Where(char.IsAsciiDigit));
    public static string getLetterPartFromString(string str) => string.Concat(str.Where(sign => !char.IsAsciiDigit(sign)));
}
