namespace Nimbrook;

/// <summary>Work that takes a while: ends it for gems, shortens it by a clip, or stops it.</summary>
public sealed class UIPanel_JumpTimePopup : PopupUIBase
{
    sealed class Data(Workplace place) : PopupUIBaseData
    {
        public readonly Workplace Place = place;
    }

    const float SecondsUntilClipIsThere = 5;
    const float LowerWithoutStop = 70;

    // filled by the template
    public Label title = null!, label_CountDown = null!, lab_gemCount = null!, adTip = null!;
    public UICommonIconItem thing = null!;
    public Slider progress = null!;
    public Node btn_Buy = null!, btn_Free = null!, btn_Stop = null!, btn_AD = null!, btn_loadingAD = null!, btn_noAD = null!;

    Workplace place = null!;
    long shownSecond = -1;
    float waitsForClip = SecondsUntilClipIsThere;

    public static void Open(Workplace place) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_JumpTimePopup, afferentData: new Data(place));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        place = ((Data)data).Place;
        title.Text = place.Definition!.Name;
        thing.InitIconAsync(place.Definition.PrefabName, 0);
        if (!place.CanStop)
            foreach (var button in (Node[])[btn_Buy, btn_Free, btn_AD, btn_loadingAD, btn_noAD]) button.Position -= new Vector3(0, LowerWithoutStop, 0);
        ShowNow();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isShowUI || place == null) return;

        if (waitsForClip > 0 && (waitsForClip -= Time.Delta) <= 0) shownSecond = -1;
        ShowNow();
    }

    void ShowNow()
    {
        if (place.Alive()?.WorkEnd is not { Going: true } end)
        {
            if (isShowUI) ClickCloseBtnEvent();
            return;
        }
        if (end.SecondsLeft == shownSecond) return;

        shownSecond = end.SecondsLeft;
        int cost = UIUtils.GetSkipTimeCrystal(end);
        label_CountDown.Text = UIGlobal.GetFormatTime(end);
        progress.Value = place.ShareDone;
        (btn_Free.IsOn, btn_Buy.IsOn, btn_Stop.IsOn) = (cost == 0, cost > 0, cost > 0 && place.CanStop);
        lab_gemCount.Text = cost.ToString("n0");
        Currencies.MarkPrice(lab_gemCount, Currencies.CanAfford(CurrencyID.Premium, cost));
        ShowClip(cost > 0 && LocalDB.CanSpeedUpIslandAD(place.m_guidString), isEnough: shownSecond <= Workplace.watchADMinusTimePer);
    }

    void ShowClip(bool isAllowed, bool isEnough)
    {
        bool isThere = AdManager.CanShowAD();
        (btn_AD.IsOn, btn_loadingAD.IsOn, btn_noAD.IsOn) = (isAllowed && isThere, isAllowed && !isThere && waitsForClip > 0, isAllowed && !isThere && waitsForClip <= 0);
        adTip.Text = LanguageManager.GetText(isEnough ? "Shore/ClipEnds" : "Shore/ClipShortens");
    }

    /// <summary>Whoever has too few gems can still do something else here.</summary>
    public void OnBtnSkipClicked()
    {
        if (place.Alive()?.SkipTimeToFinish() != false) ClickCloseBtnEvent();
    }

    public void OnBtnAdClicked()
    {
        var at = place;
        AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            if (at) at.StartWatchADFinishRewardClockTween();
            if (this && isShowUI) ClickCloseBtnEvent();
        });
    }

    /// <summary>Asks first: what was paid is lost.</summary>
    public void OnBtnStopClicked() => UIManager.Show(new UIPanelData_CommonPopupSmall(LanguageManager.GetText(place is ObstacleObject ? "UI/DemonIsland/CancelMining" : "UI/DemonIsland/CancelBuilding"),
        LanguageManager.GetText(place is ObstacleObject ? "Shore/StopBody" : "Shore/StopBuildingBody"), UIBtnType.Red, LanguageManager.GetText("Shore/Stop"), Stop), UILayer.Normal);

    /// <summary>In the last half minute it is too late for that.</summary>
    void Stop()
    {
        if (!place || UIUtils.GetSkipTimeCrystal(place.WorkEnd) == 0) return;

        place.StopWork();
        if (this && isShowUI) ClickCloseBtnEvent();
    }
}
