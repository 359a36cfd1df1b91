namespace Nimbrook;

/// <summary>The panel of a party: its rules, how long it lasts, hammers and the ways to more of them. It only shows: what a hammer brings is the player's before anything moves.</summary>
public abstract class JarPanel : PopupUIBase
{
    const string LevelsButton = "btn_Home_ChooseLevel";
    const float PunchSeconds = 0.45f;

    public Node _panel_rule = null!, _go_taskPip = null!, hammers = null!, shipPlace = null!;
    public Label _label_hammerCount = null!, _timeCount = null!;

    int shownSecond = -1;

    protected abstract JarActivity Party { get; }

    public override void InitPanel() => InitAsPopup(new() { closeToCollectToShipImmediately = false, homeShipPos = shipPlace });

    public override void OnShowBegin()
    {
        shownSecond = -1;
        RefreshThis();
    }

    protected virtual void RefreshThis()
    {
        _go_taskPip.IsOn = Party.Waiting > 0;
        _label_hammerCount.Text = $"{Party.GetHammerAmount}";
    }

    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        UpdateTime();
    }

    /// <summary>With its party the panel goes.</summary>
    void UpdateTime()
    {
        var left = Party.GetEndTime() - TimeC.Cn.Now;
        _timeCount.Text = UIGlobal.GetFormatTime(left);
        if (left <= TimeSpan.Zero && isShowUI) ClickCloseBtnEvent();
    }

    public void Event_ShowTip() => _panel_rule.IsOn = true;
    public void Event_HideTip() => _panel_rule.IsOn = false;
    public void Event_OpenPanel_GetMore() => UIManager.Instance.OpenUIPanel(Party.Names.HammerPanel);
    public void Event_OpenPanel_Task() => UIManager.Instance.OpenUIPanel(Party.Names.TaskPanel);

    /// <summary>There are too few: this is where more come from.</summary>
    protected void PointToHammers()
    {
        if (hammers.Scale == Vector3.One) Tween.PunchScale(hammers, new(0.2f, 0.2f, 0), PunchSeconds);
    }

    /// <summary>Energy to the islets, all else into the barge.</summary>
    protected static void Fly(GoodsData goods, Node from)
    {
        if (goods.goodsType == GoodsType.Energy) UICollectEffect.StartPlay(UICollectEffectType.IsLevelEngergy, from, UIPanel_MainPanel.Current?.Button(LevelsButton), goods.goodsCount);
        else GoodsShipManager.Instance.ReadyFlyToShip([.. Enumerable.Repeat(new ShipCollectData(goods.goodsName, "", false), goods.goodsCount)], from);
    }
}
