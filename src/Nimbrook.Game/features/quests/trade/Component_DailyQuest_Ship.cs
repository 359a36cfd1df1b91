namespace Nimbrook;

/// <summary>Odda's barge: above it what she wants, or how long she rests, and on deck what the paid side of her pass begins with. It shows what the manager knows.</summary>
public sealed partial class Component_DailyQuest_Ship : Component
{
    const float HeightOfPopup = 2.7f, SizeOfPopup = 1.2f, HeightOfMeter = -0.8f, SizeOfMeter = 1.8f;  // from its middle; of other bars
    const float SecondsOfFlight = 0.9f, SecondsBetween = 0.13f, SecondsUntilGift = 0.7f, SecondsOfThanks = 3;
    const float SecondsUntilIntroduced = 3.5f, SecondsOfRest = 3, SecondsUntilRoom = 1;
    const float PictureInFront = -3;

    static readonly Vector3 besideHead = new(0.34f, 0.55f, -1);

    // filled by the template
    public Node vortexOff = null!, vortexOn = null!, Hold = null!;
    public Node[] Eggs = [];
    public Clips Odda = null!;

    DrawnObject drawnObject = null!;
    Component_ProgressMeter? meter, popup;
    Component_Vexa_DailyQuest_Progress? progressPopup;
    string shownReward = "";
    long shownSecond = -1;
    int flying;                                         // pictures of things that were handed in
    bool isThanking;                                    // she has all of it, and rests only when her gift lies there

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    protected override void OnCreated() => drawnObject = Node.Get<DrawnObject>()!;

    protected override void OnStarted()
    {
        if (DrawnObject.CurrentLevel == null || drawnObject.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) { IsOn = false; return; }

        if (Game.Visiting)
        {
            (vortexOn.IsOn, vortexOff.IsOn, IsOn) = (true, false, false);
            ShowWishOfNeighbour();
            return;
        }

        UIHintManager.BindObject(GiftHintType.eBalloon, Node, static () => Manager.GetCountOfRequestedItemAvailableInCamp > 0, HeightOfPopup);
        Refresh();
        WaitForPopupsThenShowQuestGiver().Forget();
    }

    partial void ShowWishOfNeighbour();

    protected override void OnFrame()
    {
        if (flying == 0 && !isThanking && Manager.CheckAndChooseNewQuest()) shownSecond = -1;
        Refresh();
    }

    /// <summary>Once, when nothing else is being told and the player sees her: Wick says who she is. The view stays where it is, for somebody may be aiming at something.</summary>
    async Task WaitForPopupsThenShowQuestGiver()
    {
        if (!TomeTip.IsCanShowGameTip(GameTipTypeID.Tip_QuestGiver)) return;

        TomeTip.GetTip(GameTipTypeID.Tip_QuestGiver)!.About = drawnObject;
        await Wait.Seconds(SecondsUntilIntroduced);
        await Wait.Until(() => IsDestroyed
            || Game.GameState == GameStateID.InLevel
                && GuidePlayManager.IsNoPlay
                && !TomeTip.IsShowing
                && !UIManager.HasUI()
                && !UI_TutorManager.Instance.IsTutoring()
                && !MasterObjectMover.IsDraggingObject
                && Lessons.HasRested(SecondsOfRest)
                && CameraManager.Instance.Shows(Globals.Vec2(Node.WorldPosition)));
        if (IsDestroyed || !TomeTip.ShowGameTip(GameTipTypeID.Tip_QuestGiver)) return;

        Odda.Trigger("Happy");
    }

    /// <summary>What is still in the air belongs to the trade that is seen.</summary>
    void Refresh()
    {
        bool wants = Manager.HasQuest || flying > 0 || isThanking;
        if (vortexOn.IsOn == vortexOff.IsOn || vortexOn.IsOn != wants)
        {
            (vortexOn.IsOn, vortexOff.IsOn) = (wants, !wants);
            Odda.Trigger(wants ? "Happy" : "Sleep");
        }
        ShowEggs();
        if (wants) ShowTrade();
        else ShowRest();
    }

    /// <summary>Perhaps in the frame in which she arrives.</summary>
    internal void Call() => Say("Trade/YouHaveIt");

