namespace Nimbrook;

// Two things change places.
public partial class DrawnObject
{
    /// <summary>Merges where the other lies when enough of its kind lie there, else both change places. False leaves them where they are.</summary>
    public bool TrySwapObjectWith_OrMatchOverlap(DrawnObject obj)
    {
        if (ReferenceEquals(obj, this) || m_metaCell is null || obj.m_metaCell is not { } there) return false;
        if (!IsInADraggableState() || !obj.IsInADraggableState()) return false;
        if (!ReferenceEquals(Definition, obj.Definition) || !there.CanBeOverlapOccupiedBy(this) || !MergeGroup.At(there, this).EnoughMatchPartners) return SwapMetaCellsWith(obj);

        UpdateDragOrClickTargetCell(there, createGreenArrowFeedback: true);
        return true;
    }

    /// <summary>The larger one needs room where the smaller one was. The other goes as near to its old place as it can.</summary>
    public bool SwapMetaCellsWith(DrawnObject obj)
    {
        if (ReferenceEquals(obj, this) || m_metaCell is not { } here || obj.m_metaCell is not { } there) return false;

        VacateMetaCell();
        obj.VacateMetaCell();
        if (Board.Instance.GetEmptyMetaCellNear(there, new(here.m_widthInCells, here.m_heightInCells) { Radius = 0, MayCoverInner = true }) is not { } free)
        {
            OccupyMetaCell(here);
            obj.OccupyMetaCell(there);
            return false;
        }

        UpdateDragOrClickTargetCell(free, createGreenArrowFeedback: true, forceOccupyNewTargetImmediately: true);
        obj.ForcePushHomelessObjectToNewLocationOrOrb(here);
        return true;
    }
}
