using Xunit;

namespace Nimbrook.Tests;

public class CurrencyBarTests
{
    [Theory]
    [InlineData(100, 4)]
    [InlineData(96, 3)]
    [InlineData(24, 1)]
    [InlineData(-100, -20)]
    [InlineData(-4, -1)]
    public void Numbers_run_fast_and_arrive_slowly(int way, int step) => Assert.Equal(step, Component_CurrencyBar.StepTo(way));
}