    void Say(string key)
    {
        Odda.Trigger("Happy");
        if (PrefabDB.Find(nameof(ShoutPrefabID.FloatingTextPro_ShoutYelloPurple)) is { } bubble)
            FloatingText.CreateOverheadSpeech(LanguageManager.GetText(key), bubble, Odda.Node.WorldPosition + besideHead, Node);
    }

    void ShowTrade()
    {
        Remove(ref meter);
        if (!popup)
        {
            popup = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_DailyQuest_Progress, HeightOfPopup, SizeOfPopup);
            progressPopup = popup.Alive()?.ProgressBar.Alive()?.Get<Component_Vexa_DailyQuest_Progress>();
            DelayInvoke.DelayDo(HiddenLand.ClearBarge, SecondsUntilRoom);
        }
        progressPopup.Alive()?.Show(flying);
    }

    void ShowRest()
    {
        Remove(ref popup);
        if (!meter) meter = Component_ProgressMeter.AddTo(Node, Consts.WorldUI_Slider_AlarmBonus, HeightOfMeter, SizeOfMeter);
        long second = (long)DailyQuestManager.GetTimeRemaining.TotalSeconds;
        if (!meter || second == shownSecond) return;

        shownSecond = second;
        meter.ProgressBarSlider.Alive()?.Value = Manager.GetFractionOfTimeLeft;
        meter.OptionalLabel.Alive()?.Text = UIGlobal.GetFormatTime((int)second);
    }

    static void Remove(ref Component_ProgressMeter? bar)
    {
        if (bar) bar.DetachProgressBar();
        bar = null;
    }

    /// <summary>All three are the same: the first that is paid for.</summary>
    void ShowEggs()
    {
        string reward = Manager.VipRewardDataItems.Count > 0 ? Manager.VipRewardDataItems[0].First.goodsName : "";
        if (reward == shownReward) return;

        shownReward = reward;
        foreach (var place in Eggs)
        {
            foreach (var before in place.Children.ToArray()) before.Destroy();
            if (reward != "") Globals.CreateFromPrefabForShow(reward, place, closeShadow: true).Forget();
        }
    }

    /// <summary>Pictures of what was handed in fly into its hold, one after the other. The trade has ended before, if it has; then Odda thanks, and throws her gift ashore.</summary>
    internal async Task Receive(string thing, Vector3[] places, bool isLast)
    {
        flying += places.Length;
        isThanking |= isLast;
        AudioManager.Play(AudioManager.SFX_Razu_TapGiveButton);
        for (int i = 0; i < places.Length; i++) Fly(thing, places[i], i * SecondsBetween).Forget();
        await Wait.Seconds(SecondsOfFlight + places.Length * SecondsBetween);
        if (!isLast || IsDestroyed) return;

        AudioManager.Play(AudioManager.SFX_Razu_QuestConditionComplete);
        Say("Trade/Thanks");
        await Wait.Seconds(SecondsUntilGift);
        await Wait.Until(static () => !MasterObjectMover.IsDraggingObject);
        if (IsDestroyed) return;

        UIPanel_DailyQuest_new.ReceiveFinished(Globals.Vec2(Hold.WorldPosition));
        await Wait.Seconds(SecondsOfThanks);
        isThanking = false;
    }

    async Task Fly(string thing, Vector3 start, float delay)
    {
        var picture = await Globals.CreateFromPrefabForShow(thing, null, closeShadow: true);
        if (picture)
        {
            picture!.WorldPosition = start with { Z = PictureInFront };
            Globals.SetSortingLayerOnAll(picture, nameof(Layer.FlyingObjects), SortOrderTransferTypeID.LeaveAlone);
            PrefabDB.Find(PrefabDB.kPrefabName_DailyQuest_ItemTrail_FX).Alive()?.Create(picture!);
        }
        await Wait.Seconds(delay);
        if (picture && !IsDestroyed) _ = Tween.Move(picture!, Hold.WorldPosition with { Z = PictureInFront }, SecondsOfFlight).With(Ease.InOutCubic);
        await Wait.Seconds(SecondsOfFlight);

        picture.Alive()?.Destroy();
        if (IsDestroyed) return;

        flying--;
        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_DailyQuest_ItemHit_FX), Hold.WorldPosition);
        AudioManager.Play(AudioManager.SFX_Razu_ItemHitsShip);
    }
}
