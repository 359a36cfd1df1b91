namespace Nimbrook;

// A control of the interface that is lifted above the dark.
public sealed partial class UI_TutorManager
{
    const string Pointing = "Press";
    const int AboveDark = 690;                          // the dark has 680; above both lies what wants an answer at any time

    readonly List<HightLightUIItem> highlighted = [];

    /// <summary>A button that the running tutorial tells of shows already, although others wait for the end.</summary>
    public bool Presents(string control)
    {
        for (int i = 0; i <= CurrentRunningDataIndex_ && IsTutoring(); i++)
            if (CurrentRunningTutorData_!.GetDataByIndex(i) is UI_TutorTouchUIObjet { ControlName_: var pressed } && pressed == control
                || CurrentRunningTutorData_.GetDataByIndex(i) is UI_TutorShowUISysUnlocked { ControlName_: var unlocked } && unlocked == control) return true;
        return false;
    }

    /// <summary>It works as it always does, and so does the whole window that it lies in. One that was hidden until now stays.</summary>
    public void HighLightUIItem(Node control)
    {
        control.IsOn = true;
        Point(Globals.GetTotalBounds(control.Get<IHasButton>() is { } card ? card.Button : control).Center);     // a card's name stays readable
        if (control.Above<PopupUIBase>() is not (null or UIPanel_MainPanel)) { HideMask(); return; }

        ShowMask();
        var lift = control.Add<HightLightUIItem>();
        lift.Create(AboveDark);
        highlighted.Add(lift);
    }

    public void EndHighLightUI()
    {
        foreach (var lift in highlighted)
            if (lift) lift.Destroy();
        highlighted.Clear();
        if (tutorUIPanel && tutorUIPanel.Child(Figures + Pointing) is { } hand) hand.IsOn = false;
    }

    /// <summary>A hand presses there, and whoever speaks steps aside for it.</summary>
    void Point(Vector3 place)
    {
        if (GuiManager.UICamera is not { } seenBy || tutorUIPanel.Child(Figures + Pointing) is not { } hand) return;

        var onScreen = seenBy.ToScreen(place);
        if (Ui.At(new(onScreen.X, onScreen.Y)).Alive()?.Above<UIPanel_TomeTipDialog>() is { } speech) speech.ForceHide();
        hand.WorldPosition = Node.Below<Camera>()!.ToWorld(onScreen);
        hand.IsOn = true;
    }
}
