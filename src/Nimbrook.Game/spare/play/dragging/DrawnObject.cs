namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>It rests where it belongs.</summary>
    public bool IsRightMetaCell(bool ignoreSelect) => Idle && (ignoreSelect || !Highlighted) && m_targetMetaCell == m_metaCell;
}
