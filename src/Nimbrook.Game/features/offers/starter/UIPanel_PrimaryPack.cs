namespace Nimbrook;

/// <summary>The pack of the ladder whose turn it is. It flies into its button when the player leaves it.</summary>
public sealed partial class UIPanel_PrimaryPack : PackPanel
{
    static int RandomRigelIndex = -1;               // another one says hello each time

    // filled by the template
    public Label title = null!, DiscountTimes = null!, BuyBtnPrice = null!;
    public Image heap = null!;
    public List<UICommonIconItem> icons = [];
    public List<Node> Upgrades = [], illustrations = [];
    public Node buyBtn = null!, onItsWay = null!, timeLeft = null!;

    LadderPack? pack;
    bool isBought;

    protected override bool IsOffered => pack != null && pack == Current;
    protected override DateTime Ends => TurnEnds;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);
    }

    public override void OnShowBegin()
    {
        if ((pack = Current) == null) return;

        title.Text = LanguageManager.GetText(pack.Title);
        DiscountTimes.ShowWorth(pack.BillingId, BasePackManager.MoreThan(pack.Worth));
        BuyBtnPrice.ShowPrice(pack.BillingId);
        heap.ShowFitted(heaps[Progress], 300);
        icons.ShowGoods(pack.GetGoods());
        timeLeft.IsOn = TurnEnds != DateTime.MaxValue;
        bool isNew = LocalSaveManager.GetInt(Consts.PP_LastBillingID, 0) != pack.BillingId;
        foreach (var mark in Upgrades) mark.IsOn = isNew;
        LocalSaveManager.SetInt(Consts.PP_LastBillingID, pack.BillingId);
        RandomRigelIndex = (RandomRigelIndex < 0 ? Globals.RandomInt(0, illustrations.Count - 1) : RandomRigelIndex + Globals.RandomInt(1, illustrations.Count - 1)) % illustrations.Count;
        for (int i = 0; i < illustrations.Count; i++) illustrations[i].IsOn = i == RandomRigelIndex;
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        onItsWay.IsOn = Billing.HasOpenOrder(pack!.BillingId);
        buyBtn.IsOn = !onItsWay.IsOn;
    }

    public void Event_BuyClicked() => Buy(pack!.BillingId, pack.GetGoods(), [.. icons.Select(static icon => icon.Node)]);

    protected override void OnBought()
    {
        isBought = true;
        Icon_BasePack.RefreshState();
        if (isShowUI) ClickCloseBtnEvent();
    }

    public override void HidePopupTween()
    {
        base.HidePopupTween();
        if (!isBought && _mainContainer.Alive() is { } moving && UIPanel_MainPanel.Current?.Button(ButtonName) is { IsShown: true } button)
            Tween.Move(moving, button.WorldPosition, HideTweenTime, world: true);
    }
}
