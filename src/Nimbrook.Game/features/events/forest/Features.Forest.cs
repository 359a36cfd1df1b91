namespace Nimbrook;

public static partial class Features
{
    static Feature Forest() => new()
    {
        Tables = [new("way through the wood", ForestConfig.LoadForestConfig), new("who lives in the wood", ForestPrefabConfig.LoadForestPrefabConfig)],
        ReadMarks = ForestManager.Instance.InitSystem,
        Records = [new("run through the wood", ForestManager.Instance.InitSystem, Reports: LoadScriptID.ForestConfig)],
        HasSome = static kind => ForestPrefabConfig.WoodOf(kind.PrefabName) is { } wood ? ForestLook.NameOf(wood) : null,
        Buttons =
        [
            new("ForestBtn", HudRow.Offers)
            {
                Shelf = Shelf.Events,
                IsOnlyToSee = true,
                Order = 5,
                IconNow = static () => ForestLook.LandOf(ForestManager.Instance.CurForestEvent?.type ?? ForestType.None),
                Tapped = UIPanel_Forest_Enter.Open,
                After = TutorStep.Tip_Forest,
                TitleNow = static () => ForestManager.Instance.CurForestEvent is { } wood ? ForestLook.NameKey(wood.type) : "",
                Shows = static place => place.IsAHomeArea && ForestManager.Instance.IsRunning && ForestManager.Instance.CheckForestOpen(),
                News = static () => ForestManager.Instance.IsFree || ForestManager.Instance.IsContinue ? HudButton.Mark : 0,
                Ends = static () => TimeC.Cn.FromUnixTime(ForestManager.Instance.CurForestEvent?.endSecTime ?? 0),
            },
            new("ForestGoneBtn", HudRow.Offers)                 // with what a run had won whose wood has gone
            {
                Shelf = Shelf.Today, ComesFirst = true, Icon = "basket_front", TitleNow = static () => "Forest/Home", Task = static () => LanguageManager.GetText("Forest/InTheBarge"),
                Tapped = UIPanel_Forest_FinishReward.SetReissueRewards, TakeAll = static () => ForestManager.Instance.TakeHome(RunEnd.Reissue),
                Shows = static place => place.IsAHomeArea && ForestManager.Instance.LastRewardDic.Count > 0, News = static () => HudButton.Mark,
            },
        ],
        Lessons = { [TutorStep.Tip_Forest] = Lesson.When(static () => ForestManager.Instance.IsRunning && ForestManager.Instance.CheckForestOpen()) },
        PlaceReady = ForestManager.Instance.RequestForestConfigs,
        EveryMinute = static () => { if (Game.InAHomeArea) ForestManager.Instance.RequestForestConfigs(); },
        Tools =
        [
            new("wood: call the hushling", ForestManager.Instance.CallHushling),
            new("wood: 5 steps further", static () => ForestManager.Instance.Jump(5)),
            new("wood: free again", ForestManager.Instance.ForgetDay),
            new("wood …", static () => DeveloperPage.List("Woods", [.. ForestLook.Woods.Select(static wood => new DeveloperTool(ForestLook.NameOf(wood), () => ForestManager.Instance.Bring(wood)))])),
        ],
        Gallery =
        [
            new(nameof(UIPanel_Forest_Enter), static () => Stand(Consts.UIPanel_Forest_Enter, 0)),
            new(nameof(UIPanel_Forest_Activity), static () => Stand(Consts.UIPanel_Forest_Activity, 7)),
            new(nameof(UIPanel_Forest_50Reward), static () => Stand(Consts.UIPanel_Forest_50Reward, 49)),
            new(nameof(UIPanel_Forest_SecondConfirm), static () => Stand(Consts.UIPanel_Forest_SecondConfirm, 12)),
            new(nameof(UIPanel_Forest_GemConfirm), static () => Stand(Consts.UIPanel_Forest_GemConfirm, 4)),
            new(nameof(UIPanel_Forest_FinishReward), static () =>
            {
                Stand("", 30);
                if (ForestManager.Instance.TakeHome(RunEnd.Finished) is { } goods) UIPanel_Forest_FinishReward.Show(goods, RunEnd.Finished);
            }),
        ],
    };

    /// <param name="steps">Of a run; 0: none has begun.</param>
    static void Stand(string panel, int steps)
    {
        ForestManager.Instance.Bring(ForestType.ForestSakura);
        if (steps > 0)
        {
            ForestManager.Instance.StarGame();
            ForestManager.Instance.Jump(steps);
        }
        if (panel != "") UIManager.Instance.OpenUIPanel(panel);
    }
}
