namespace Nimbrook;

/// <summary>Hires one more craftsman.</summary>
public sealed partial class UIPanel_Worker
{
    public static void Open() => NotBuilt.Yet("hiring a craftsman");
    public static void BuySucceedCallBack() => Worker.AddExtraWorkersHasName(isFree: false);
}
