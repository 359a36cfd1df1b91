using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>Sells the gold pass alone, with the greatest gift of its row.</summary>
public sealed class UIPanel_GoldPassCard : PopupUIBase
{
    public Component_Vexa_DrawnObjectIcon drawnObjectContainer = null!;
    public Label costLabel = null!;
    public Image buyBtn = null!;

    public override void InitPanel() => InitAsPopup(speed: UITweenSpeed.Slow, cycle: UICycleType.Cycle);

    public override void OnRefresh()
    {
        bool isOwned = BattlePassActivity.Instance.m_isPayGoldPass;
        drawnObjectContainer.Show(BattlePassActivity.Instance.GetRewardPay(BattlePassData.LEVEL_MAX)!.PrefabName);
        UIGlobal.SetButtonLook(buyBtn, costLabel, isOwned ? UIBtnType.Grey : UIBtnType.Yellow);
        costLabel.ShowPrice(BattlePassSystem.BillingID, isOwned ? LanguageManager.GetText("UI/Btn/Active") : null);
    }

    public void ClickBuyBtn()
    {
        if (!BattlePassActivity.Instance.m_isPayGoldPass) UIPanel_BattlePass_Purchase.BuyGoldPass();
        ClickCloseBtnEvent();
    }
}
