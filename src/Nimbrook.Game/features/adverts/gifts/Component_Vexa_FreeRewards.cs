namespace Nimbrook;

/// <summary>What costs nothing but a visit or a film.</summary>
public sealed class Component_Vexa_FreeRewards : PopupUIBase
{
    public Component_Vexa_VideoReward VideoReward = null!;
    public Node shipPlace = null!;

    /// <summary>The pictures of the gift that is taken now.</summary>
    internal Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom = [];

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        ShipSetting = new() { homeShipPos = shipPlace };
        IsInit = true;
    }

    public override void OnRefresh() => VideoReward.InitPanel(this);
    public override Vector3[]? GetRewardItemsPos() => [.. GivesFrom.Where(static picture => picture.IsThing).Select(static picture => picture.Node.WorldPosition)];
}
