/*
 * Adds up the times of a transition; each way counts its delay and its run.
 */
namespace Nimbrook;

public partial class Component_Vexa_UITransition
{
    public float TotalTransInTime => m_delayTransInBySeconds + m_transInSeconds;
    public float TotalTransOutTime => m_delayTransOutBySeconds + m_transOutSeconds;
    public float TotalTransTime => TotalTransInTime + TotalTransOutTime;
}
