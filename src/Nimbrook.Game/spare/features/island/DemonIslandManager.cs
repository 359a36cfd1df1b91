namespace Nimbrook;

public partial class DemonIslandManager
{
    // For whoever looks at the saves later.
    public void UpdateFogArea_Building(FogGroupID group) => LocalSaveManager.SetString(Consts.DIM_FogAreaBuild, group.ToString());

    /// <summary>When all craftsmen are busy, once a day: whoever has only two may hire a third.</summary>
    public void TryShowWorkerBillingPanel()
    {
        if (UIHelper.HasExWorker() || LocalSaveManager.GetInt(Consts.DIM_WorkerShowToday, 0) > 0) return;

        AutoPanelC.Instance.Offer(static () =>
        {
            LocalSaveManager.SetInt(Consts.DIM_WorkerShowToday, 1);
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_Worker);
        });
    }
}
