namespace Nimbrook;

/// <summary>Now and then a bird crosses the sky behind the land, and comes back at another height. None flies by night.</summary>
public sealed class SkyBirds : Component
{
    const float HalfWidth = 1250, Lowest = -120, Highest = 430;     // of the way, on the screen
    const float Speed = 120, Spread = 0.35f;                        // share by which they differ
    const float ShortestRest = 6, LongestRest = 40;                 // seconds, beside the screen

    public List<Node> Birds = [];                                   // from the template

    protected override void OnStarted()
    {
        foreach (var bird in Birds)
        {
            float side = Globals.Chance(0.5f) ? 1 : -1;
            bird.Position = new(side * HalfWidth, Globals.Random(Lowest, Highest), 0);
            var wanderer = bird.GetOrAdd<QmWanderer>();
            wanderer.Init(Speed * Node.WorldScale.X, 1 + Globals.Random(-Spread, Spread), new(ShortestRest, LongestRest), () => Across(bird));
            wanderer.StartWandering();
        }
    }

    QmDestination Across(Node bird)
    {
        float to = bird.Position.X > 0 ? -1 : 1;
        bird.Scale = bird.Scale with { X = MathF.Abs(bird.Scale.X) * to };
        return new(Node.ToWorld(new(to * HalfWidth, Globals.Random(Lowest, Highest), 0)));
    }
}
