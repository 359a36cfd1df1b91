namespace Nimbrook;

/// <summary>The way to the next gift, beside the board of a driftland.</summary>
public sealed class EventLevelScoreRewardPanel : Component
{
    const float Beat = 1.12f, BeatSeconds = 0.12f;

    // From the template.
    public Node rewardItemPrefab = null!;                       // one lantern for each gift; its child "Select" burns
    public Node rewardItemGrid = null!, rewardLightObj = null!, spark = null!;
    public Label scoreTxt = null!;
    public Slider scoreBar = null!;
    public UICommonIconItem iconItem = null!;

    readonly List<Node> itemList = [];
    string shownGift = "";

    static EventLevelScoreRewardPanel? Shown => UIPanel_MainPanel.Current?.eventLevelScoreRewardPanel.Alive();

    /// <summary>Points have come, or a gift was taken.</summary>
    public static void Refresh() => Shown.Alive()?.UpdateState();

    public static void ShowGain(int points, DrawnObject from)
    {
        FloatingText.CreateInfoText($"+{points}", InfoTextColorID.Yellow, from);
        ShowGain(points, new Vector3(GuiManager.GetUIPositionOfWorld(from.DrawnObjectPosition2D), 0));
    }

    /// <param name="from">On the screen.</param>
    public static void ShowGain(int points, Vector3 from)
    {
        if (Shown is { Node.IsShown: true } bar) UICollectEffect.StartPlay(UICollectEffectType.EventScore, from, bar.spark.WorldPosition, Math.Min(points, 5), bar.Pulse);
    }

    public void UpdateState()
    {
        if (EventArea.Here is not { } area || area.Track is not { scoreRewardList: { Count: > 0 } steps } track) return;

        while (itemList.Count < steps.Count) itemList.Add(rewardItemPrefab.Copy(rewardItemGrid));
        for (int i = 0; i < itemList.Count; i++)
        {
            itemList[i].IsOn = i < steps.Count;
            if (i < steps.Count) itemList[i].Child("Select")!.IsOn = steps[i].isCompleted;
        }
        rewardLightObj.IsOn = track.HasWaiting;
        scoreTxt.Text = $"{track.curRewardCollectedScore} / {track.curRewardNeedScore}";
        scoreBar.Value = track.curRewardNeedScore == 0 ? 0 : track.curRewardCollectedScore / (float)track.curRewardNeedScore;
        ShowGift(track);
    }

    /// <summary>The next one; the golden one when that side was bought.</summary>
    void ShowGift(ScoreRewardTrack track)
    {
        var step = track.Steps[track.curRewardIdx];
        var gift = (track.isPayVip ? track.VipGiftsOf(step) : track.GiftsOf(step, onlyShow: true))[0];
        if (shownGift == gift.ToString()) return;

        shownGift = gift.ToString();
        iconItem.InitIconAsync(gift.goodsName, gift.goodsCount);
    }

    void Pulse()
    {
        if (!spark) return;

        Tween.Stop(spark);
        spark.Scale = new(Beat);
        Tween.Scale(spark, Vector3.One, BeatSeconds).With(Ease.OutQuad);
    }

    public void OnShowScoreRewardPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_PointPanel);
    public void OnShowEventLevelHelp() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Event_GameRules);
}
