namespace Nimbrook;

/// <summary>What is in the basket of the balloon, and the film that brings it down. The first one of a day comes down by itself.</summary>
public sealed class Component_Vexa_UIPanel_VideoBalloon : PopupUIBase
{
    public UICommonIconItem[] DrawnObjects = [];
    public Node ADBtn = null!, NoADBtn = null!, takeFirst = null!;
    public Label words = null!;

    public override void InitPanel() => InitAsPopup(UIPriority.Unique, cycle: UICycleType.Cycle);

    public override void OnRefresh()
    {
        takeFirst.IsOn = VideoBalloonRewardSystem.IsFirst;
        words.Text = LanguageManager.GetText(takeFirst.IsOn ? "Balloon/First" : "Fixed/Common/AirBalloonBody");
        var gifts = VideoBalloonRewardSystem.Instance.GetReward();
        for (int i = 0; i < DrawnObjects.Length; i++)
        {
            DrawnObjects[i].Node.IsOn = i < gifts.Count;
            if (i < gifts.Count) DrawnObjects[i].InitIconAsync(gifts[i].name, gifts[i].count);
        }
    }

    protected override void OnFrame()
    {
        ADBtn.IsOn = !takeFirst.IsOn && AdManager.CanShowAD();
        NoADBtn.IsOn = !takeFirst.IsOn && !ADBtn.IsOn;
    }

    public void ClickTakeBtn()
    {
        if (VideoBalloonRewardSystem.Instance.TryTakeFirst()) ClickCloseBtnEvent();
    }

    public void ClickADBtn()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_click");
        VideoBalloonRewardSystem.Instance.ShowAD(() => { if (!IsDestroyed) ClickCloseBtnEvent(); });
    }
}
