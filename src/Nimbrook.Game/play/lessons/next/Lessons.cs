namespace Nimbrook;

/// <summary>What a lesson needs is there, will be there, or is gone for good.</summary>
public enum LessonState { Ready, Coming, Over }

/// <summary>Which lesson of the camp comes next. The board decides, so nothing is lost when the game stops.</summary>
public static partial class Lessons
{
    /// <summary>What a lesson asks for has just been done. To be called in the very step in which board or purse change.</summary>
    public static void Deed(TutorStep step) => NotBuilt.Yet("deeds that end lessons");

    /// <summary>The first lesson that is ready starts in one of the next frames, as soon as nothing else is going on.</summary>
    public static void Look() => NotBuilt.Yet("the next lesson");

    public static LessonState State(TutorStep step) => NotBuilt.Yet("the next lesson", LessonState.Over);

    /// <summary>Nothing in the camp is moved that the next lesson needs.</summary>
    public static bool HoldCamp => false;
}
