namespace Nimbrook;

/// <summary>The Far Shore in the list of lands: how much Glow leads there, and then what waits over there.</summary>
public sealed class RemoteDemonIslandItem : LandEntry
{
    const string RemoteKey = "DemonIsland", TooFew = "[FF7A6B]{0}[-] / {1}";

    // From the template.
    public Node obj_NotOpen = null!, obj_downloading = null!, obj_downloadFialed = null!, obj_Open = null!;
    public Node btn_Enter = null!, btn_EnterGray = null!, HintGroup_Energy = null!, HintGroup_Collect = null!, obj_Guide = null!;
    public Label lb_DragonPower = null!, lb_HornCount = null!;
    public Slider progress = null!;

    public RemoteItemState RemoteState { get; private set; }

    /// <summary>What it needs is fetched first, if that is not there yet.</summary>
    public override void StartLoading()
    {
        if (DemonIslandManager.Instance.IsOpen) Fetch().Forget();
        else SetState(RemoteItemState.eNone);
    }

    async Task Fetch()
    {
        var content = RemoteController.Instance.DownloadDependencies(RemoteKey);
        if (!content.IsDone) SetState(RemoteItemState.eDownloading);
        await content;
        if (Node) SetState(content.Status == LoadStatus.Succeeded ? RemoteItemState.eRun : RemoteItemState.eDownloadFialed);
    }

    void SetState(RemoteItemState state)
    {
        RemoteState = state;
        obj_NotOpen.IsOn = state == RemoteItemState.eNone;
        obj_downloading.IsOn = state == RemoteItemState.eDownloading;
        obj_downloadFialed.IsOn = state == RemoteItemState.eDownloadFialed;
        obj_Open.IsOn = state == RemoteItemState.eRun;
        if (state == RemoteItemState.eNone) ShowGlow();
        else if (state == RemoteItemState.eRun) ShowWhatWaits();
    }

    void ShowGlow()
    {
        int glow = DemonIslandManager.GlowAtHome, needed = DemonIslandManager.openPowerNeeded;
        lb_DragonPower.Text = TooFew.With(glow, needed);
        progress.Value = (float)glow / needed;
    }

    void ShowWhatWaits()
    {
        var island = DemonIslandManager.Instance;
        int horns = Currencies.IslandPower;
        lb_HornCount.Text = !LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_ISLAND, out var level) || !level.FogGoals.TryGetValue(island.CurrentFog, out var mist) ? $"{horns}"
            : DemonIslandFogDefinition.TryGetDefinition(island.CurrentFog, out var fog) && fog!.Missing is { } first ? LanguageManager.GetText("UI/DemonIsland/FogUnlockTip").With(first.Name)
            : horns < mist.TimesToComplete ? TooFew.With(horns, mist.TimesToComplete)
            : LanguageManager.GetText("Shore/MistCanGo");
        HintGroup_Energy.IsOn = island.CanCrossOver && island.FullIslandEnergy;
        HintGroup_Collect.IsOn = island.CanCrossOver && island.HaveIslandRewardTip;
        btn_Enter.IsOn = island.CanCrossOver;
        btn_EnterGray.IsOn = !island.CanCrossOver;
        obj_Guide.IsOn = island.CanCrossOver && UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_Craftsman);
    }

    public void Click_Enter()
    {
        UIManager.Instance.CloseAllUI();
        DemonIslandManager.Instance.CrossOver();
    }

    public void Click_LearnMore() => UIManager.Show(Consts.UIPanel_DemonIslandUnlock);
}
