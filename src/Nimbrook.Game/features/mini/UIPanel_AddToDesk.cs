namespace Nimbrook;

/// <summary>Tells how the game is found again with one tap.</summary>
public sealed class UIPanel_AddToDesk : PopupUIBase
{
    const string AddToDeskPip = "AddToDeskPip";

    public static bool WasOpened => LocalSaveManager.GetBool(AddToDeskPip, false);

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (WasOpened) return;

        LocalSaveManager.SetBool(AddToDeskPip, true);
        UIPanel_MainPanel.Current?.RefreshButtons();
    }
}
