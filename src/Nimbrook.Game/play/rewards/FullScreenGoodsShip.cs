namespace Nimbrook;

public sealed class FullScreenGoodsShipData(GoodsShipData ship) : PopupUIBaseData
{
    public GoodsShipData Ship { get; } = ship;
}

/// <summary>Shows what the player has got. When it has closed, however that happens, the things lie on the land in a ball.</summary>
public sealed class FullScreenGoodsShip : PopupUIBase
{
    const float Middle = -70;

    // filled by the template
    public List<UICommonIconItem> items = [];
    public Image shipBodyObj = null!;
    public Label numTxt = null!;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.MultiOpen, UICycleType.Destory);
        ListenToMask();
        IsInit = true;
    }

    public override void CheckBgMaskClickConfig() { }           // a tap beside it always closes it

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        var ship = ((FullScreenGoodsShipData)data).Ship;
        if (ship.GetOwnedLevel(Game.CurrentLevelID) is not { } waiting) return;

        shipBodyObj.PictureName = ship.isGoldenBall ? "ball_golden" : "ball_home";
        numTxt.Text = "x" + waiting.GetDataCount();
        var kinds = waiting.dataDict.GroupBy(static thing => thing.Key.prefabName, static thing => thing.Value).ToList();
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < kinds.Count;
            if (i < kinds.Count) items[i].InitIconAsync(kinds[i].Key, kinds[i].Sum() is > 1 and var count ? count : 0);
        }
        RewardArc.Hang(items.FindAll(static item => item.Node.IsOn), Middle);
    }
}
