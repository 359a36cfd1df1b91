namespace XUtils;

public static partial class Tools
{
    /// <summary>As the publisher's services write it, without signs that mean something in an address.</summary>
    public static string EncodeParams(string input) => QuenbySdk.EncodeParams(input).Replace('+', '-').Replace('/', '_').Replace("=", "");
}
