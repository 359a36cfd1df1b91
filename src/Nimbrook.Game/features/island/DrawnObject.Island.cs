namespace Nimbrook;

// Work on the island: where it is done, how long it lasts, and what it leaves in a thing.
public partial class DrawnObject
{
    public const int FREE_BUILD_TIME = 30;              // in its last seconds a job is ended for nothing
    public const int watchADMinusTimePer = 900;         // seconds that a film takes off

    // In the order in which they came: of those that take the same pieces the first one gets them.
    public static readonly List<BuildObject> Builds = [];
    public static readonly List<CastleObject> CastleUp = [];

    internal static void ForgetIsland()
    {
        Builds.Clear();
        CastleUp.Clear();
    }
}
