namespace Nimbrook;

public static partial class Features
{
    static Feature Services() => new()
    {
        Answers =
        {
            [CloudFuncC.FuncName.UserLoginAnonymous] = new() { Done = static () => QuenbySdkListener.onWXLogSuccess("UserLoginAnonymous") },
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
        Tools =
        [
            new("ten minutes later", static () => Time.Ahead += TimeSpan.FromMinutes(10)),
            new("an hour later", static () => Time.Ahead += TimeSpan.FromHours(1)),
            new("a day later", static () => Time.Ahead += TimeSpan.FromDays(1)),
            new("a week later", static () => Time.Ahead += TimeSpan.FromDays(7)),
            new("a clip", static () => QuenbySdk.ShowRewardAd("Default", 1)),
            new("the help desk", static () => AIHelpC.ShowAIHelp("developer")),
        ],
        PlaceReady = static () =>
        {
            AIHelpC.AskForReplies();
            if (Game.ReadyShowLoginOutPanel) GameLoginC.ShowLoginOutPanel();
        },
    };
}
