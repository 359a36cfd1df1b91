/*
 * Looks tips up through GetTip first, so an unknown one counts as never shown and cannot be put
 * under the guide's control.
 */
namespace Nimbrook;

public partial class TomeTip
{
    public static bool EverShown(GameTipTypeID tip) => GetTip(tip) != null && TipsShownBefore.Contains(tip.ToString());

    public static void SetGuideControl(string tipId)
    {
        if (GetTip(tipId) is { } tip) tip.IsGuideControlTip = true;
    }
}
