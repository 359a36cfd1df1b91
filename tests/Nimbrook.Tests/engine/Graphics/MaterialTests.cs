/*
 * Checks when sprites share a material and when they part: reading Material gives a sprite one of
 * its own, while SharedMaterial leaves the common one in place.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MaterialTests
{
    [Fact]
    public void Reading_the_own_material_parts_it_from_the_shared_one() => Fresh.Start(static () =>
    {
        App.Backend = new NullBackend();
        var shared = new Material { Hue = 30 };
        var one = new Node().Add<Sprite>();
        var other = new Node().Add<Sprite>();
        one.SharedMaterial = other.SharedMaterial = shared;

        one.Material.Hue = 90;
        // Set after the parting, so it reaches other but no longer one, whose Brightness stays 1.
        shared.Set("_Value", 0.5f);
        Assert.Equal((90, 1), (one.SharedMaterial.Hue, one.SharedMaterial.Brightness));
        Assert.Equal((30, 0.5f), (other.SharedMaterial.Hue, other.SharedMaterial.GetNumber("_Value")));
        Assert.Same(one.Material, one.SharedMaterial);
        Assert.True(new Material(shared).Has("_Value"));
        Assert.False(new Material().Has("_Value"));
    });
}
