namespace Nimbrook;

/// <summary>A text in the world, on one label or on several that lie behind each other. One that was set by its key follows the player's language.</summary>
public sealed partial class Localization_TextObjectToggler : LanguageFollower
{
    const string k_REPLACE_NUMBER_SIGN = "{#}";

    string m_locKey = "", m_unlocalizedPrepend = "", m_unlocalizedAppend = "", m_unlocalizedReplace = "";

    /// <summary>All labels on its node and below; the first is in front.</summary>
    List<Label> m_orrinTextObjs
    {
        get
        {
            if (field.Count == 0) Node.AllBelow(field, hidden: true);
            return field;
        }
    } = [];

    public string GetText() => m_orrinTextObjs is [var first, ..] ? first.Text : "";

    /// <summary>The translation between two fixed texts, with the last one in the place of its number. It can be left out until the language changes.</summary>
    public void SetText_ByLocKey(string locKey, string unlocalizedPrepend = "", string unlocalizedAppend = "", string unlocalizedReplace = "", bool isShowLockKey = true)
    {
        m_locKey = locKey;
        if (locKey == "") return;

        (m_unlocalizedPrepend, m_unlocalizedAppend, m_unlocalizedReplace) = (unlocalizedPrepend, unlocalizedAppend, unlocalizedReplace);
        UpdateStringsBasedOnCurrentLanguage(isShowLockKey);
    }

    public void UpdateStringsBasedOnCurrentLanguage(bool isShowLockKey)
    {
        if (m_locKey == "") return;

        string text = m_unlocalizedPrepend + (isShowLockKey ? LanguageManager.GetText(m_locKey) : "") + m_unlocalizedAppend;
        Write(m_unlocalizedReplace != "" ? text.Replace(k_REPLACE_NUMBER_SIGN, m_unlocalizedReplace) : text);
    }

    /// <summary>The same in every language.</summary>
    public void SetText(string text, string unlocalizedPrepend = "", string unlocalizedAppend = "")
    {
        m_locKey = "";
        Write(unlocalizedPrepend + text + unlocalizedAppend);
    }

    /// <summary>Of the text in front. Those behind it keep theirs.</summary>
    public void SetColor(InfoTextColorID colorID)
    {
        if (m_orrinTextObjs is [var first, ..]) first.Color = ColorOf(colorID);
    }

    static Color ColorOf(InfoTextColorID color) => color switch
    {
        InfoTextColorID.Blue => new(0.62f, 0.87f, 1),
        InfoTextColorID.Green => new(0.72f, 0.95f, 0.52f),
        InfoTextColorID.Red => new(1, 0.56f, 0.52f),
        InfoTextColorID.Yellow => new(1, 0.86f, 0.38f),
        _ => Color.White,
    };

    protected override void UpdateForNewLanguage()
    {
        foreach (var label in m_orrinTextObjs) label.Node.IsOn = true;
        UpdateStringsBasedOnCurrentLanguage(isShowLockKey: true);
    }

    void Write(string text)
    {
        foreach (var label in m_orrinTextObjs) label.Text = text;
    }
}
