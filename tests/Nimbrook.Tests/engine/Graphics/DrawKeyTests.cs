using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DrawKeyTests
{
    [Fact]
    public void Layer_comes_before_order_before_queue_before_depth()
    {
        DrawKey[] backToFront =
        [
            new(Layer.Default, 5, 3000, 0),
            new(Layer.Shadows, -40000, 3000, 0),
            new(Layer.Shadows, 0, 3000, 0),
            new(Layer.Shadows, 1, 2000, 0),
            new(Layer.Shadows, 1, 3000, 4),
            new(Layer.Shadows, 1, 3000, 0.5f),
            new(Layer.Shadows, 1, 3000, -0.0f),
            new(Layer.Shadows, 1, 3000, -3),
            new(Layer.ScreenUI, 0, 0, 0),
        ];
        for (int i = 1; i < backToFront.Length; i++) Assert.True(backToFront[i - 1].CompareTo(backToFront[i]) < 0, $"row {i}");
        Assert.Equal(new DrawKey(Layer.UI, 0, 0, 0f), new DrawKey(Layer.UI, 0, 0, -0f));
    }
}
