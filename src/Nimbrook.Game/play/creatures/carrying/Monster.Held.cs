namespace Nimbrook;

// Held by the finger over something that it could work on.
public partial class Monster
{
    const string HarvestSign = "Prefabs/Vexa/InWorld/WorldUI_ItemCollect_Popup";

    protected override void UpdateDragTargetFeedback(DrawnObject? dropTarget)
    {
        if (dropTarget != null && DropSign.IsFor(dropTarget)) return;

        DropSign.Hide();
        HideHarvestSign();
        if (dropTarget is not { Definition: { } kind } || MonsterState != MonsterStateID.Idle || PausedByGuide) return;

        const AutonomyLevelID byPlayer = AutonomyLevelID.UserDirected;
        if (kind.DragonBreakable && dropTarget.AvailableForGeneralUse) DropSign.Show(dropTarget, "Script/ActionText_Destroy");
        else if (dropTarget.Build_IsAvailable) DropSign.Show(dropTarget, "Script/ActionText_Build");
        else if (dropTarget.Harvest_IsAvailable(byPlayer))
        {
            DropSign.Show(dropTarget, null);
            ShowHarvestSign(dropTarget);
        }
        else if (dropTarget.HarvestAvailableButFull(byPlayer)) _floatingTips = FloatingTips.CreateInfoTips(HarvestSign, dropTarget.PositionTopCenter, false, -1, true);
    }

    /// <summary>What the brookling is about to work on, until it is there.</summary>
    void ShowHarvestSign(DrawnObject target)
    {
        HideHarvestSign();
        _floatingTips = FloatingTips.CreateInfoTips(HarvestSign, target.PositionTopCenter, target.Definition!.HarvestSeconds > 0, target.m_harvestChargesLeft, false);
    }

    void HideHarvestSign()
    {
        _floatingTips.Alive()?.Hide();
        _floatingTips = null;
    }
}
