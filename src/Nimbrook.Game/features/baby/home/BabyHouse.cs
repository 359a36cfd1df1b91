namespace Nimbrook;

/// <summary>The baby's house on an islet beside the camp. It is locked until there are stars enough; then the baby plays in front of it, in the clothes that it wears.</summary>
public sealed class BabyHouse : Singleton<BabyHouse>, IGameObjectInputListener
{
    const float ZoomOfVisit = 3.2f, SecondsOfZoom = 0.8f;
    const float HeightOfCall = 1.6f, SecondsBetweenLooks = 1;

    static readonly Vector2 place = new(18.4f, -3.5f);  // on the map of the camp, in front of it, beside the place where its brook falls into the sky

    // From the template.
    public Node Garden = null!, Lock = null!;
    public Component_RigelBabyClothes Baby = null!;
    public Component_RigelBabyAnimator Play = null!;

    Component_ProgressMeter? call;
    BabyTask_TaskData? chore;                           // that it calls for
    double nextLook;
    (Vector2 Place, float Zoom)? seenBefore;            // the visit

    internal static bool IsOpen => (Game.Visiting ? FirestoreSocialDataManager.VisitUserData?.totalStar : LevelDataManager.TotalStarsEarned) >= BabyTaskSystem.StarsForHome;

    /// <summary>It is no part of the board and comes anew with each visit, also next door.</summary>
    internal static void Build()
    {
        if (!Game.InHomeCampArea && !Game.Visiting || Exists || PrefabDB.Find("Nursery/House").Alive()?.Create(Board.Instance.Node) is not { } house) return;

        var at = Board.MapGridToWorld(place.X, place.Y);
        house.WorldPosition = new(at, at.Y);
    }

    /// <summary>The baby has been dressed.</summary>
    internal static void Refresh()
    {
        if (Exists) Instance.Show();
    }

    /// <summary>The player is back on his land, and so is the view.</summary>
    internal static void GoHome()
    {
        if (!Exists || Instance.seenBefore is not { } before) return;

        Instance.seenBefore = null;
        CameraManager.Instance.ComeHome(before.Place, before.Zoom);
    }

    protected override void OnStarted() => Show();

    protected override void OnFrame()
    {
        if (Lock.IsOn == IsOpen) Show();
        if (call.Alive() is { ProgressBar: { } bubble, Place: var said }) bubble.IsOn = FreeView.Shows(new(said.Min.X, Baby.Node.WorldPosition.Y), Globals.Vec2(said.Max));      // nobody calls from behind buttons
        if (Time.Now < nextLook) return;

        nextLook = Time.Now + SecondsBetweenLooks;
        if (NurseryCall.Next is var next && next == chore) return;

        chore = next;
        call.Alive()?.DetachProgressBar();
        call = next == null ? null : NurseryCall.Show(next, Baby.Node, HeightOfCall);
    }

    void Show()
    {
        (Lock.IsOn, Baby.Node.IsOn) = (!IsOpen, IsOpen);
        if (IsOpen) Baby.ShowLocalClothes();
    }

    /// <summary>At home: next door nothing on the land can be touched, and a button leads in.</summary>
    public void On_GameObject_Tapped()
    {
        if (!IsOpen)
        {
            Lock.Get<Clips>().Alive()?.Play("shake");
            Toast.ShowTip(LanguageManager.GetText("BabyTask/NeedStar").With(BabyTaskSystem.StarsForHome), InfoTextColorID.Red, Toast.TextTypeID.Text);
            return;
        }
        if (!UIManager.HasUI()) Visit(UIPanel_BabyHome.Open);
    }

    /// <summary>The view glides there first.</summary>
    internal void Visit(Action open)
    {
        Play.OnRandomPlay();
        seenBefore ??= (CameraManager.Instance.Position2D, CameraManager.Instance.Zoom);
        CameraManager.Instance.CameraView(MathF.Min(ZoomOfVisit, CameraManager.Instance.Zoom), SecondsOfZoom);
        CameraManager.Instance.SwoopTo(Globals.Vec2(Garden.WorldPosition), () =>
        {
            Lessons.Deed(TutorStep.Tip_BabyHome);
            open();
        });
    }
}
