namespace Nimbrook;

/// <summary>A castle that rests: its stars, what it will give, and when.</summary>
public sealed class UIPanel_Castle : PopupUIBase
{
    sealed class Data(CastleObject castle) : PopupUIBaseData
    {
        public readonly CastleObject Castle = castle;
    }

    const float SizeOfNextStar = 1.3f;

    // filled by the template
    public Label label_Title = null!, label_Step = null!, label_time = null!, label_Func = null!;
    public UICommonIconItem targetPic = null!, obj_rewardItem = null!;
    public List<Node> ratioStarsBG = [];
    public List<Image> ratioStars = [];
    public Slider slider_ratio = null!;
    public Node waits = null!, ready = null!, btn_GemSkip = null!, btn_FreeSkip = null!;
    public Grid rewardGrid = null!;

    CastleObject castle = null!;
    long shownSecond = -1;

    public static void Open(CastleObject castle) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Castle, UILayer.Popup, afferentData: new Data(castle));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        castle = ((Data)data).Castle;
        var kind = castle.Definition!;
        label_Title.Text = kind.Name;
        targetPic.InitIconAsync(kind.PrefabName, 0);
        for (int i = 0; i < ratioStars.Count; i++)
        {
            ratioStars[i].Amount = Math.Clamp(castle.CurentLevel + castle.StarFillAmount - i, 0, 1);
            if (i == castle.CurentLevel) ratioStarsBG[i].Scale = new(SizeOfNextStar, SizeOfNextStar, 1);
        }
        slider_ratio.Value = castle.IsUpLevel ? castle.StarFillAmount : 1;
        label_Step.Text = castle.IsUpLevel ? $"{castle.Exp:n0}/{castle.NextExp:n0}" : LanguageManager.GetText("Shore/AllStars");
        CastleRewardsInfo.Fill(rewardGrid, obj_rewardItem, kind, castle.GetPieceDefinition());
        ShowTime();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isShowUI && castle != null) ShowTime();
    }

    void ShowTime()
    {
        if (!castle)
        {
            if (isShowUI) ClickCloseBtnEvent();
            return;
        }
        long left = Math.Max(0, castle.DelayToCollectTimer.SecondsLeft);
        if (left == shownSecond) return;

        shownSecond = left;
        int cost = UIUtils.GetSkipTimeCrystal(castle.DelayToCollectTimer);
        (waits.IsOn, ready.IsOn) = (left > 0, left == 0);
        (btn_GemSkip.IsOn, btn_FreeSkip.IsOn) = (cost > 0, cost == 0);
        label_time.Text = UIGlobal.GetFormatTime((int)left);
        label_Func.Text = cost.ToString("n0");
        Currencies.MarkPrice(label_Func, Currencies.CanAfford(CurrencyID.Premium, cost));
    }

    public void OnBtnFuncClicked()
    {
        if (castle.Alive()?.SkipTimeToCollect() != false) ClickCloseBtnEvent();
    }

    public void OnCollectClicked()
    {
        var ready = castle;
        ClickCloseBtnEvent();
        if (ready) ready.ClickToCollect();
    }

    /// <summary>What lets it grow.</summary>
    public void OnPipClicked()
    {
        if (castle) UIPanel_Tip_Castle.Open(castle.Definition!);
    }

    /// <summary>What it gives with more stars.</summary>
    public void OnRewardsInfoClicked()
    {
        if (castle) UIPanel_Tip_CastleReward.Open(castle);
    }
}
