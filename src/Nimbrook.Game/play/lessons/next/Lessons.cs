namespace Nimbrook;

/// <summary>Ready begins, Coming waits for something that is on its way, Over has nothing left to show.</summary>
public enum LessonState { Over, Coming, Ready }

/// <summary>Which lesson comes next, asked of the board and the mist.</summary>
public static partial class Lessons
{
    /// <summary>
    /// The player has done what the lesson teaches: it is done for good, and when it is running it goes on, once. Called in the very step
    /// in which the model changes.
    /// </summary>
    public static void Deed(TutorStep step) => NotBuilt.Yet("what a lesson waits for");

    /// <summary>In the next frame the first lesson begins that is ready.</summary>
    public static void Look() => NotBuilt.Yet("which lesson comes next");

    public static LessonState State(TutorStep step) => NotBuilt.Yet("which lesson comes next", LessonState.Over);

    /// <summary>Nothing in the camp can be selected, for a lesson that needs it is about to begin.</summary>
    public static bool HoldCamp => NotBuilt.Yet("which lesson comes next", false);
}
