namespace Brevin;

/// <summary>
/// A step of a tutorial. Its public fields are what a lesson file sets. It is done when it lets its turn go on; what it has started can
/// end only this turn, never the next one.
/// </summary>
public abstract class UI_TutorAtomBaseData
{
    protected static UI_TutorManager Manager => UI_TutorManager.Instance;

    /// <param name="animator">The tutorial's figure, if it has one.</param>
    public abstract void OnBeginTutor(TutorTurn turn, Clips? animator);

    /// <summary>Before the next step begins, and when the tutorial ends or is broken off in this one.</summary>
    public virtual void OnEndTutor() { }
}
