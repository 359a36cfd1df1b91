namespace Nimbrook;

/// <summary>Gems for somebody who has lost something through no fault of his own. Once, however it is closed.</summary>
public sealed class Component_Vexa_UIPanel_CompensateTips : PopupUIBase
{
    const string ReceiveGem = "V23_OreCompensate";
    const int Usually = 200, ForBuyers = 500;           // those who have bought the removal of adverts

    public Label gem_Count = null!;

    public static bool WasReceived => LocalSaveManager.GetInt(ReceiveGem, 0) == 1;

    static int GemReward => LocalDB.adRemoved ? ForBuyers : Usually;

    public override void InitPanel() => InitAsPopup();
    public override void OnRefresh() => gem_Count.Text = $"×{GemReward}";

    public override void ClickCloseBtnEvent()
    {
        if (!WasReceived && !OfferClaim.Run(Give)) return;

        base.ClickCloseBtnEvent();
    }

    static void Give()
    {
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, GemReward, isNewGame: false, forceAdd: true, ReceiveGem);
        LocalSaveManager.SetInt(ReceiveGem, 1);
    }
}
