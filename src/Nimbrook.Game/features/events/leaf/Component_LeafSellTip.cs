namespace Nimbrook;

/// <summary>Over a building of a past season: gives it away for the leaf ball that it is worth.</summary>
public sealed class Component_LeafSellTip : OutsideTap
{
    public Label leafPointTxt = null!;                  // of the template

    DrawnObject leafBuild = null!;

    /// <summary>Only one is shown: a tap anywhere else closes it.</summary>
    public static void ShowOver(DrawnObject building)
    {
        if (StaysOverThing.Make(Consts.MapleLeaf_ActivitySell_Popup, building).Alive()?.Get<Component_LeafSellTip>() is not { } tip) return;

        tip.leafBuild = building;
        tip.leafPointTxt.Text = $"+{MatchObjectDefinition.GetDefinition(building.Definition!.LeafActivityBuildCreateObjName)?.LeafActivityObjPoint ?? 0}";
    }

    /// <summary>The one goes and the other comes in the same step.</summary>
    public void OnSellLeafBuild()
    {
        Hide();
        if (leafBuild.Alive() is not { Idle: true }) return;

        var (leaf, place) = (leafBuild.Definition!.LeafActivityBuildCreateObjName, leafBuild.Position2D);
        leafBuild.DestroyDrawnObject(DeathReasonID.Sold);
        DrawnObject.CreateLeafPointObj(leaf, place);
        Game.Instance.SaveLevelOrCamp(0, force: false);
        AudioPlayer.PlaySound("SFX_SellKaching");
    }

    public override void Hide() => Node.Destroy();
}
