namespace Nimbrook;

/// <summary>How a driftland works, in three pictures. It opens by itself on the first visit.</summary>
public sealed class UIPanel_Common_GameRules : PopupUIBase
{
    public UICommonIconItem bush = null!, stone = null!, gift = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { ClickCloseBtnEvent(); return; }

        area.KnowsRules = true;
        bush.InitIconAsync(area.ObjectOf("Event_PointMaker_3"), 0);
        stone.InitIconAsync(area.ObjectOf("Event_Point_2"), 0);
        if (area.Track.Steps is [_, .., var last]) gift.InitIconAsync(area.Track.GiftsOf(last, onlyShow: true)[0].goodsName, 0);
    }

    public override void OnHideEnd()
    {
        base.OnHideEnd();
        EventVisit.TellOwnRule();
    }
}
