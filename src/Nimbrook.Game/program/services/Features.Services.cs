/*
 * Gathers the backend's share of the features. CloudFuncC builds its table of hearers from these
 * answers and looks a function up there unless CloudAsk takes the answer. An entry without
 * handlers still counts: it accepts a good answer quietly, where a function with no entry fails on
 * missing data or is warned about.
 */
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
            Later("ten minutes later", TimeSpan.FromMinutes(10)),
            Later("an hour later", TimeSpan.FromHours(1)),
            Later("a day later", TimeSpan.FromDays(1)),
            Later("a week later", TimeSpan.FromDays(7)),
            new("a clip", static () => QuenbySdk.ShowRewardAd("Default", 1)),
            new("the help desk", static () => AIHelpC.ShowAIHelp("developer")),
        ],
        PlaceReady = static () =>
        {
            AIHelpC.AskForReplies();
            // Set when a repeated log-in was noticed before the main panel had been reset; the
            // panel held back then is shown now.
            if (Game.ReadyShowLoginOutPanel) GameLoginC.ShowLoginOutPanel();
        },
    };

    static DeveloperTool Later(string name, TimeSpan time) => new(name, () =>
    {
        // Uses add up: an hour chosen twice is two hours ahead.
        Time.Ahead += time;
        Endings.TrustsClock = true;
    });
}
