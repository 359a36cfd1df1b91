namespace Nimbrook;

// What the challenge shows of itself. It decides nothing.
public sealed partial class MiniBattlePassSystem
{
    const string Button = "MiniBattlePassBtn";
    const float SecondsOfFlight = 1.2f;

    static readonly string[] kindNames = Enum.GetNames<UI_DiamondShop_Btn.MiniBPType>();

    bool isLookComing;

    /// <summary>On its card: what there is to do, or when there will be.</summary>
    internal string TaskText => VerifyForecast ? LanguageManager.GetText("Challenge/BeginsIn").With(TimeLeftString) : HasBegun ? ((IHalfWeekPass)this).ToNext : LanguageManager.GetText($"Board/{Button}/Do");

    /// <summary>To the challenge, or to what is told about it before it begins.</summary>
    public void Open()
    {
        LocalSaveManager.SetInt(Consts.MBP_MainPanelBtnClickedBefore, 1);
        CheckReclaim();
        if (IsNoticeTime) UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeChallenge_Notice);
        else OpenMainPanel(auto: false);
    }

    public void OpenMainPanel(bool auto, ShowUIType how = ShowUIType.AddFirst)
    {
        CheckReclaim();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeChallenge, showUIType: how);
        QmAnalyticsHelper.TrackBillStatistics("MergeChallenge", auto ? QmAnalyticsHelper.ActionType.AutoOpen : QmAnalyticsHelper.ActionType.Open, Billing.GetBillingTitle($"{BillingId}"), $"{BillingId}");
    }

    /// <param name="pictures">Their names are the beginnings of what it can be about.</param>
    public void ShowKind(Node pictures)
    {
        string kind = kindNames[(int)GetMiniBPType];
        foreach (var picture in pictures.Children) picture.IsOn = kind.StartsWith(picture.Name, StringComparison.Ordinal);
    }

    void ShowPoints(DrawnObject thing, int score)
    {
        if (UIPanel_MainPanel.Current?.Button(Button) is { IsShown: true } button) button.Get<UI_MiniBattlePass_Btn>()!.Fly(thing, score);
        else UIPanel_MainPanel.ShowPoint(Button, UICollectEffectType.MiniBattlePass, thing, score);
    }

    /// <summary>First the player sees what he has done.</summary>
    async void LookSoon()
    {
        if (isLookComing) return;

        isLookComing = true;
        await Wait.Seconds(SecondsOfFlight);
        isLookComing = false;
        if (IsOpen && Game.InAHomeArea) PaymentPackManager.Instance.TryOpenPanelAuto_MergeChallenge(GetLevelByScoreNow());
    }

    /// <summary>In the step in which billing gives what was paid for.</summary>
    public void BuySucceed()
    {
        isBuyVip = true;
        Endings.NoteBought(BillingId, Consts.MBP_VIPBuy);
        LocalSaveManager.SetInt(Consts.MBP_VIPBuy, 1);
        Changes++;
        TellEvent("purchase_vip");
        DelayInvoke.DelayDo(static () => Once.Call(ref UIPanel_BuyMiniBP_Tips.BuyMiniBPTipsCallBack), 0);
    }

    public void OfferVip(string how)
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BuyMiniBP_Tips, UILayer.MostTop, hideOpenUI: false);
        TellEvent(how);
    }

    internal void TellEvent(string name, string value = "1") =>
        QmAnalyticsHelper.TrackEvent("gems_battlepass", $"{name},{value},gems_battlepass_id,{GetMiniBPType},{QmAnalyticsHelper.premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? "1" : "0")}");
}
