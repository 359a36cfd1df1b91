namespace Nimbrook;

public static partial class EventHub
{
    static partial void LookAtShore(ref bool isOpen, ref bool isCalling) => (isOpen, isCalling) = (DemonIslandManager.Instance.CanCrossOver, DemonIslandManager.Instance.IsCalling);
}
