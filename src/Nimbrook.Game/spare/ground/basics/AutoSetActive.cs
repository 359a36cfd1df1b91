namespace Nimbrook;

/// <summary>Shows and hides nodes for this edition of the game.</summary>
public class AutoSetActive : Component
{
    public sealed class FieldData
    {
        public Node? Target;
        public bool IsNoMini, IsMini;   // in which it shows
    }

    public List<FieldData> _fields = [];

    protected override void OnCreated()
    {
        foreach (var field in _fields) field.Target.TrySetActive(VersionSetting.GetInstance().IsMini ? field.IsMini : field.IsNoMini);
        AfterAwake();
    }

    protected virtual void AfterAwake() { }
}
