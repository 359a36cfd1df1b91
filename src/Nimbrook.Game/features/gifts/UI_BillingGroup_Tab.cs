namespace Nimbrook;

/// <summary>A tab of the gift centre.</summary>
public sealed class UI_BillingGroup_Tab : Component
{
    // from the template
    public UIPanel_BillingGroup.BillingGroupType BillingGroupType;
    public Node Btn_IsShow = null!, Btn_Pip = null!, dot = null!;        // the last for what is only new
    public Label title = null!;

    public void Event_ItemBtnClicked() => UIPanel_BillingGroup.Open.Alive()?.ItemBtnClick(BillingGroupType);
}
