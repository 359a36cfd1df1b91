namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The last cells that it moved into: where it falls back to while it lies over others.</summary>
    public MetaCell? HomeMetaCell;

    bool isDragging;

    public bool IsInADraggableState() => NotBuilt.Yet("dragging", false);
    public void StartingDrag() => NotBuilt.Yet("dragging");

    /// <summary>Does its work only when the rectangle is another one.</summary>
    public virtual void UpdateDragOrClickTargetCell(MetaCell newTargetCell, bool createGreenArrowFeedback = false, bool forceOccupyNewTargetImmediately = false) => NotBuilt.Yet("dragging");
    public void OnDrag(Vector2 dragDelta) => NotBuilt.Yet("dragging");
    public void PlayerDroppedFromDrag() => NotBuilt.Yet("dragging");
}
