namespace Nimbrook;

// From the tap on golden mist to the open land.
public sealed partial class ExLandC
{
    const float SecondsUntilShopAnswers = 1;                // until it has opened or taken the order, a second press buys nothing

    double nextPress;

    /// <summary>Somebody taps the mist of land that is for sale.</summary>
    /// <param name="isGoalComplete">The camp glows brightly enough to buy it.</param>
    public void TryShowPremiumLandFogGoalInfoPanel(bool isGoalComplete, string premiumLandId)
    {
        if (LandIsUnlock(premiumLandId) || Find(premiumLandId) is not { } land) return;

        if (GameCfgC.IsBlockPayment() && land.BillingId > 0)
            UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button("", LanguageManager.GetText("RichLand/NotYet"), LanguageManager.GetText("Script/Button_Okay")));
        else if (LuckyPackManager.Instance.IsOpen && LuckyPackManager.Instance.GetLandSaveID() == premiumLandId) LuckyPackManager.Instance.TryOpenPanel();
        else UIManager.Show(new UIPanelData_PremiumLand(premiumLandId, isGoalComplete), hideOpenUI: false);
    }

    /// <summary>Somebody taps its mist.</summary>
    internal void Offer(Component_FogArea mist)
    {
        if (UI_TutorManager.Instance.IsTutoring()) return;

        var land = Under(mist)!;
        TryShowPremiumLandFogGoalInfoPanel(mist.HasEnough, land.SaveId);
        if (mist.HasEnough && Game.InHomeCampArea && land.BillingId > 0) BasePackManager.Track($"{land.Goal}", QmAnalyticsHelper.ActionType.Open, land.BillingId);
    }

    /// <summary>At its usual price.</summary>
    public void Purchase(string landSaveId) => Buy(Find(landSaveId), isLucky: false);

    /// <summary>At the price of the lucky pack.</summary>
    public void PurchaseLucky(LandId landId) => Buy(Find(landId), isLucky: true);

    void Buy(Land? land, bool isLucky)
    {
        if (land == null || LandIsUnlock(land.SaveId)) return;

        Count("purchase", land);
        if (land.BillingId == 0) BuyForGems(land, GetGemPrice(origin: !isLucky, land.Id), isLucky);
        else if (IsOnItsWay(land)) Toast.ShowTip(LanguageManager.GetText("Packs/OnItsWay"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        else if (Time.RealNow >= nextPress)
        {
            if (isLucky) Billing.SellUntil(LuckyPackManager.Ends, land.LuckyBillingId);
            Pay(isLucky ? land.LuckyBillingId : land.BillingId);
        }
    }

    void Pay(int billingId)
    {
        nextPress = Time.RealNow + SecondsUntilShopAnswers;
        Billing.Instance.MainPayWithCallBack(billingId, null, ShowBought);
    }

    void BuyForGems(Land land, int price, bool isLucky)
    {
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;
        if (Trade.Buy(CurrencyID.Premium, price, [], RewardFromType.Default, Take) != TradeResult.Done) return;

        if (land.Id == LandId.GemLand1 && !isLucky) QmAnalyticsHelper.Sdk_TrackEvent("buy_premiumland4", null, ignoreMonitor: false);
        ShowBought();

        bool Take()
        {
            if (LandIsUnlock(land.SaveId)) return false;

            ShopSaveManager.TryBuyLand(land.SaveId);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemLand, price);
            if (isLucky) LuckyPackManager.Instance.AnyPaySuccessWithGem();
            return true;
        }
    }

    /// <summary>A land that the lucky pack sold is paid. Packs of the catalogue tell it themselves.</summary>
    public static void OnPaySuccess(int billingId, List<GoodsData> goods) => ShopSaveManager.TryBuyLand(Array.Find(Lands, land => land.LuckyBillingId == billingId)!.SaveId);

    static void ShowBought()
    {
        UIManager.Instance.CloseAllUI();
        OpenBought();
        Icon_BasePack.RefreshState();
    }

    /// <summary>Each second, when nothing stands before the board: land may have been paid in a level, or its order was granted after a new start.</summary>
    internal static void OpenBoughtWhenSeen()
    {
        if (!UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring()) OpenBought();
    }

    /// <summary>The mist of the first land that is the player's and still covered lifts before his eyes.</summary>
    static void OpenBought()
    {
        if (Game.GameState != GameStateID.InLevel
            || !Game.InHomeCampArea && !Game.InDemonIsland
            || Game.Instance.CurrentLevel is not { m_state: LevelStateID.Playing }
            || Board.Instance.m_fogMap is not { } mist)
            return;

        foreach (var area in mist.FogAreas.Values)
            if (!area.m_inCompletionPhase && area.IsAnyPremiumType && Under(area) is { } land && Instance.LandIsUnlock(land.SaveId))
            {
                Count("purchase_success", land);
                CameraManager.Instance.SwoopTo(area.m_drawnObject.Position2D);
                area.Unfog();
                return;
            }
    }
}
