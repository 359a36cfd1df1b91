namespace Nimbrook;

public sealed class FullScreenGoodsShipData(GoodsShipData ship) : PopupUIBaseData
{
    public GoodsShipData Ship { get; } = ship;
}

/// <summary>Shows what the player has got. When it has closed, however that happens, the things lie on the land in a ball.</summary>
public sealed class FullScreenGoodsShip : PopupUIBase
{
    const float Middle = -70;
    const float MostInFullSize = 5.5f;                          // of kinds; more of them are smaller
    const float SecondsUntilItems = 0.15f, SecondsBetweenItems = 0.12f, GrowSeconds = 0.35f;

    // filled by the template
    public List<UICommonIconItem> items = [];
    public Image shipBodyObj = null!;
    public Label numTxt = null!;

    float size;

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
        size = MathF.Min(1, MostInFullSize / Math.Min(kinds.Count, items.Count));
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < kinds.Count;
            if (i < kinds.Count) items[i].InitIconAsync(kinds[i].Key, kinds[i].Sum() is > 1 and var count ? count : 0);
        }
        RewardArc.Hang(items.FindAll(static item => item.Node.IsOn), Middle);
    }

    /// <summary>One thing after the other comes out of the ball.</summary>
    public override void OnShowBegin()
    {
        AudioPlayer.PlaySound("SFX_VictoryChest_TapCollect");
        for (int i = 0; i < items.Count; i++)
        {
            var item = items[i].Node;
            var place = item.Position;
            (item.Position, item.Scale) = (shipBodyObj.Node.Position, new(0.01f, 0.01f, 1));
            Tween.Move(item, place, GrowSeconds).With(Ease.OutBack).After(SecondsUntilItems + i * SecondsBetweenItems);
            Tween.Scale(item, new(size, size, 1), GrowSeconds).With(Ease.OutBack).After(SecondsUntilItems + i * SecondsBetweenItems);
        }
    }
}
