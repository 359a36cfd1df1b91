namespace Nimbrook;

public static partial class Features
{
    static Feature Services() => new()
    {
        Answers =
        {
            [CloudFuncC.FuncName.UserLoginAnonymous] = new() { Done = static () => QuenbySdkListener.onWXLogSuccess("UserLoginAnonymous") },
            [CloudFuncC.FuncName.UserCheckName] = new() { Data = CloudFuncC.NameChecked, Failed = CloudFuncC.NameNotChecked },
            [CloudFuncC.FuncName.Api_SeverNotice] = new() { Data = ServerNoticeC.Instance.ResponseNoticeSuccess, Failed = ServerNoticeC.Instance.ResponseNoticeFail },
            [CloudFuncC.FuncName.User_SetMsg] = new(),
            [CloudFuncC.FuncName.User_SetHourMsg] = new(),
            [CloudFuncC.FuncName.Manage_Keep] = new(),
        },
        EverySecond = static () =>
        {
            ServerNoticeC.Instance.CheckIfServerClose();
            CloudFuncC.TryPolling();
            TimeC.Server.AskAfterSleep();
        },
        PlaceReady = static () => { if (Game.ReadyShowLoginOutPanel) GameLoginC.ShowLoginOutPanel(); },
    };
}
