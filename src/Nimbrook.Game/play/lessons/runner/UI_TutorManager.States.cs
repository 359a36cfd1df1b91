namespace Nimbrook;

// Which tutorials are still to come. What changes is written together with the board it belongs to.
public sealed partial class UI_TutorManager
{
    public const string KeyFirstGamePlay = "_game_firstplay_fortutor";     // 1: this player began with tutorials

    /// <summary>True while the tutorial is still to do.</summary>
    public bool GetTutorState(TutorStep tutorStep) => NotBuilt.Yet("tutorials", tutorStep == TutorStep.Tip_DemonIsland2);

    /// <summary>Pending or done. It reaches the store with the next save of the board, which is asked for at once.</summary>
    public void UpdateTutorState(TutorStep tutorStep, bool pending) => NotBuilt.Yet("tutorials");

    /// <summary>Whoever isn't one has had all tutorials.</summary>
    public bool CheckNewPlayer() => NotBuilt.Yet("tutorials", false);
}
