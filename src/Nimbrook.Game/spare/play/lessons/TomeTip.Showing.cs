/*
 * Marks a tip as controlled by the guide; an unknown ID changes nothing.
 */
namespace Nimbrook;

public partial class TomeTip
{
    public static void SetGuideControl(string tipId)
    {
        if (GetTip(tipId) is { } tip) tip.IsGuideControlTip = true;
    }
}
