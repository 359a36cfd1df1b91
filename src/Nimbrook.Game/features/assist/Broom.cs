namespace Nimbrook;

/// <summary>The free broom of the day, on a stone in the brook. It comes when much lies far from its like, says nothing, and stays until it is used. From elsewhere an arrow leads there.</summary>
public sealed class Broom : Component, IGameObjectInputListener
{
    const int Much = 10, LeastGlow = 20;
    const float SecondsBetweenLooks = 3, Height = 1.2f;

    static readonly Vector2 place = new(16.5f, 15.6f);  // on the map of the camp, in its brook

    static Broom? here;

    public Node Look = null!;                           // from the template

    double nextLook;

    /// <summary>It is no part of the board and takes nobody's place.</summary>
    internal static void Bring()
    {
        if (!Game.InHomeCampArea || here || PrefabDB.Find("Assist/Broom").Alive()?.Create(Board.Instance.Node) is not { } broom) return;

        var at = Board.MapGridToWorld(place.X, place.Y);
        broom.WorldPosition = new(at, at.Y);
    }

    public static bool IsThere => here is { IsDestroyed: false, Look.IsOn: true };

    /// <summary>The view glides there, and it hops. Used up meanwhile, it leaves the helper.</summary>
    internal static void Show()
    {
        if (IsThere) CameraManager.Instance.SwoopTo(Globals.Vec2(here!.Node.WorldPosition), here.Hop);
        else UIPanel_MainPanel.MergeAssistantTapped();
    }

    protected override void OnCreated() => here = this;
    protected override void OnStarted() => UIHintManager.BindObject(GiftHintType.eBroom, Node, static () => IsThere, Height);

    protected override void OnFrame()
    {
        if (Time.Now < nextLook) return;

        nextLook = Time.Now + SecondsBetweenLooks;
        bool isWanted = LocalDB.GetHomeFreeSortTimes() > 0 && (Look.IsOn || DrawnObject.TotalDragonPower >= LeastGlow && Globals.CountStrays() >= Much);
        if (isWanted && !Look.IsOn) Hop();
        Look.IsOn = Node.Get<Outline>()!.IsOn = isWanted;
    }

    void Hop() => Look.Get<Clips>().Alive()?.Play("hop");

    public void On_GameObject_Tapped()
    {
        if (!IsThere || UIManager.HasUI() || UI_TutorManager.Instance.IsTutoring()) return;

        Lessons.Deed(TutorStep.Tip_Broom);            // he has found it
        UIPanel_MainPanel.MergeAssistantTapped();
    }
}
