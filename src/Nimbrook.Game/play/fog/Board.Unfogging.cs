namespace Nimbrook;

public sealed partial class Board
{
    /// <summary>One cell that was under mist, with its objects. Once: the board knows what it has taken from the map.</summary>
    public void LoadCellDuringGameplay_Unfogged(int x, int y, bool isNotPremium, FogGroupID bornGroupId) => NotBuilt.Yet("land below the mist");

    /// <summary>The next to open at home. Null elsewhere, and when none is left.</summary>
    public Component_FogArea? FindMinFirstFogAreaInAHomeArea() => NotBuilt.Yet<Component_FogArea?>("fog areas", null);
    public Component_FogArea? FindMinThirdFogAreaInAHomeArea() => NotBuilt.Yet<Component_FogArea?>("fog areas", null);
}
