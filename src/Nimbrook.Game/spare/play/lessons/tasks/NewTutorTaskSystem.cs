namespace Nimbrook;

public partial class NewTutorTaskSystem
{
    public bool CheckTutorFinishedLevelFour() => IsOn(Consts.NTTS_NotFinishedLevelFour);

    /// <summary>For lessons: they wait for the player to confirm it.</summary>
    public void ShowNewTaskPanel(NewTutorTaskDataItem task) => ShowNewTaskPanel([task]);

    /// <summary>The tasks are known, and what happens in the camp is counted.</summary>
    public bool IsOpen => NewTutorTaskDataItems.Count > 0;
}
