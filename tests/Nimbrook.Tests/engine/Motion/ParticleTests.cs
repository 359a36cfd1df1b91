/*
 * Sets off a burst of five dots and checks that two frames later it is alive and its small bounds
 * lie around the node.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ParticleTests
{
    [Fact]
    public void A_burst_opens_where_its_maker_has_put_it() => Fresh.Start(static () =>
    {
        var screen = new TestScreen();
        var sparks = new Node("Sparks").Add<Particles>();
        (sparks.Picture, sparks.Burst, sparks.Speed) = (Assets.Get<Picture>("spark_dot"), 5, default);
        // Set after the component is added but before the first frame.
        sparks.Node.WorldPosition = new(30, 20, 0);
        screen.Frames(2);
        Assert.True(sparks.IsAlive);
        Assert.True(sparks.Bounds.Contains(new(30, 20, 0)) && sparks.Bounds.Size.X is > 0 and < 2, sparks.Bounds.ToString());
    });
}
