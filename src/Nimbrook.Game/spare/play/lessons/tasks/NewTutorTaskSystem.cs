namespace Nimbrook;

public partial class NewTutorTaskSystem
{
    public bool CheckTutorFinishedLevelFour() => IsOn(Consts.NTTS_NotFinishedLevelFour);
}
