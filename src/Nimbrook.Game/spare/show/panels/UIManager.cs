/*
 * Finds, counts and closes panels. Open ones are in uiList, whose last entry is the current one,
 * and closed ones wait in panelDict under their names. The overloads that take a node fetch its
 * panel and pass that on.
 */
namespace Nimbrook;

public partial class UIManager
{
    /// <summary>Open, or closed and waiting to be opened again.</summary>
    public PopupUIBase? GetUIByPrefabNameInPool(string uiName) =>
        GetUIByPrefabName(uiName).Alive() ?? (panelDict.TryGetValue(uiName, out var waiting) ? waiting.Find(static node => node).Alive()?.Get<PopupUIBase>() : null);

    /// <summary>The one at the back.</summary>
    public PopupUIBase? GetCurrentShowingUI() => uiList.Count > 0 ? uiList[^1] : null;

    public static int GetShowingUIStackCount() => uiList.Count;

    public void ClearHomeWaitingAction() => homeScene_tipActionQueue.Clear();

    /// <summary>
    /// Throws when there is no child named "Camera".
    /// </summary>
    public Camera CommonUI_Camera => Node.Child("Camera")!.Get<Camera>()!;
    public float RootScaleX => Node.Scale.X;
    public float RootScaleY => Node.Scale.Y;
    public float RootAspectRatio => PanelWidth / PanelHeight;

    public void CloseUIPanel(Node? panelGO, bool showLastUI = true) => CloseUIPanel(panelGO.Alive()?.Get<PopupUIBase>(), showLastUI);
    public float CloseAssignUI(Node? gO) => CloseAssignUI(gO.Alive()?.Get<PopupUIBase>());

    /// <summary>Calls back when the last one is gone.</summary>
    public async void CloseAllUI(Action? closeAllCallBack)
    {
        // The inner call returns the seconds that closing takes, so the callback runs only after
        // them. Callers cannot await this method.
        await Wait.Seconds(CloseAllUI(progressCB: false));
        closeAllCallBack?.Invoke();
    }
}
