/*
 * Turns one node and component on and another pair off as soon as its own node is shown or hidden.
 * Switch does the work, and the two subclasses only choose the moment. Nothing is switched back
 * afterwards.
 */
namespace Nimbrook;

/// <summary>Switches others when its node is shown or hidden.</summary>
public abstract class ObjectActivator : Component
{
    public Node? needActivateObj, needDeactivateObj;
    public Component? needActivateBehaviour, needDeactivateBehaviour;

    protected void Switch()
    {
        needActivateObj.TrySetActive(true);
        needDeactivateObj.TrySetActive(false);
        needActivateBehaviour.SetEnable(true);
        needDeactivateBehaviour.SetEnable(false);
    }
}

public sealed class ObjectEnableActivateObject : ObjectActivator
{
    protected override void OnShown()
    {
        Switch();
        // Comes after Switch, so that a grid in the parent arranges what is shown by then.
        Node.Parent.Alive()?.Get<Grid>().Alive()?.Arrange();
    }
}

public sealed class ObjectDisableActivateObject : ObjectActivator
{
    protected override void OnHidden() => Switch();
}
