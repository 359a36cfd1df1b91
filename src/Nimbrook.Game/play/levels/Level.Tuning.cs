namespace Nimbrook;

// Points at the end of a level. Set from the sheet "Globals".
public sealed partial class Level
{
    public static RangeF s_speedBonusPointsMutliplierRange = new(1, 1);    // from a slow win to a fast one
    public static float s_winDeadTileRestorePointsMult = 1;                // land that the win itself heals
}
