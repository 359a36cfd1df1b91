namespace Nimbrook;

/// <summary>What changes with the player's language: looked at when it is made and, if asked for, a few times a second.</summary>
public abstract class LanguageFollower : Component
{
    const int k_pollEveryNUpdates = 20;

    public bool m_pollForLanguageUpdate;

    string m_thisObjectsMostRecentLanguageCode = "";
    int m_currentPollStep;

    protected abstract void UpdateForNewLanguage();

    public void CheckForLanguageChange()
    {
        if (m_thisObjectsMostRecentLanguageCode == LanguageManager.CurrentLangaugeCode) return;

        m_thisObjectsMostRecentLanguageCode = LanguageManager.CurrentLangaugeCode;
        UpdateForNewLanguage();
    }

    protected override void OnCreated() => CheckForLanguageChange();

    protected override void OnFrame()
    {
        if (!m_pollForLanguageUpdate || m_currentPollStep++ < k_pollEveryNUpdates) return;

        m_currentPollStep = 0;
        CheckForLanguageChange();
    }
}
