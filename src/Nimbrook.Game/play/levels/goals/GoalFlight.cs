namespace Nimbrook;

/// <summary>The picture of a goal on its way between the list at the edge and the middle of the screen. It only shows.</summary>
public sealed class GoalFlight : Component
{
    const float Seconds = 0.7f, HeightOfBow = 260;      // in units of the interface
    const string Picture = "Level/GoalFlight";

    /// <summary>In the list, as a share of that in the middle.</summary>
    public const float SizeInList = 0.4f;

    public static int Running { get; private set; }

    public Component_Vexa_DrawnObjectIcon icon = null!;

    Action? landed;

    /// <summary>Calls back once, also when the flight is cut short.</summary>
    public static void Start(string picture, Node from, float sizeThere, Node to, float size, float after, Action landed)
    {
        if (UIManager.GetUIParent(UILayer.MostTop) is not { } parent || !from || !to) { landed(); return; }

        var flight = Assets.Get<Template>(Picture)!.Create(parent).Get<GoalFlight>()!;
        flight.landed = landed;
        flight.icon.Show(picture);
        flight.Node.WorldPosition = from.WorldPosition;
        flight.Node.Scale = new(sizeThere, sizeThere, 1);
        flight.Run(flight.Fly(to, size, after));
    }

    IEnumerator<Wait> Fly(Node to, float size, float after)
    {
        if (after > 0) yield return Wait.Seconds(after);

        Vector3 start = Node.Position, end = to ? Node.Parent!.FromWorld(to.WorldPosition) : start;
        Tween.Along(Node, [start, (start + end) / 2 + new Vector3(0, HeightOfBow, 0), end], Seconds).With(Ease.InOutSine);
        Tween.Scale(Node, new(size, size, 1), Seconds).With(Ease.InOutSine);
        yield return Wait.Seconds(Seconds);

        AudioPlayer.PlaySound("LevelStar");
        Node.Destroy();
    }

    protected override void OnCreated() => Running++;
    protected override void OnHidden() => Node.Destroy();

    protected override void OnDestroyed()
    {
        Running--;
        landed?.Invoke();
    }
}
