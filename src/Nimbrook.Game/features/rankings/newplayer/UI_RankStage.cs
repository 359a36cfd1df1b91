/*
 * Draws one stage gift and leads a tap either to the caller's claim action or to the item's info,
 * by the state given to Show.
 */
namespace Nimbrook;

/// <summary>A gift on the way: ahead, to be taken, or taken.</summary>
public sealed class UI_RankStage : Component
{
    public UICommonIconItem item = null!;
    public Node glow = null!, mask = null!;
    public Image mark = null!;
    public Label score = null!;

    public void Show(ProgressData stage, bool isReached, bool isTaken, Action take)
    {
        item.InitIconAsync(stage.Reward.IconName, stage.Reward.goodsCount > 1 ? stage.Reward.goodsCount : 0);
        (glow.IsOn, mask.IsOn) = (isReached && !isTaken, isTaken);
        (score.Text, mark.PictureName) = ($"{stage.Score}", isReached ? "round_green" : "round_violet");
        // Assigned, not added, so each Show replaces the handler that still holds the former
        // state.
        item.drawnObjectIcon.Node.On().Tapped = _ => { if (isReached && !isTaken) take(); else item.OnInfo(); };
    }
}
