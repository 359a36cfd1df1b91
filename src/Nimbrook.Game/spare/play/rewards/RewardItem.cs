/*
 * Says how a reward presents itself: not a buff unless a subclass says so, and with its count as
 * text.
 */
namespace Nimbrook;

public partial class RewardItem
{
    public virtual bool IsBuff => false;
    /// <summary>
    /// A count of 3 gives "x3"; 0 or less gives no text.
    /// </summary>
    public virtual string GetNumText() => Num < 1 ? "" : $"x{Num}";
}
