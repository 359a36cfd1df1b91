namespace Nimbrook;

public partial class UIPanelBase
{
    /// <summary>Fetches what it needs before anybody opens it.</summary>
    public virtual void PreloadUI() { }

    public virtual void ShowUIPanel() => UIManager.Instance.OpenUIPanel(this);
    public virtual void HideUIPanel() => UIManager.Instance.CloseUIPanel(this);
}
