namespace Nimbrook;

// What its state allows.
public partial class DrawnObject
{
    public static bool autoSorting, autoMatching;

    public bool Idle => MatchState == MatchStateID.Idle;
    public bool AvailableForGeneralUse => Idle && !Dead && !InFog;
    public bool IsInASelectableState(bool checkTutor = true) => NotBuilt.Yet("selecting", false);
    public bool HasTapsAvailable() => NotBuilt.Yet("taps", false);
}
