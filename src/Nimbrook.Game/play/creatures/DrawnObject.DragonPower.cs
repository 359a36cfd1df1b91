namespace Nimbrook;

// Creatures make the camp glow.
public partial class DrawnObject
{
    /// <summary>Of all creatures at home together.</summary>
    public static int TotalDragonPower;

    /// <summary>Of the camp, from anywhere.</summary>
    public static int GetCampDragonPower() => NotBuilt.Yet("the power of creatures", TotalDragonPower);
}
