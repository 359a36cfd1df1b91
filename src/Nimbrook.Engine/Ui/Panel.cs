using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Groups widgets: one depth, one clip rectangle. Numbers its widgets and then its guests.</summary>
public sealed class Panel : Widget
{
    public Box? Clip { get; set; }
    public Vector2 ClipOffset { get; set; }
    public event Action<Panel>? ClipMoved;
    public void AddGuest(IPanelGuest guest) { }
    public void RemoveGuest(IPanelGuest guest) { }
}

/// <summary>Something else that draws inside a panel and wants places in its order.</summary>
public interface IPanelGuest { int QueuesNeeded { get; } bool TakeQueues(int first); }
