/*
 * A tip counts as shown if it is still defined and its name is listed.
 */
namespace Nimbrook;

public partial class TomeTip
{
    public static bool EverShown(GameTipTypeID tip) => GetTip(tip) != null && TipsShownBefore.Contains(tip.ToString());
}
