namespace Nimbrook;

public partial class FloatingText
{
    /// <summary>At the end of its time, which becomes longer by the flight.</summary>
    public FloatingText FlyToPosition(Vector2 uiCenter, float time)
    {
        (_targetPosition, _additionalTravelTime) = (uiCenter, time);
        m_lifetime.AddTime(time);
        return this;
    }

    public FloatingText AddCompleteCallback(Action callback)
    {
        _callback = callback;
        return this;
    }

    /// <summary>Called at its end instead of removing it, for those who use it again.</summary>
    public void AddCustonmDestroyFunc(Action function) => _customDestroyFunc = function;

    /// <summary>In front of a widget, in its middle.</summary>
    public FloatingText OverUI(Widget widget)
    {
        Reparent(widget.Node);
        Globals.SetLayerOnAll(Node, widget.Node.Group);
        return this;
    }

    public FloatingText Reparent(Node parent)
    {
        Node.Attach(parent);
        Node.Position = Vector3.Zero;
        return this;
    }

    public static void CreateBonusPointsText(string text, int points, Template template, Vector3 position) => Create(text, TextTypeID.Text, template, position, Tilt, ScaleOf(points));

    public static void CreateDragonPowerUp(DrawnObject owner, int amount) => CreateDragonPowerUpAtLocation(owner.Position3D, amount);
    public static void CreateDragonPowerUpAtLocation(Vector3 position, int amount) => ShowGain(PrefabDB.kPrefabName_TextDragonPowerUp, amount, position, CreatureScale);
}
