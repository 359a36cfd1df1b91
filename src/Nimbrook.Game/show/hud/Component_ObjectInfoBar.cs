namespace Nimbrook;

/// <summary>Tells at the lower edge of the screen what is selected, and takes it away when the player wants.</summary>
public sealed partial class Component_ObjectInfoBar : Component
{
    const float RiseSeconds = 0.24f, SinkSeconds = 0.14f, PunchSeconds = 0.4f;
    const float SecondsUntilShown = 0.12f;              // what a quick tap takes away needs no words
    const float PictureSize = 88;
    const string Moving = "ObjectInfoBar";

    // filled by the template
    public Node ChooseContainer = null!;
    public Image thingPicture = null!;
    public Component_Vexa_DrawnObjectIcon figure = null!;  // in its place, of who is dressed for a driftland
    public Label ObjectName = null!, ObjectTier = null!, ObjectDesc = null!;
    public Node SellBtn = null!, leave = null!, price = null!;
    public Label Button_Sell_Amount = null!;

    DrawnObject? m_activeInfoObject;

    static Component_ObjectInfoBar? Current => UIPanel_MainPanel.Current?.ObjectInfoBar;

    /// <summary>Nothing is selected.</summary>
    public bool NoSelectNow => !m_activeInfoObject;

    protected override void OnCreated() => (ChooseContainer.Position, ChooseContainer.IsOn) = (hiddenAt, false);

    public static void Show(DrawnObject selected) => Current.Alive()?.ShowFor(selected);
    public static void Hide(DrawnObject deselected) => Current.Alive()?.ObjectDeselected(deselected);

    public void ShowFor(DrawnObject selectedObject, bool isForceUpdate = false)
    {
        if (selectedObject.ShipRoot || selectedObject.Definition is not { Name: not "" } kind || Game.Instance.CurrentLevel is { m_state: LevelStateID.Complete }) return;

        Rise(selectedObject.HasTapsAvailable() ? Gesture.TapSeconds : SecondsUntilShown);       // nor what it opens
        if (m_activeInfoObject == selectedObject && !isForceUpdate) return;

        m_activeInfoObject = selectedObject;
        Write(kind);
        ShowBin(kind);
        ShowWork();
        ShowWayToBook(kind);
        CheckWorkWorkBtnState(kind);
    }

    /// <summary>Writes again what it says.</summary>
    public void ForceUpdataCurrent_ShowInfo()
    {
        if (m_activeInfoObject) ShowFor(m_activeInfoObject, isForceUpdate: true);
    }

    /// <summary>Another object may have been selected meanwhile: then it stays.</summary>
    public void ObjectDeselected(DrawnObject deselectedObject)
    {
        if (ReferenceEquals(m_activeInfoObject, deselectedObject)) ClearInfo();
    }

    public void ClearInfo()
    {
        m_activeInfoObject = null;
        Tween.Stop(ChooseContainer, Moving);
        Tween.Move(ChooseContainer, hiddenAt, SinkSeconds).With(Ease.InQuad).Named(Moving).Then(() => ChooseContainer.IsOn = false);
    }

    partial void ShowWork();
    partial void CheckWorkWorkBtnState(MatchObjectDefinition kind);
}
