/*
 * Keeps tap counts for each object and two blocking switches shared by all of them.
 */
namespace Nimbrook;

public partial class DrawnObject
{
    public static bool BlockTapAndDrag, BlockTapAndDragOnce;   // set by tutorials

    public int m_tapsLeft, m_startingTaps;

    public virtual void Tapped() => NotBuilt.Yet("taps");
    public virtual void DoubleTapped() => NotBuilt.Yet("taps");
}
