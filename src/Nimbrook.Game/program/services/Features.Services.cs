namespace Nimbrook;

public static partial class Features
{
    static Feature Services() => new()
    {
        Answers =
        {
            [CloudFuncC.FuncName.UserLoginAnonymous] = new() { Done = static () => QuenbySdkListener.onWXLogSuccess("UserLoginAnonymous") },
            [CloudFuncC.FuncName.UserCheckName] = new() { Data = CloudFuncC.NameChecked, Failed = CloudFuncC.NameNotChecked },
            [CloudFuncC.FuncName.User_SetMsg] = new(),
            [CloudFuncC.FuncName.User_SetHourMsg] = new(),
            [CloudFuncC.FuncName.Manage_Keep] = new(),
        },
    };
}
