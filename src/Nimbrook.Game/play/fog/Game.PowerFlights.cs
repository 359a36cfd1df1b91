namespace Nimbrook;

// The light of new creatures flies to the mist.
public sealed partial class Game
{
    /// <summary>Mist is about to open: the HUD steps aside, and things stand still.</summary>
    public static bool IsFlyDragonToUnFog;

    /// <summary>After the total has risen. Only shows it.</summary>
    public void CheckToUnfogInHomeAreaAfterAddDragonPower(Vector3 from, int addPower) => NotBuilt.Yet("light that flies to the mist");

    public void CheckToUnfogInHomeAreaOnEnterHome() => NotBuilt.Yet("light that flies to the mist");
}
