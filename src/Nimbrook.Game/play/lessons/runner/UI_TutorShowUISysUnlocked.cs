namespace Brevin;

/// <summary>Tells of a new feature: its picture, its name, and the flight of the picture to the new button.</summary>
public sealed class UI_TutorShowUISysUnlocked : UI_TutorAtomBaseData
{
    public string controlParentName = "", ControlName_ = "";   // see InterfaceControls
    public int controlIdx = -1;
    public float showTime = 1, flyTime = 0.5f;
    public string tipLocKey = "", iconName = "";       // without a name it is called like the tip of the lesson
    public bool needSelectIcon;                         // the picture of that name, not that of the tutorial

    Node? button;

    public override void OnBeginTutor(TutorTurn turn, Clips? animator) => turn.Run(async () =>
    {
        Manager.HideMask();
        button = InterfaceControls.Find(controlParentName, ControlName_, controlIdx);
        if (button != null)
        {
            UIPanel_MainPanel.Current?.RefreshButtons();     // it gets its place now
            button.IsOn = true;
            SetSeen(false);
            await turn.Open(Consts.UIPanel_FunctionOpen, () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_FunctionOpen, UILayer.Popup, success: panel => Announce(panel, turn)));
        }
        if (!turn.IsOver && UIManager.HasUI()) Manager.GameReload();     // the player has opened something meanwhile: that comes first
        else turn.GoOn();
    });

    void Announce(PopupUIBase? panel, TutorTurn turn)
    {
        if (panel is UIPanelSysUnlockedTip tip)
            tip.ShowTutorIcon(Manager.currentTutorStep, button!.WorldPosition, showTime, flyTime,
                tipLocKey != "" ? tipLocKey : $"Tip/Header/{Manager.currentTutorStep}",
                needSelectIcon ? iconName : "");
        turn.After(showTime + flyTime, () => SetSeen(true)).Forget();
    }

    /// <summary>When the picture has landed on it.</summary>
    void SetSeen(bool seen)
    {
        if (button) button.GetOrAdd<Widget>().Alpha = seen ? 1 : 0;
    }

    public override void OnEndTutor() => SetSeen(true);
}
