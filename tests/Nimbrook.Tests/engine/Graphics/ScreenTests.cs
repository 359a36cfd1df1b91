/*
 * Checks where Screen.Inside puts the picture in a window, and when bars remain beside it.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ScreenTests
{
    /// <summary>
    /// At 3000 by 1080 the width ends at 2.4 times the height, 2592, leaving (3000 - 2592) / 2 =
    /// 204 on each side; 1200 by 1200 is cut to 4:3.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, 0, 0, 1920, 1080)]
    [InlineData(1600, 1200, 0, 0, 1600, 1200)]
    [InlineData(2560, 1080, 0, 0, 2560, 1080)]
    [InlineData(3840, 1600, 0, 0, 3840, 1600)]
    [InlineData(3000, 1080, 204, 0, 2592, 1080)]
    [InlineData(1200, 1200, 0, 150, 1200, 900)]
    public void Only_windows_longer_or_squarer_than_any_display_get_bars(int width, int height, int x, int y, int pictureWidth, int pictureHeight) =>
        Assert.Equal((x, y, pictureWidth, pictureHeight), Screen.Inside(width, height));
}
