namespace Nimbrook;

/// <summary>Shows the wheel and turns it to what was won. The prize lies in the ship before it begins to turn.</summary>
public sealed class UIPanel_Halloween_LuckyWheel : PopupUIBase
{
    const float DegreesOfField = 36, Turns = 7, SecondsOfSpin = 4.6f, SecondsAfterPrize = 0.8f, SecondsToReset = 1.1f, SecondsToSee = 0.7f, MostAside = 13;
    const float PointerKick = 22, PointerBack = 180;                    // degrees, and degrees a second

    enum VideoStatus { None, Available, CD, TimesOut }

    // From the template.
    public Node LuckyWheelObj = null!, slots = null!, pointer = null!, ResetEffect = null!, GemBtn_Gray = null!, ADBtn = null!, ADBtn_Gray = null!,
        ADCD = null!, ADOut = null!, RewardMaskAnim = null!, coin = null!, shipPlace = null!;
    public UI_LuckyWheel_Slot slotPrefab = null!;
    public Label GemCostText = null!, ADCDLabel = null!, RewardMaskCount = null!, RewardMaskName = null!, videosLeft = null!;
    public Component_Vexa_DrawnObjectIcon RewardMaskIcon = null!;

    readonly UI_LuckyWheel_Slot[] fields = new UI_LuckyWheel_Slot[LuckyWheel.Fields];
    LuckyWheel wheel = null!;                                           // none without a driftland
    LuckyWheel.Win win;
    bool isDrawing;
    float spun = -1, from, to;                                          // seconds since it began to turn, and the angles
    int shownSecond = -1;
    VideoStatus videoStatus;

    public override void InitPanel()
    {
        InitAsPopup(new() { closeToCollectToShipImmediately = false, levelShipPos = shipPlace });
        for (int i = 0; i < fields.Length; i++)
        {
            fields[i] = slotPrefab.Node.Copy(slots).Get<UI_LuckyWheel_Slot>()!;
            fields[i].Node.Turn = -i * DegreesOfField;
            fields[i].Node.IsOn = true;
        }
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is not { } area) { base.ClickCloseBtnEvent(); return; }

