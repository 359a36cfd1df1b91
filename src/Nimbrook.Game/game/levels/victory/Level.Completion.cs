/*
 * Both flags are constantly false, so whoever asks them takes the path without leaving or healing;
 * the methods only call NotBuilt.Yet.
 */
namespace Nimbrook;

public sealed partial class Level
{
    bool IsLeavingAfterVictory => false;
    bool IsHealingAfterVictory => false;

    void BeginVictory() => NotBuilt.Yet("the victory");
    void UpdateVictory() => NotBuilt.Yet("the victory");

    /// <summary>The level was won before the program ended.</summary>
    void GoOnWithVictory() => NotBuilt.Yet("the victory");

    public void BringHomeMenuDone() => NotBuilt.Yet("the victory");
}
