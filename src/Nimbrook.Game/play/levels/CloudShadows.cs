namespace Nimbrook;

/// <summary>Shadows of clouds cross the land with the wind. Over its rim and over mist they fade: there they would be stains.</summary>
public sealed class CloudShadows : Component
{
    const float Beyond = 6;                             // in the world, outside the view: they are large
    const float SecondsToFade = 0.8f;

    static readonly Vector2[] reach = [new(0, 0), new(-1.6f, 0), new(1.6f, 0), new(0, -0.9f), new(0, 0.9f)];     // of one part, which lies on land with all of it

    static readonly Color onSand = new(0.42f, 0.2f, 0.06f, 0.5f);      // over yellow land blue would look like hushed land; half as strong

    public Vector2 Wind = new(0.42f, -0.1f);            // a second; from the template
    public List<Node> Clouds = [];

    readonly List<(Sprite Part, Color Full)> parts = [];

    /// <summary>The land below is yellow.</summary>
    public bool IsOverSand;

    protected override void OnCreated()
    {
        foreach (var part in Clouds.SelectMany(static cloud => cloud.Children))
            if (part.Get<Sprite>() is { } shadow)
            {
                parts.Add((shadow, shadow.Color));
                shadow.Color = shadow.Color with { A = 0 };
            }
    }

    protected override void OnFrame()
    {
        if (!CameraManager.Instance || !Board.Exists) return;

        var middle = CameraManager.Instance.Position2D;
        var room = CameraManager.Instance.ScreenSizeInWorldCoords / 2 + new Vector2(Beyond);
        foreach (var cloud in Clouds)
        {
            var at = Globals.Vec2(cloud.WorldPosition) + Wind * Time.Delta - middle;
            cloud.WorldPosition = new(middle + new Vector2(Wrapped(at.X, room.X), Wrapped(at.Y, room.Y)), 0);
        }
        foreach (var (part, usual) in parts)
        {
            var full = IsOverSand ? onSand with { A = usual.A * onSand.A } : usual;
            float step = full.A * Time.Delta / SecondsToFade;
            part.Color = full with { A = Math.Clamp(part.Color.A + (IsOnLand(Globals.Vec2(part.Node.WorldPosition)) ? step : -step), 0, full.A) };
        }

        static float Wrapped(float at, float room) => at > room ? at - 2 * room : at < -room ? at + 2 * room : at;
    }

    static bool IsOnLand(Vector2 middle)
    {
        foreach (var way in reach)
        {
            var (x, y) = Board.IndexAt(middle + way);
            if (Board.Instance.GetGround(x, y) is not { IsCovered: false, Fogged: false }) return false;
        }
        return true;
    }
}
