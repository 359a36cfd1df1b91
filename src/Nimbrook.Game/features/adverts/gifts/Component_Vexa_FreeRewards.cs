namespace Nimbrook;

/// <summary>What costs nothing but a visit or a film.</summary>
public sealed class Component_Vexa_FreeRewards : PopupUIBase
{
    public const int VideoTab = 1, ReturnTab = 3;

    public Component_Vexa_VideoReward VideoReward = null!;
    public UIPanel_ReturnReward ReturnReward = null!;
    public Node Tabs = null!, VideoTabOn = null!, ReturnRewardTabOn = null!, PIP2 = null!, PIP4 = null!, shipPlace = null!;

    /// <summary>The pictures of the gift that is taken now.</summary>
    internal Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom = [];

    /// <summary>Opens the free gifts with this page in front.</summary>
    public static void Show(int tab) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_FreeRewards, success: panel => (panel as Component_Vexa_FreeRewards).Alive()?.SwitchTabTo(tab));

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        ShipSetting = new() { homeShipPos = shipPlace };
        IsInit = true;
    }

    public override void OnRefresh()
    {
        Tabs.IsOn = ReturnerState.returnRewardOpen;         // one page needs none
        SwitchTabTo(VideoTab);
    }

    public void SwitchTabTo(int index)
    {
        VideoReward.Node.IsOn = VideoTabOn.IsOn = index == VideoTab;
        ReturnReward.Node.IsOn = ReturnRewardTabOn.IsOn = index == ReturnTab;
        if (index == VideoTab) VideoReward.InitPanel(this);
        else ReturnReward.InitPanel(this);
        UpdatePIP();
    }

    public void UpdatePIP()
    {
        PIP2.IsOn = !Component_Vexa_VideoReward.VideoFreeRewardCollectedToday;
        PIP4.IsOn = ReturnerState.CanReceiveToday;
    }

    public void Event_Tab1Clicked() => SwitchTabTo(VideoTab);
    public void Event_Tab3Clicked() => SwitchTabTo(ReturnTab);
    public override Vector3[]? GetRewardItemsPos() => [.. GivesFrom.Where(static picture => picture.IsThing).Select(static picture => picture.Node.WorldPosition)];
}
