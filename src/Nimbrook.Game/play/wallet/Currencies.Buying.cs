namespace Nimbrook;

// Energy for gems: up to the brim, or a few more at any time.
public static partial class Currencies
{
    public static void ShowRefillEnergyDialog()
    {
        if (!IsFull(CurrencyID.Energy)) AskToBuyEnergy(LanguageManager.GetText("Script/Dialog_RefillChalices_Body"), CostToRefillEnergy, Event_EnergyRefillPurchaseRequested);
    }

    public static void ShowBoostEnergyDialog() =>
        AskToBuyEnergy(LanguageManager.GetText("Energy/Boost_Body").With(EnergyOfABoost), CostToBoostEnergy, Event_EnergyBoostPurchaseRequested);

    static void AskToBuyEnergy(string body, int cost, Func<bool> buy)
    {
        if (!CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: false)) return;

        MatchObjectDefinition.TryGetValue(PrefabDB.kPrefabName_Currency_Energy, out var jar);
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            LanguageManager.GetText("Script/Dialog_RefillChalices_Title"), body, CurrencyID.Premium, cost, jar, eventPlayerConfirmed: Confirmed), UILayer.Tip, hideOpenUI: false);

        void Confirmed()
        {
            int before = Energy;
            if (!buy() || UIPanel_ChooseLevel.Current.Alive() is not { } map) return;

            UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_EnergyInfo_new).Alive()?.ClickCloseBtnEvent();      // it stands before the map's own bar
            map.ShowNewEnergy(Energy - before);
        }
    }

    public static bool Event_EnergyRefillPurchaseRequested() => TryBuyEnergy(GetCurrencyCaps(CurrencyID.Energy) - Energy, CostToRefillEnergy);
    public static bool Event_EnergyBoostPurchaseRequested() => TryBuyEnergy(EnergyOfABoost, CostToBoostEnergy);

    /// <summary>Energy may have come back while the player was asked: then nothing is left to pay for.</summary>
    static bool TryBuyEnergy(int energy, int cost)
    {
        if (energy <= 0 || !CanAfford(CurrencyID.Premium, cost) || !Trade.Pay(CurrencyID.Premium, cost, GemSpendTo.BuyEnergy, () => Credit(CurrencyID.Energy, energy, forceAdd: true, "BUY_ENERGY"))) return false;

        AudioPlayer.PlaySound("SFX_RefillEnergy");
        Toast.ShowTip(LanguageManager.GetText("Script/RV_Chalice_GotDialog_Header").With(energy), InfoTextColorID.Green, Toast.TextTypeID.Text);
        return true;
    }
}
