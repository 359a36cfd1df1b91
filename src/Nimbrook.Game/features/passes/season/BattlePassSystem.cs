using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>What the season pass shows of itself: its panels, and what flies to its bar. It decides nothing.</summary>
public static class BattlePassSystem
{
    public const int BillingID = Billing.BattlePassBillindIDDefault, BillingIDGold = Billing.BattlePassBillindIDGold;

    const string Bar = "BattlePassBar";
    const int IconsOfStep = 3;
    const float SecondsOfFlight = 1.2f, SecondsUntilThanks = 0.3f;

    internal static readonly int[] PassBillingIds = [BillingID, BillingIDGold, Billing.BattlePassBillindIDTest1, Billing.BattlePassBillindIDTest2];

    static double lastStep;                             // of a chain of merges only the first step is shown

    public static UIPanel_BattlePass? uiPanel_BattlePass => UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_BattlePass) as UIPanel_BattlePass;

    public static void ClickBattlePassBtn()
    {
        CompetitionSeason.Instance.UpdateSeason();
        if (uiPanel_BattlePass is { } open) UIManager.Instance.OpenUIPanel(open);
        else UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass);
        TrackOffer(QmAnalyticsHelper.ActionType.Show);
    }

    public static void TrackOffer(QmAnalyticsHelper.ActionType action)
    {
        foreach (int id in (int[])[BillingID, BillingIDGold]) QmAnalyticsHelper.TrackBillStatistics("BattlePass", action, Billing.GetBillingTitle($"{id}"), $"{id}");
    }

    /// <param name="icons">Their names are the ends of the keys of the tasks.</param>
    internal static void ShowTask(Node icons)
    {
        string task = BattlePassActivity.Instance.NextLevelData?.levelTasklocKeyText ?? "/Done";
        foreach (var icon in icons.Children) icon.IsOn = task.EndsWith("/" + icon.Name, StringComparison.Ordinal);
    }

    /// <summary>Something has counted for the next level.</summary>
    internal static void ShowStep(DrawnObject thing)
    {
        if (Time.RealNow - lastStep < SecondsOfFlight / 2 || !Game.InHomeCampArea) return;

        lastStep = Time.RealNow;
        if (UIPanel_MainPanel.Current?.Button(Bar) is not { IsShown: true } bar)
        {
            UIPanel_MainPanel.ShowPoint(Bar, UICollectEffectType.BattlePass, thing, 1);
            return;
        }

        UICollectEffect.StartPlay(
            UICollectEffectType.BattlePass, new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(thing.DrawnCenter)), 0), bar.WorldPosition, IconsOfStep,
            () => bar.Alive()?.Get<UI_BattlePass_Bar>().Alive()?.Arrive());
    }

    /// <summary>The player has reached a level by playing. One word tells of it, and its gift hops onto the land when the merge is over; elsewhere it waits on the way.</summary>
    internal static async Task BringGift()
    {
        await Wait.Seconds(SecondsOfFlight);
        var pass = BattlePassActivity.Instance;
        bool isGiven = false;
        await GoodsShipManager.Instance.LetHop(() =>
        {
            isGiven = Game.InHomeCampArea && !UIManager.HasUI() && pass.ReceiveAll(isAsked: false) != null;
            return Task.CompletedTask;
        });
        if (isGiven)
            UIManager.ShowUIFloatingText($"{LanguageManager.GetText("Board/BattlePassBar")}: {LanguageManager.GetText("Season/Reached").With(pass.m_curentLevel)}");
    }

    internal static void CelebrateLevel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_ShowReward, UILayer.PopupNear, hideOpenUI: false);

    public static void IntroduceElf()
    {
        if (LocalSaveManager.GetInt(Consts.BP_NewSeasonTip, 0) == 0)
            UIManager.Instance.OpenUIPanel(
                Consts.UIPanel_BattlePass_ElfIntroduce, UILayer.PopupNear, hideOpenUI: false,
                success: static panel => (panel as UIPanel_BattlePass_ElfIntroduce).Alive()?.PlayAnimator_Open());
    }

    /// <summary>Billing has not finished yet: what is shown comes after it.</summary>
    internal static void ShowPurchase(Action? next) => DelayInvoke.DelayDo(() =>
    {
        AudioPlayer.PlaySound("BpBook_LightBurst");
        Once.Call(ref UIPanel_BuyBP_Tips.BuyBPTipsCallBack);
        next?.Invoke();
    }, SecondsUntilThanks);

    internal static void ShowNewBadge() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_LevelUpgrade, UILayer.Tip, hideOpenUI: false);

    internal static void ShowWay()
    {
        if (!uiPanel_BattlePass) ClickBattlePassBtn();
    }

    /// <summary>They came with the VIP pass.</summary>
    internal static void ShowNewLevels()
    {
        ShowWay();
        CelebrateLevel();
    }
}
