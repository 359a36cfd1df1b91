namespace Nimbrook;

/// <summary>The thing that mist of the Far Shore waits for.</summary>
public sealed class UIPanel_DemonIsland_CloudLockInfo : PopupUIBase
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/UIPanel_DemonIsland_CloudLockInfo";

    // filled by the template
    public UICommonIconItem CommonIconItem = null!;
    public Label Says = null!;

    MatchObjectDefinition? wanted;

    public static void Open(string piece) => UIManager.Show(ModalDialogDefinition.Create(Template), success: panel => ((UIPanel_DemonIsland_CloudLockInfo?)panel).Alive()?.SetInfo(piece));

    void SetInfo(string piece)
    {
        wanted = MatchObjectDefinition.GetDefinition(piece);
        CommonIconItem.InitIconAsync(piece, 0);
        Says.Text = LanguageManager.GetText("UI/DemonIsland/FogUnlockTip").With(wanted?.Name);
    }

    /// <summary>To what brings it nearer now. The picture leads to the book.</summary>
    public void FindTapped()
    {
        ClickCloseBtnEvent();
        if (wanted != null) Ways.FindWayTo(wanted);
    }
}
