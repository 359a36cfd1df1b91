namespace Nimbrook;

/// <summary>The player's subscription has begun: what it brings every day. A tap on it tells more.</summary>
public sealed class UIPanel_ConfirmSubscribe : PopupUIBase
{
    public UICommonIconItem gift = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        if (UI_VipClaim_Btn.GiftOfSubscription is [var daily, ..]) gift.Show(daily);
    }

    public void Event_OkayClicked() => ClickCloseBtnEvent();
}
