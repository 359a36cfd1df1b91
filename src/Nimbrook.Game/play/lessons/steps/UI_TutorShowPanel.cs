/*
 * Holds two steps of a lesson. The first opens a panel, chosen by customDefine or by its plain
 * name, and goes on after a delay or after the awaited opening. The second does nothing by itself
 * and leaves it to other code to move the tutorial on, but for one case.
 */
namespace Brevin;

/// <summary>How a panel is opened that needs more than its name.</summary>
public enum CustomModalDialogDefine { None, ModalChooseLevelDefinition, DiscoveryMenuDefinition, NewTask, NewTutor_BaseAnim }

/// <summary>Opens a panel.</summary>
public sealed class UI_TutorShowPanel : UI_TutorAtomBaseData
{
    public string PanelName = "", showAnimName = "";
    public UILayer showUILayer;
    public ShowUIType showType;
    public CustomModalDialogDefine customDefine;
    public float delayTime;
    public bool codeNextTutor;                          // goes on when the panel says so, or is gone
    public int animatorState = -1;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        Manager.HideMask();
        Manager.PlayAnimator(animator, animatorState);
        turn.Run(async () =>
        {
            // Path tells the turn which panel to follow and Open opens it, so both switches must
            // mean the same panel for each customDefine.
            await turn.Open(Path, Open);
            if (codeNextTutor) turn.GoOn();
        });
        // Runs beside the opening and doesn't wait for it: delayTime counts from the start of the
        // step.
        if (!codeNextTutor) turn.After(delayTime, turn.GoOn).Forget();
    }

    /// <summary>
    /// DiscoveryMenuDefinition falls to the empty path, and Open does nothing for it either.
    /// </summary>
    string Path => customDefine switch
    {
        CustomModalDialogDefine.None => PanelName,
        CustomModalDialogDefine.ModalChooseLevelDefinition => Consts.UIPanel_ChooseLevel_2021,
        CustomModalDialogDefine.NewTask => Consts.UIPanel_NewTask,
        CustomModalDialogDefine.NewTutor_BaseAnim => Consts.UIPanel_BaseGuideAnim,
        _ => "",
    };

    void Open()
    {
        switch (customDefine)
        {
            case CustomModalDialogDefine.ModalChooseLevelDefinition: LevelManager.Instance.ShowLevelPanel(); break;
            case CustomModalDialogDefine.NewTask: UIManager.Show(new UIPanelData_NewTask(0, allGoals: true), showUILayer, showType); break;
            case CustomModalDialogDefine.NewTutor_BaseAnim: UIManager.Show(new UIPanel_BaseGuideAnim.UIPanelData_BaseGuideAnim(showAnimName), showUILayer, showType); break;
            case CustomModalDialogDefine.DiscoveryMenuDefinition: break;
            // Of the named values only None gets here, where Path is PanelName.
            default: UIManager.Instance.OpenUIPanel(Path, showUILayer, showType); break;
        }
    }
}

/// <summary>Waits until the game goes on.</summary>
public sealed class UI_TutorCodeWait : UI_TutorAtomBaseData
{
    /// <summary>After the last task nothing comes that the dream eggs could wait for.</summary>
    public override void OnBeginTutor(TutorTurn turn, Clips? animator)
    {
        // Both must hold. Otherwise the step stays until something else calls for the next one, as
        // Manager.GoNextTutor does.
        if (Manager.IsTutoring(TutorStep.Tip_SoulEgg2) && NewTutorTaskSystem.Instance.IsFinished(true)) turn.GoOn();
    }
}
