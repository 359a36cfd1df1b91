namespace Nimbrook;

public static partial class CustomCalls
{
    const float SecondsUntilArrow = 0.8f;

    /// <summary>On the Far Shore an arrow says so, each time it comes into the world.</summary>
    public static void Created_WaitsForTap(DrawnObject thing)
    {
        if (Game.InDemonIsland) DelayInvoke.DelayDo(() => thing.Alive()?.AddTapArrowObstacle(0), SecondsUntilArrow);
    }
}
