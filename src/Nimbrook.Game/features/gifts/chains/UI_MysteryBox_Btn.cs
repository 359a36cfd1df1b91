namespace Nimbrook;

/// <summary>Tickets for the boxes, in the gift centre.</summary>
public sealed class UI_MysteryBox_Btn : UI_BillingGroup_Btn_Item
{
    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.MysteryBox;
    public override bool IsOpen => MysteryBoxManager.IsValid;
}
