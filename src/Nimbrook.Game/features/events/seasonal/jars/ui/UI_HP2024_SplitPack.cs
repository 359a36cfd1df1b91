namespace Nimbrook;

/// <summary>One pack of a party on its page.</summary>
public sealed class UI_HP2024_SplitPack : Component
{
    static readonly Vector3 _smallScale = new(0.44f, 0.44f, 1);

    public Node _sp_leftArrow = null!, _sp_rightArrow = null!, _sp_mainBg = null!, _btn_buy = null!, _btn_SellOut = null!;
    public List<Node> backgrounds = [];                 // by the kind of the pack
    public Label _discount = null!, _label_mainTip = null!, _label_limit = null!, _label_buy = null!;
    public List<UICommonIconItem> _items = [];

    JarPackPanel panel = null!;
    JarPack pack = null!;
    bool _left, _right, isCenter;

    public void SetInfo(JarPackPanel panel, JarPack pack, bool isCenter, bool isLeft, bool isRight)
    {
        (this.panel, this.pack, _left, _right, Node.IsOn) = (panel, pack, isLeft, isRight, true);
        for (int i = 0; i < backgrounds.Count; i++) backgrounds[i].IsOn = i + 1 == pack.BgType;
        _discount.ShowWorth(pack.PayId, LanguageManager.Percent($"+{pack.Discount}%"));
        _label_mainTip.Text = LanguageManager.GetText(pack.DescKey);
        _label_limit.Text = pack.Limit < 1 ? "" : CnConst.Common.LimitBuy.With(pack.Limit);
        _label_buy.ShowPrice(pack.PayId);
        _items.ShowGoods(pack.Goods);
        _sp_mainBg.On().Pressed = (_, isDown) => this.panel.Swipe(isDown);
        _sp_mainBg.On().Dragged = (_, by) => this.panel.Swipe(by.X);
        _sp_mainBg.On().Tapped = _ => ComeToMiddle();
        Node.Scale = isCenter ? Vector3.One : _smallScale;
        Stand(isCenter);
        Refresh();
    }

    public void Refresh()
    {
        _btn_buy.IsOn = pack.HasBuyTimes;
        _btn_SellOut.IsOn = !pack.HasBuyTimes;
    }

    /// <summary>To the middle or away from it. Its arrows come when it stands.</summary>
    public void Move(bool isCenter, float seconds)
    {
        Stand(false);
        Tween.Scale(Node, isCenter ? Vector3.One : _smallScale, seconds).With(Ease.OutCubic).Then(() => Stand(isCenter));
    }

    void Stand(bool isCenter)
    {
        this.isCenter = isCenter;
        (_sp_leftArrow.IsOn, _sp_rightArrow.IsOn) = (isCenter && !_left, isCenter && !_right);
    }

    /// <summary>Whatever is tapped on one that waits beside.</summary>
    bool ComeToMiddle()
    {
        if (!isCenter) panel.TurnTo(this);
        return !isCenter;
    }

    public void LeftTapped() => panel.TurnLeft();
    public void RightTapped() => panel.TurnRight();

    public void BuyTapped()
    {
        if (!ComeToMiddle()) panel.StartBuyPack(pack, [.. _items.Select(static item => item.Node)]);
    }
}
