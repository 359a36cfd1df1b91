/*
 * Sends the requests for the time and for an anonymous login through Request, handing nothing back
 * to the caller.
 */
namespace Nimbrook;

public static partial class CloudFuncC
{
    public static void RequestTime() => Request(FuncName.GetTime);

    public static void UserLoginAnonymous() => Request(FuncName.UserLoginAnonymous);
}
