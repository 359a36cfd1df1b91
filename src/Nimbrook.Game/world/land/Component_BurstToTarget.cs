namespace Nimbrook;

/// <summary>Lets its object swirl out in any direction and then fly to a target, faster and faster.</summary>
public sealed class Component_BurstToTarget : Component
{
    const float BurstSpeed = 2, Acceleration = 14, MaxSpeed = 6;   // units a second; the first for each direction
    const float CloseEnough = 0.125f;

    DrawnObject owner = null!;
    Vector2 velocity;

    public Node? Target { get; set; }                   // without one it waits in the air

    protected override void OnStarted()
    {
        owner = Node.Get<DrawnObject>()!;
        velocity = new(Globals.Random(-BurstSpeed, BurstSpeed), Globals.Random(-BurstSpeed, BurstSpeed));
    }

    protected override void OnFrame()
    {
        if (!Target || Game.IsSimulationPaused()) return;

        var way = Globals.Vec2(Target!.WorldPosition) - owner.Position2D;
        if (way != default) velocity += Vector2.Normalize(way) * Acceleration * Time.Delta;
        float speed = velocity.Length();
        if (speed > MaxSpeed) velocity *= MaxSpeed / speed;
        owner.MoveRootPosition(velocity * Time.Delta);
        owner.UpdateZ();
    }

    public bool ReachedTarget() => Target && Vector2.Distance(Globals.Vec2(Target.WorldPosition), owner.Position2D) < velocity.Length() * Time.Delta + CloseEnough;
}
