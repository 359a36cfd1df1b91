namespace Nimbrook;

/// <summary>The boat at its place, or the crab that waits for it. What is shown follows from where the boat is; the sequences only tell of it.</summary>
public sealed class ShipKeeper : Component
{
    const float SecondsUntilSail = 0.5f, SecondsOut = 3.2f, SecondsCrabComes = 1.2f, SecondsCrabGoes = 1, SecondsIn = 3.4f, SecondsUnloading = 1.4f;
    const int FireworksAtHome = 3;
    const float SecondsUntilLandIsGone = 0.8f, SecondsToBerth = 2.8f;

    // filled by the template
    public Node ShipRigel = null!, CrabRigel = null!, CrabTimeObj = null!, CrabCompletedObj = null!, ShipRewardObj = null!, ShipRewardRedObj = null!;
    public Node goInParticle = null!, goOutParticle = null!, deck = null!;
    public Label CrabTimeLeft = null!;
    public Component_Vexa_DrawnObjectIcon ShipRewardIcon = null!;

    Routine? sequence;
    int shownSecond = -1;

    public static ShipKeeper? Here { get; private set; }

    static DemonShipManager Boat => DemonShipManager.Instance;

    public bool animShowing => sequence is { IsDone: false };

    /// <summary>Where things come aboard and leave it.</summary>
    internal Vector2 Deck => Globals.Vec2(deck.WorldPosition);

    protected override void OnCreated() => Here = this;
    protected override void OnStarted() => ShowState();

    protected override void OnFrame()
    {
        if (animShowing || !CrabTimeObj.IsOn) return;

        int left = Boat.ShippingTimeLeft();
        if (left == shownSecond) return;

        shownSecond = left;
        CrabTimeLeft.Text = UIGlobal.GetFormatTime(left);
        if (left == 0) ShipEnd();
    }

    /// <summary>As it is now, without a movement.</summary>
    public void ShowState()
    {
        bool isSailing = Boat.ShipType != DemonShipManager.Idle && !Boat.IsShipComplete(), isAway = isSailing || Boat.IsGone;
        shownSecond = -1;
        goInParticle.IsOn = goOutParticle.IsOn = false;
        (ShipRigel.IsOn, CrabRigel.IsOn) = (!isAway, isAway);
        (CrabTimeObj.IsOn, CrabCompletedObj.IsOn) = (isSailing, isAway && !isSailing);
        if (isAway) Play(CrabRigel, "stand");
        else Play(ShipRigel, Boat.IsHere ? "stand_full" : "stand_no");
        UpdateItemIcon(Boat.IsHere ? Boat.Arrived.Find(DemonShipManager.IsKnown) : null);
    }

    /// <summary>Over the boat: what comes ashore first. On red it finds no room.</summary>
    void UpdateItemIcon(string? name)
    {
        ShipRewardObj.IsOn = name != null;
        if (name == null) return;

        ShipRewardRedObj.IsOn = !DemonShipManager.HasRoomFor(name);
        ShipRewardIcon.Show(name);
    }

    public void StartShip() => Tell(Leaving());

    /// <summary>The voyage is over, here or on the other side.</summary>
    public void ShipEnd()
    {
        if (Boat.IsHere) Tell(Coming());
        else ShowState();
    }

    public void ShipUnload() => Tell(Unloading());

    void Tell(IEnumerator<Wait> steps)
    {
        sequence?.Stop();
        sequence = Run(steps);
    }

    IEnumerator<Wait> Leaving()
    {
        UpdateItemIcon(null);
        Play(ShipRigel, "go_out");
        AudioPlayer.PlaySound("Ship_AddItem");
        yield return Wait.Seconds(SecondsUntilSail);

        AudioPlayer.PlaySound("Ship_Go");
        yield return Wait.Seconds(SecondsOut);

        goOutParticle.IsOn = true;
        AudioPlayer.PlaySound("Crab_GoIn");
        (ShipRigel.IsOn, CrabRigel.IsOn, CrabTimeObj.IsOn, CrabCompletedObj.IsOn) = (false, true, false, false);
        Play(CrabRigel, "go_in");
        yield return Wait.Seconds(SecondsCrabComes);

        ShowState();
    }

