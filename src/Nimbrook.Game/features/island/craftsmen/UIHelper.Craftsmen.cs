namespace Nimbrook;

public static partial class UIHelper
{
    /// <summary>All craftsmen are busy, but a magic one lies on the land.</summary>
    public static bool IsCanUseBoostWR => Worker.GetIdleWorker() == null && DrawnObject.GetDefObject("DI_Item_MagicCraftsman")?.Exists(static one => one is WorkerObject { IsCanWorker: true }) == true;
}
