namespace Nimbrook;

// Points at the end of a level. Set from the sheet "Globals".
public sealed partial class Level
{
    public static float s_winDeadTileRestorePointsMult = 1;                // land that the win itself heals
}
