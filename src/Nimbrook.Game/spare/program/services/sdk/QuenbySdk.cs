namespace Nimbrook;

public static partial class QuenbySdk
{
    public static void OnExit() => Open("onQuit");
    public static void OnKill() => Open("onKill");

    public static string CalculateMD5Hash(string input) => MD5Tool.CalculateMD5Hash(input);
}
