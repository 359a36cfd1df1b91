namespace Nimbrook;

/// <summary>More time for gems, the first time for nothing. Whoever refuses when there is none left begins the round anew.</summary>
public sealed partial class Component_Vexa_ModalBuyTime : PopupUIBase
{
    public Label title = null!, TimeAddedLabel = null!, GemCostLabel = null!, refusal = null!;
    public Label usualPrice = null!;                    // struck out
    public Node SpecialFreeBadge = null!, price = null!, take = null!;   // the last: the word before the price

    static ChallengeLevelController Clock => ChallengeLevelController.Instance;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
    }

    partial void ShowFilm();

    public override void OnShowBegin()
    {
        ShowFilm();
        int cost = Clock.GetTimeBoostCost();
        title.Text = LanguageManager.GetText(ChallengeLevelController.IsTimeUp ? "Challenge/TimeUp" : "Challenge/MoreTime");
        refusal.Text = LanguageManager.GetText(ChallengeLevelController.IsTimeUp ? "Challenge/BeginAnew" : "Script/Button_Cancel");
        TimeAddedLabel.Text = TextOf((int)ChallengeLevelController.GetTimeAwarded());
        SpecialFreeBadge.IsOn = usualPrice.Node.IsOn = cost == 0;
        usualPrice.Text = $"[s]{ChallengeLevelController.PriceOfTime}[/s]";
        price.IsOn = cost > 0;
        take.Position = take.Position with { X = cost > 0 ? -52 : 0 };
        GemCostLabel.Text = $"{cost}";
        Currencies.MarkPrice(GemCostLabel, Currencies.CanAfford(CurrencyID.Premium, cost));
    }

    internal static string TextOf(int seconds)
    {
        if (seconds < 60) return LanguageManager.GetText("Script/GetTime_HowMuch").With(seconds);

        return LanguageManager.GetText(seconds % 60 == 0 ? "Script/GetTime_HowMuch_JustMinutes" : "Script/GetTime_HowMuch_MinutesSeconds").With(seconds / 60, seconds % 60);
    }

    /// <summary>With too few gems it stays.</summary>
    public void OnConfirm()
    {
        if (Clock.OnExtraTimePurchased()) UIManager.Instance.CloseUIPanel(this);
    }

    /// <summary>Also by Escape and by a tap beside.</summary>
    public override void ClickCloseBtnEvent()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (Game.Instance.CurrentLevel?.Data is { } challenge) QmAnalyticsHelper.TrackFailure(challenge);
        Clock.OnExtraTimeCancelled();
    }
}
