namespace Nimbrook;

/// <summary>What Escape closes, one thing a press.</summary>
public static partial class AndroidBackPathItem
{
    public static void AndroidBackButtonPressed() => NotBuilt.Yet("the back path");
    public static void ResetAndInitStack() => NotBuilt.Yet("the back path");
}
