namespace Nimbrook;

// Work on the island: where it is done, how long it lasts, and what it leaves in a thing.
public partial class DrawnObject
{
    public const int FREE_BUILD_TIME = 30;              // in its last seconds a job is ended for nothing
    public const int watchADMinusTimePer = 900;         // seconds that a film takes off

    public static readonly List<BuildObject> Builds = [];

    /// <summary>The castle that takes things of a chain, by the English name of the chain.</summary>
    public static readonly Dictionary<string, CastleObject> CastleUp = [];

    internal static void ForgetIsland()
    {
        Builds.Clear();
        CastleUp.Clear();
        BuildObject.Build_SceneChangeCleanup();
    }

    /// <summary>What a tap does where the sheet names nothing.</summary>
    public virtual void TappedObjectAction() { }

    /// <summary>On the island what lies in a thing comes out first.</summary>
    bool TryDropIslandLoot()
    {
        if (!HasShowLoot) return false;

        DropChestCustomLoot_NotInOrbs().Forget();
        return true;
    }
}
