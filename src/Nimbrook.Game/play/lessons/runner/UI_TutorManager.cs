namespace Nimbrook;

/// <summary>Runs the tutorials, one at a time. Whatever one of them changes is borrowed, and comes back at its end.</summary>
public sealed partial class UI_TutorManager : Component
{
    // From the template.
    public Node tutorUIPanel = null!;                   // below it lie the controls that a tutorial asks for
    public UI_TutorLayer tutorMaskPanel = null!;
    public UIPanel_TomeTipDialog guideTomeTipDlg = null!;
    public Node worldMaskColliderObj = null!;

    static UI_TutorManager? instance;

    TutorTurn turn = new() { IsOver = true };

    public static UI_TutorManager Instance => instance ? instance : instance = new Node(nameof(UI_TutorManager)).Add<UI_TutorManager>();
    public static bool Exist => instance;

    /// <summary>Null when none runs.</summary>
    public UI_TutorAtomData? CurrentRunningTutorData_ { get; private set; }
    public int CurrentRunningDataIndex_ { get; private set; } = -1;
    public TutorStep currentTutorStep { get; private set; } = TutorStep.None;

    public bool IsTutoring() => CurrentRunningTutorData_ != null;
    public bool IsTutoring(TutorStep tutorStep) => CurrentRunningTutorData_ != null && currentTutorStep == tutorStep;

    protected override void OnCreated() => instance = this;

    /// <summary>The common way to ask for a tutorial. Behind the panel of a new task it waits; while another one runs it is dropped.</summary>
    public void RunTutorWithTutorStep(TutorStep step) => NotBuilt.Yet("tutorials");

    /// <summary>Ends this step and begins the next; after the last one the tutorial is over.</summary>
    public void GoNextTutor() => NotBuilt.Yet("tutorials");

    /// <summary>It is done, and comes no more.</summary>
    public void EndCurrentTutor() => NotBuilt.Yet("tutorials");

    /// <summary>Breaks off without marking it as done: it comes again.</summary>
    public void GameReload() => NotBuilt.Yet("tutorials");
}
