namespace Nimbrook;

// As a task of a new player.
public sealed partial class Goal
{
    public void SatisfyOnceTutorTask() => SetSatisfactionCount_Tutor(TimesDoneSoFar + 1);

    /// <summary>It may go down again, but what is complete stays complete.</summary>
    public void SetSatisfactionCount_Tutor(int count)
    {
        count = Math.Min(count, TimesToComplete);
        if (Complete || count == TimesDoneSoFar) return;

        TimesDoneSoFar = count;
        Complete = count == TimesToComplete;
        NewTutorTaskSystem.Instance.UpdateTaskProgress(this);
    }
}
