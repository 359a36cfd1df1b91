namespace Nimbrook;

public static partial class CloudFuncC
{
    public static void RequestTime() => Request(FuncName.GetTime);
}
