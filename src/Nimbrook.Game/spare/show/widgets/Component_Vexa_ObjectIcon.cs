namespace Nimbrook;

/// <summary>A place on a panel that shows what a thing of the world looks like, as large as there is room.</summary>
public sealed class Component_Vexa_ObjectIcon : Component
{
    public float m_scale = 1;

    Node? anchor;                                       // the thing in its place

    /// <summary>Takes the thing with the node around it, and destroys the one before. The rate is the share of the room that it may fill.</summary>
    public void AttachDrawnObject(Node drawnObject, Node SuperRootForAnchor, bool alignToBottom, float rate)
    {
        anchor.Alive()?.Destroy();
        anchor = SuperRootForAnchor;
        Globals.SetVisibility(drawnObject, VisibilityID.Visible);
        var bounds = Globals.GetUITotalBounds(anchor);
        if (bounds.Size.X <= 0 || bounds.Size.Y <= 0) return;

        var room = (Node.Get<Widget>().Alive()?.Size ?? Vector2.One) * rate;
        float scale = m_scale * MathF.Min(room.X / bounds.Size.X, room.Y / bounds.Size.Y);
        drawnObject.Scale = new(scale, scale, 1);
        anchor.Position = new(-scale * bounds.Center.X, alignToBottom ? -room.Y / 2 - scale * bounds.Min.Y : -scale * bounds.Center.Y, 0);
    }
}