    IEnumerator<Wait> Coming()
    {
        CrabTimeObj.IsOn = CrabCompletedObj.IsOn = false;
        Play(CrabRigel, "go_out");
        AudioPlayer.PlaySound("Crab_GoOut");
        yield return Wait.Seconds(SecondsCrabGoes);

        goInParticle.IsOn = true;
        AudioPlayer.PlaySound("Ship_Appear");
        (ShipRigel.IsOn, CrabRigel.IsOn) = (true, false);
        Play(ShipRigel, "go_in");
        yield return Wait.Seconds(SecondsIn);

        ShowState();
    }

    /// <summary>For the first time, and for good: everybody has come to see it.</summary>
    internal void SailTo(Vector2 berth) => Tell(Mooring(berth));

    IEnumerator<Wait> Mooring(Vector2 berth)
    {
        CameraManager.Instance.Alive()?.SwoopTo(berth);
        yield return Wait.Seconds(SecondsUntilLandIsGone);

        AudioPlayer.PlaySound("Ship_Go");
        Play(ShipRigel, "moor");
        Tween.Move(Node, new(berth, berth.Y), SecondsToBerth, world: true).With(Ease.InOutSine);
        yield return Wait.Seconds(SecondsToBerth);

        goInParticle.IsOn = true;
        AudioPlayer.PlaySound("Ship_Appear");
        Globals.Instance.PlayFireworksAt(FireworksAtHome, berth + new Vector2(0, 2));
        ShowState();
    }

    IEnumerator<Wait> Unloading()
    {
        UpdateItemIcon(null);
        (ShipRigel.IsOn, CrabRigel.IsOn) = (true, false);
        Play(ShipRigel, "unload");
        AudioPlayer.PlaySound("Ship_ReduceItem");
        yield return Wait.Seconds(SecondsUnloading);

        ShowState();
    }

    static void Play(Node figure, string clip) => figure.Get<Clips>().Alive()?.Play(clip);

    /// <summary>Whether a lesson has to come first; it answers the tap by itself. Until the boat carries things it carries the player.</summary>
    static bool IsTaughtFirst()
    {
        var lessons = UI_TutorManager.Instance;
        if (!lessons.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1) && (Game.InDemonIsland || !lessons.GetTutorState(TutorStep.Tip_DemonIsland3))) return false;

        if (!Game.InDemonIsland)
        {
            bool isAskedFor = lessons.IsAt<Brevin.UI_TutorShowTips>(TutorStep.Tip_DemonIsland2);     // by the last words of that lesson
            if (isAskedFor) lessons.GoNextTutor();
            if ((isAskedFor || !lessons.IsTutoring()) && DemonIslandManager.Instance.CanCrossOver) UIManager.Instance.TryShowTipActionWithoutUI(false, DemonIslandManager.Instance.CrossOver);
        }
        else if (lessons.IsTutoring(TutorStep.Tip_DemonIsland_DemonShip1)) lessons.GoNextTutor();
        else if (lessons.IsTutoring()) Say("UI/DemonIsland/GameTeachTips");
        else lessons.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_DemonShip1);       // who asks is told
        return true;
    }

    static void Say(string key) => UIManager.ShowUIFloatingText(LanguageManager.GetText(key));

    public void Event_Tapped()
    {
        if (Game.Visiting || IsTaughtFirst() || Boat.DemonShipShowing || animShowing || UIManager.HasUI()) return;

        if (Boat.ShipType == DemonShipManager.Idle) UIManager.Instance.OpenUIPanel(Consts.UIPanel_DemonShip);
        else if (!Boat.IsShipComplete()) DemonShipManager.ShowGemPanel();
        else if (Boat.IsGone) Say(Game.InDemonIsland ? "UI/DemonIsland/CompleteRewardTip_Demon" : "UI/DemonIsland/CompleteRewardTip_Home");
        else if (DemonShipManager.WasShown) Boat.GiveRemainReward();
        else Boat.ShowRewardPanel();
    }
}

/// <summary>Where boat and crab can be touched: nowhere else, for at home things lie all around them.</summary>
public sealed class ShipTouch : Component, IGameObjectInputListener
{
    public void On_GameObject_Tapped() => ShipKeeper.Here.Alive()?.Event_Tapped();
    public void On_GameObject_DoubleTapped() => On_GameObject_Tapped();
}
