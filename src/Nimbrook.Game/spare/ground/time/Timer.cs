/*
 * Changes and shows a countdown kept as time left and original time.
 */
namespace Nimbrook;

public partial class Timer
{
    public void SetOriginalTime(float newLifetime)
    {
        m_originalTime = newLifetime;
        // With 8 left, a new lifetime of 5 cuts it to 5; a longer one adds nothing.
        m_timeLeft = Math.Min(m_timeLeft, newLifetime);
    }
    public void ResetToPercent(float percentLeft) => m_timeLeft = m_originalTime * percentLeft;

    public string GetDisplayString(int numberOfSignificantSections = 3) => GetDisplayString(m_timeLeft, false, numberOfSignificantSections);

    public void AddTime(float deltaTime) => m_timeLeft += deltaTime;
    /// <summary>
    /// With 3 left of 10, 7 are left afterwards.
    /// </summary>
    public void Invert() => m_timeLeft = m_originalTime - m_timeLeft;
}
