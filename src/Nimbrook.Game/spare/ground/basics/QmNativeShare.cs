namespace Nimbrook;

/// <summary>Hands a text to other programs: it waits in the clipboard.</summary>
public static partial class QmNativeShare
{
    public static void Share(string text) => App.Clipboard = text;
}
