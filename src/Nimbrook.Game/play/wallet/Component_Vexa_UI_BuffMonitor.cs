namespace Nimbrook;

/// <summary>Shows the buffs of a celebration, and unlimited work.</summary>
public sealed partial class Component_Vexa_UI_BuffMonitor : Component
{
    public enum BuffType { None, CrazyMerge, FastHarvest, ElfSleep }

    /// <summary>Today's celebration buff is of this kind, and open now. At home only.</summary>
    public static bool IsOpenNow(BuffType type) => NotBuilt.Yet("celebration buffs", false);
}
