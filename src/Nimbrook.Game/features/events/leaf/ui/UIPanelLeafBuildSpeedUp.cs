namespace Nimbrook;

public sealed class UIPanelData_LeafBuild(Component_LeafConstructible site) : PopupUIBaseData
{
    public readonly Component_LeafConstructible Site = site;
}

/// <summary>Ways to finish a building of the leaf season sooner: gems, a clip, and nothing at all for the last seconds.</summary>
public sealed class UIPanelLeafBuildSpeedUp : PopupUIBase
{
    const int SecondsUntilDone = 2;
    const float GemsPerMinute = 0.7f;

    // filled by the template
    public Node gemBtn = null!, videoBtn = null!, freeBtn = null!, videoCompleteTxtObj = null!, videoReduceTimeObj = null!;
    public Label gemNumTxt = null!, timeTxt = null!;
    public UICommonIconItem Thing = null!;

    Component_LeafConstructible? leafConstructible;
    int shown = -1;

    public override bool AsksForGems => true;

    internal static int GemCost(int seconds) => (int)MathF.Ceiling(seconds / 60f * GemsPerMinute);

    public override void InitPanel() => InitAsPopup();
    public override void InitFromAfferentData(PopupUIBaseData data) => leafConstructible = (data as UIPanelData_LeafBuild)?.Site;

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (leafConstructible) Thing.InitIconAsync(leafConstructible.leafActivityObj.Definition!.PrefabName, 0);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (leafConstructible.Alive() is not { Done: false, constructRemainsSeconds: >= SecondsUntilDone and var seconds } site)
        {
            if (isShowUI) ClickCloseBtnEvent();
            return;
        }
        if (shown == seconds) return;

        shown = seconds;
        timeTxt.Text = UIGlobal.GetFormatTime(seconds);
        (gemBtn.IsOn, freeBtn.IsOn, videoBtn.IsOn) = (!site.IsFree, site.IsFree, site.HasVideo);
        gemNumTxt.Text = GemCost(seconds).ToString();
        Currencies.MarkPrice(gemNumTxt, Currencies.CanAfford(CurrencyID.Premium, GemCost(seconds)));
        videoCompleteTxtObj.IsOn = videoBtn.IsOn && seconds < Component_LeafConstructible.WatchVideoReduceSeconds;
        videoReduceTimeObj.IsOn = videoBtn.IsOn && !videoCompleteTxtObj.IsOn;
    }

    public void OnFreeBuild()
    {
        if (leafConstructible.Alive() is { IsFree: true } site) site.BuildingComplete();
        ClickCloseBtnEvent();
    }

    public void OnWatchVideo() => leafConstructible.Alive()?.OnWatchVideo(ClickCloseBtnEvent);

    /// <summary>Gems, building and leaf ball in one transaction.</summary>
    public void OnGemBuild()
    {
        if (leafConstructible.Alive() is { Done: false } site && Trade.Pay(CurrencyID.Premium, GemCost(site.constructRemainsSeconds), GemSpendTo.MapleBuildSpeedUp, site.BuildingComplete)) ClickCloseBtnEvent();
    }
}
