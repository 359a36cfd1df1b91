using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>A book that introduces the brookling of the month.</summary>
public sealed class UIPanel_BattlePass_ElfIntroduce : PopupUIBase
{
    public Component_Vexa_DrawnObjectIcon IconItem = null!;
    public Clips BookAnimation = null!;
    public Label elfName = null!, elfDesc = null!;
    public Node BPBtn = null!;

    public override void InitPanel() => InitAsPopup(speed: UITweenSpeed.Slow);

    public override void OnRefresh()
    {
        BPBtn.IsOn = !BattlePassActivity.Instance.m_isPayGoldPass;
        string figure = BattlePassData.GetCustomRigel(BattlePassActivity.Instance.monthlyIndex);
        IconItem.Show(figure);
        if (MatchObjectDefinition.GetDefinition(figure) is { } kind) (elfName.Text, elfDesc.Text) = (kind.Name, kind.DescriptionShort_Base);
    }

    /// <summary>With a new season, once.</summary>
    public void PlayAnimator_Open()
    {
        LocalSaveManager.SetInt(Consts.BP_NewSeasonTip, 1);
        AudioPlayer.PlaySound("BpBook_Intro");
        BookAnimation.Play("open");
    }

    /// <summary>From the panel of the pass.</summary>
    public void PlayAnimator_TurnBP()
    {
        AudioPlayer.PlaySound("BpBook_Open");
        BookAnimation.Play("turn");
    }

    /// <summary>What the golden row gives of its kind. This page comes back afterwards.</summary>
    public void Event_DiscoveryCheck()
    {
        if (BattlePassActivity.Instance.GetRewardPayGoodDragon() is { } kind) ElvesBookView.OpenAt(kind);
    }

    public void Event_GetNow()
    {
        ClickCloseBtnEvent();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BattlePass_Purchase, UILayer.Popup, hideOpenUI: false);
    }
}
