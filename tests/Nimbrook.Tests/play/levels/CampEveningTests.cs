using Xunit;

namespace Nimbrook.Tests;

public class CampEveningTests
{
    [Theory]
    [InlineData(12, 0)]
    [InlineData(18, 0)]
    [InlineData(19.25, 0.5)]
    [InlineData(23.9, 1)]
    [InlineData(0.1, 1)]
    [InlineData(5.75, 0.5)]
    [InlineData(7, 0)]
    public void It_grows_dark_in_the_evening_and_light_in_the_morning(double hour, float dark) => Assert.Equal(dark, CampEvening.At(hour), 0.01f);
}
