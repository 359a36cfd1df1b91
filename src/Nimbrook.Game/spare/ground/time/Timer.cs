namespace Nimbrook;

public partial class Timer
{
    public void SetOriginalTime(float newLifetime)
    {
        m_originalTime = newLifetime;
        m_timeLeft = Math.Min(m_timeLeft, newLifetime);
    }
    public void ResetToPercent(float percentLeft) => m_timeLeft = m_originalTime * percentLeft;
}
