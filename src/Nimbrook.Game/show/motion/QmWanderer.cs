namespace Nimbrook;

/// <param name="position">In the world.</param>
public sealed class QmDestination(Vector3 position)
{
    public readonly Vector3 position = position;
}

/// <summary>Moves its node from place to place, with a rest before each way. Whoever sends it out says where to.</summary>
public sealed class QmWanderer : Component
{
    float speed, speedFactor;                           // world units a second
    RangeF idleTimeRange = new();                       // seconds
    Func<QmDestination> getDestination = null!;
    Routine? loop;

    protected override void OnCreated() => StopWandering();

    public void Init(float speed, float speedFactor, RangeF idleTimeRange, Func<QmDestination> getDestination) =>
        (this.speed, this.speedFactor, this.idleTimeRange, this.getDestination) = (speed, speedFactor, idleTimeRange, getDestination);

    public void StartWandering()
    {
        IsOn = true;
        loop = Run(Wander());
    }

    public void StopWandering()
    {
        IsOn = false;
        loop?.Stop();
    }

    IEnumerator<Wait> Wander()
    {
        while (IsOn)
        {
            yield return Wait.Seconds(idleTimeRange.Random());

            var goal = getDestination().position;
            for (float left = Vector3.Distance(Node.WorldPosition, goal), step = 0; left > step; left -= step)
            {
                step = speed * speedFactor * Time.Delta;
                Node.WorldPosition += (goal - Node.WorldPosition) * MathF.Min(1, step / left);
                yield return Wait.Frame;
            }
            Node.WorldPosition = goal;
        }
    }
}
