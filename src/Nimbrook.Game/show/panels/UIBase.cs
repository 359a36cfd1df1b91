namespace Nimbrook;

/// <summary>What panels and the items in them share.</summary>
public abstract partial class UIBase : Component
{
    public bool IsInit { get; protected set; }

    /// <summary>The template it was made from; the panel manager finds open panels by it.</summary>
    public string _prefabName { get; protected set; } = "";

    public virtual void InitPanel() => IsInit = true;
    public virtual void OnRefresh() { }
    public virtual void SetUIInfo(string prefabName) => _prefabName = prefabName;
}
