using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ScreenTests
{
    [Theory]
    [InlineData(1920, 1080, 0, 0, 1920, 1080)]
    [InlineData(1600, 1200, 0, 0, 1600, 1200)]
    [InlineData(2520, 1080, 0, 0, 2520, 1080)]
    [InlineData(3000, 1080, 240, 0, 2520, 1080)]
    [InlineData(1200, 1200, 0, 150, 1200, 900)]
    public void Only_windows_beyond_4_to_3_and_21_to_9_get_bars(int width, int height, int x, int y, int pictureWidth, int pictureHeight) =>
        Assert.Equal((x, y, pictureWidth, pictureHeight), Screen.Inside(width, height));
}
