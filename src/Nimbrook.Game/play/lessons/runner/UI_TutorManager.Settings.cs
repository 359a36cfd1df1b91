namespace Nimbrook;

// The settings can be reached in every lesson: the first minute may be too loud. It steps aside for them, and goes on where it was.
public sealed partial class UI_TutorManager
{
    public Camera lessonScreen = null!;                 // shows who speaks
    public Node settingsButton = null!;

    bool hasToGoOn;

    /// <summary>The settings are open in the middle of a lesson.</summary>
    public bool IsAside { get; private set; }

    protected override void OnFrame()
    {
        bool shows = IsTutoring() && !IsAside && !UIManager.HasUI();
        if (settingsButton && settingsButton.IsOn != shows) settingsButton.IsOn = shows;
        if (!IsAside && UIManager.HasUI()) GiveBack(Interface);      // a panel that has come all the same can be seen and closed, else the land would be held for ever
    }

    public void SettingsTapped()
    {
        if (!IsAside && UIManager.CanOpenNewPanel()) Run(StepAside());
    }

    IEnumerator<Wait> StepAside()
    {
        var lesson = CurrentRunningTutorData_;
        List<Node> shown = new[] { lessonScreen.Node, tutorMaskPanel.Node, _fingelGuide.Alive()?.Node }.OfType<Node>().Where(static node => node.IsOn).ToList();
        bool hadInterface = GuiManager.UICamera!.IsOn;
        foreach (var node in shown) node.IsOn = false;
        GuiManager.UICamera.IsOn = IsAside = true;
        try
        {
            UIPanel_MainPanel.Current!.ClickSettingBtn();
            yield return Wait.Until(static () => !UIManager.Instance.HasUIShowingOrExist(Consts.UIPanel_Setting) && !UIManager.HasUI());
        }
        finally
        {
            IsAside = false;
            lessonScreen.Alive()?.Node.IsOn = true;
        }
        if (CurrentRunningTutorData_ != lesson) yield break;        // broken off, and everything given back

        GuiManager.UICamera.Alive()?.IsOn = hadInterface;
        foreach (var node in shown) node.Alive()?.IsOn = true;
        if (hasToGoOn) GoNextTutor();
    }
}
