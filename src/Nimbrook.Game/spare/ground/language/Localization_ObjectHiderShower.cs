namespace Nimbrook;

/// <summary>For pictures with words in them: seen in English only, or in every other language only.</summary>
public sealed class Localization_ObjectHiderShower : LanguageFollower
{
    public bool m_showInEnglish, m_showInNonEnglish = true;

    protected override void UpdateForNewLanguage() => Node.IsOn = LanguageManager.CurrentLanguageIsEnglish ? m_showInEnglish : m_showInNonEnglish;
}
