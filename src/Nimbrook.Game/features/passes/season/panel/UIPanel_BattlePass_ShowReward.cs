using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>Celebrates a new level: first its free gift, then its golden one, which nobody is asked to buy in the last days. Afterwards the season's way opens, and the boat sails on.</summary>
public sealed class UIPanel_BattlePass_ShowReward : PopupUIBase
{
    const float SecondsOfPage = 1, SecondsUntilBang = 0.5f;

    public Label Title_Free = null!;
    public Node Title_Vip_Buy = null!, Title_Vip_NoBuy = null!, receiveTip = null!, goBuyBtn = null!, clickContinue = null!, clickNoThanks = null!, cushion = null!, stump = null!;
    public UICommonIconItem Icon = null!;
    public Clips Animator = null!;

    int page;
    double readyAt;
    bool isGoBuy;

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        Title_Free.Text = LanguageManager.GetText("Season/Reached").With(Pass.m_curentLevel);
        Turn(to: 0);
    }

    void Turn(int to)
    {
        page = to;
        readyAt = Time.RealNow + SecondsOfPage;
        bool isOffer = page == 1 && !Pass.m_isPayGoldPass;
        var gift = page == 0 ? Pass.GetRewardNormal(Pass.m_curentLevel)! : Pass.GetRewardPay(Pass.m_curentLevel)!;
        Icon.Show(gift);
        (stump.IsOn, cushion.IsOn) = (page == 0, page == 1);
        (receiveTip.IsOn, clickContinue.IsOn, goBuyBtn.IsOn, clickNoThanks.IsOn) = (!isOffer, !isOffer, isOffer, isOffer);
        (Title_Vip_Buy.IsOn, Title_Vip_NoBuy.IsOn) = (page == 1 && !isOffer, isOffer);
        Animator.Play("appear");
        DelayInvoke.DelayDo(static () => AudioPlayer.PlaySound("BpBook_FangPao"), SecondsUntilBang);
    }

    public override void TapBeside()
    {
        if (Time.RealNow < readyAt) return;
        if (page == 0 && (Pass.m_isPayGoldPass || !CompetitionSeason.Instance.IsEnding)) Turn(to: 1);
        else ClickCloseBtnEvent();
    }

    public void Event_OnGetNowClicked()
    {
        if (Time.RealNow < readyAt) return;

        isGoBuy = true;
        ClickCloseBtnEvent();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_Purchase, UILayer.Popup, hideOpenUI: false);
    }

    public override void OnHideEnd()
    {
        if (!isGoBuy) BattlePassSystem.ShowWay();
    }
}