        wheel = new(area);
        ShowFields(area);
        CheckButtons();
    }

    void ShowFields(EventArea area)
    {
        var layout = wheel.Layout;
        for (int i = 0; i < layout.Count; i++) fields[i].Show(LuckyWheelData.Items[layout[i].Entry].ThingOn(area), layout[i].Count, layout[i].IsGreat);
    }

    void CheckButtons()
    {
        bool isFree = wheel.HasFreeSpin;
        GemBtn_Gray.IsOn = ADBtn_Gray.IsOn = isDrawing;
        coin.IsOn = !isFree;
        GemCostText.Text = isFree ? LanguageManager.GetText("Script/FreeExclamation") : $"{wheel.GemCost}";
        Currencies.MarkPrice(GemCostText, isFree || Currencies.CanAfford(CurrencyID.Emblems, wheel.GemCost));
        videosLeft.Text = LanguageManager.GetText("Wheel/Clips").With(wheel.VideosLeft);
        int wait = wheel.SecondsUntilVideo;
        SetADBtnState(wheel.VideosLeft <= 0 ? VideoStatus.TimesOut : wait > 0 ? VideoStatus.CD : AdManager.CanShowAD() ? VideoStatus.Available : VideoStatus.None);
        if (wait > 0) ADCDLabel.Text = UIGlobal.GetFormatTime(wait);
    }

    void SetADBtnState(VideoStatus state)
    {
        if (state == VideoStatus.Available && videoStatus != state) QmAnalyticsHelper.FirebaseTrackEvent("remains_roulette_show");
        videoStatus = state;
        ADBtn.IsOn = state == VideoStatus.Available;
        ADCD.IsOn = state == VideoStatus.CD;
        ADOut.IsOn = state == VideoStatus.None;
        videosLeft.Node.IsOn = state != VideoStatus.TimesOut;
    }

    public void ClickRollBtn()
    {
        if (isDrawing || EventArea.Here == null || wheel.Spin() is not { } won) return;

        win = won;
        isDrawing = true;
        foreach (var field in fields) field.BasicEffects.IsOn = false;
        (from, spun) = (LuckyWheelObj.Turn % 360, 0);
        to = 360 * Turns + win.Slot * DegreesOfField + Globals.Random(-MostAside, MostAside);
        CheckButtons();
    }

    public void ClickADBtn()
    {
        if (!isDrawing) wheel.WatchVideo(() => { if (Node && isShowUI) ClickRollBtn(); });
    }

    protected override void OnFrame()
    {
        if (pointer.Turn > 0) pointer.Turn = MathF.Max(0, pointer.Turn - PointerBack * Time.Delta);
        if (spun >= 0) TurnOn();
        else if (wheel != null && !isDrawing && (int)UI_EventTimeLeft.serTime is var second && second != shownSecond)
        {
            shownSecond = second;
            CheckButtons();
        }
    }

    /// <summary>Fast at first, then slower and slower. Each pin that passes moves the pointer.</summary>
    void TurnOn()
    {
        spun += Time.Delta;
        float left = 1 - MathF.Min(1, spun / SecondsOfSpin), before = LuckyWheelObj.Turn, now = to + (from - to) * left * left * left;
        LuckyWheelObj.Turn = now;
        if (MathF.Floor(now / DegreesOfField + 0.5f) != MathF.Floor(before / DegreesOfField + 0.5f))
        {
            pointer.Turn = PointerKick;
            AudioPlayer.PlaySound("SFX_WheelTick");
        }
        if (left > 0) return;

        spun = -1;
        GiveRewardAnim();
    }

    /// <summary>Only the great prize has the stage to itself. All others fly from their field.</summary>
    void GiveRewardAnim()
    {
        AudioPlayer.PlaySound("wheelstop");
        if (!win.IsGreat)
        {
            Tween.PunchScale(fields[win.Slot].icon.Node, new(0.5f, 0.5f, 0), SecondsToSee);
            HandOver(fields[win.Slot].icon.Node);
            return;
        }

        RewardMaskAnim.IsOn = true;
        AudioPlayer.PlaySound("lotto_special");
        RewardMaskCount.Text = $"x{win.Count}";
        RewardMaskName.Text = MatchObjectDefinition.GetDefinition(win.Thing)?.Name ?? "";
        RewardMaskIcon.Show(win.Thing);
        Tween.PunchScale(RewardMaskIcon.Node, new(0.25f, 0.25f, 0), 0.5f);
    }

    public void ClickRewardMask()
    {
        if (!RewardMaskAnim.IsOn) return;

        RewardMaskAnim.IsOn = false;
        HandOver(RewardMaskIcon.Node);
    }

    /// <summary>The prize flies into the ship, in which it lies already. Once it is seen there, its field becomes a great one, or the wheel is as new.</summary>
    void HandOver(Node from)
    {
        GoodsShipManager.Instance.ReadyFlyToShip([.. Enumerable.Repeat(new ShipCollectData(win.Thing, "", false), win.Count)], from);
        ChangeFields().Forget();
    }

    async Task ChangeFields()
    {
        ResetEffect.IsOn = win.IsGreat;
        await Wait.RealSeconds(UICollectEffect.SecondsOfWay + (win.IsGreat ? SecondsToReset : SecondsToSee));
        if (!Node || EventArea.Here is not { } area) return;

        ShowFields(area);
        fields[win.Slot].BasicEffects.IsOn = !win.IsGreat;
        if (!win.IsGreat) _ = Tween.PunchScale(fields[win.Slot].icon.Node, new(0.5f, 0.5f, 0), SecondsToSee);
        await Wait.RealSeconds(SecondsAfterPrize);
        if (!Node) return;

        ResetEffect.IsOn = isDrawing = false;
        CheckButtons();
    }

    public override void ClickCloseBtnEvent()
    {
        if (!isDrawing) base.ClickCloseBtnEvent();
    }
}
