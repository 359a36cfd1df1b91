namespace Nimbrook;

/// <summary>The five great things at the end of the wood: as a promise when a run begins, and when the player has come there.</summary>
public sealed class UIPanel_Forest_50Reward : PopupUIBase
{
    const float EnterWaitTimeSec = 3, SecondsBeforeWood = 0.5f, SecondsToFly = 1.2f;
    const int Greatest = 2;

    // From the template.
    public Clips rigel_bg = null!, ani_preview = null!;
    public List<Image> wood = [];                           // and what goes on beside it
    public Node trans_rigel = null!, particle_transDoor = null!, obj_EnterLucky = null!, obj_title = null!, obj_title_preview = null!, obj_continue = null!, obj_previewTip = null!, stage = null!;
    public Widget tween_bgLucky = null!, tween_bgMask = null!;
    public Label lab_bigRewardName = null!;
    public List<UICommonIconItem> finalRewards = [];

    bool isPreview, hasShowEnd, isTaken;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        if (_bgMaskBtn) _bgMaskBtn.On().Tapped = _ => Take();
        IsInit = true;
    }

    /// <summary>At the beginning of a run, in the place of the panel before.</summary>
    public static void SetPreview() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_50Reward, showUIType: ShowUIType.ReplaceFirst, afferentData: new Preview());

    public override void InitFromAfferentData(PopupUIBaseData data) => isPreview = data is Preview;

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        foreach (var part in wood) part.PictureName = ForestLook.PictureOf(ForestManager.Instance.Theme);
    }

    public override void OnShowEnd()
    {
        base.OnShowEnd();
        if (hasShowEnd) return;

        hasShowEnd = true;
        trans_rigel.IsOn = isPreview;
        tween_bgLucky.Node.IsOn = tween_bgMask.Node.IsOn = !isPreview;
        obj_title.IsOn = stage.IsOn = !isPreview;
        obj_title_preview.IsOn = obj_previewTip.IsOn = isPreview;
        for (int i = 0; i < finalRewards.Count; i++)
        {
            string thing = ForestPrefabConfig.GetForestObjPrefabName(ForestManager.Instance.Theme, ForestManager.FinalRewards[i]);
            finalRewards[i].drawnObjectIcon.Show(thing);
            if (i == Greatest) lab_bigRewardName.Text = MatchObjectDefinition.GetDefinition(thing)?.Name ?? "";
        }
        Run(isPreview ? WaitToEnterGame() : WaitToShowRewards());
    }

    IEnumerator<Wait> WaitToEnterGame()
    {
        yield return Wait.Seconds(SecondsBeforeWood);
        yield return Wait.For(ForestLook.OpenGate(rigel_bg, particle_transDoor, obj_EnterLucky));
        tween_bgMask.Node.IsOn = true;
        ForestLook.CloseGate(rigel_bg, obj_EnterLucky);
        ani_preview.Play("preview");
        AudioPlayer.PlaySound("popup_new_level");
        yield return Wait.Seconds(EnterWaitTimeSec);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_Activity);     // closes this one
    }

    IEnumerator<Wait> WaitToShowRewards()
    {
        yield return Wait.Seconds(0.3f);
        ani_preview.Play("preview");
        AudioPlayer.PlaySound("popup_new_level");
        yield return Wait.Seconds(1.4f);
        obj_continue.IsOn = true;
    }

    /// <summary>All that the run has won is at home with the five, whatever happens to the panels.</summary>
    void Take()
    {
        if (isTaken || !obj_continue.IsOn || ForestManager.Instance.TakeHome(RunEnd.Finished) is not { } given) return;

        isTaken = true;
        Run(WaitToClosePanel(given));
    }

    IEnumerator<Wait> WaitToClosePanel(IReadOnlyDictionary<string, int> given)
    {
        obj_continue.IsOn = false;
        ani_preview.Play("click");
        yield return Wait.Seconds(SecondsToFly);
        UIPanel_Forest_FinishReward.Show(given, RunEnd.Finished);
    }

    /// <summary>Neither Escape nor a tap beside it leaves something behind.</summary>
    public override void ClickCloseBtnEvent() => Take();

    sealed class Preview : PopupUIBaseData;
}
