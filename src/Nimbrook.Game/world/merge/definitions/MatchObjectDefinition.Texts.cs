/*
 * Reads text keys from a sheet row and looks the texts up again each time a property is read. An
 * empty key from the row gives an empty text without asking LanguageManager. EnglishName differs:
 * it is looked up once, while the row is read.
 */
namespace Nimbrook;

// What the player reads about it.
public partial class MatchObjectDefinition
{
    public string m_locKey_Name = "", m_locKey_NamePlural = "", m_locKey_Description = "", m_locKey_Chain = "", m_locKey_Action = "", m_locKey_Text2 = "";
    public string EnglishName = "";
    public int VisibleLevel = -1;                       // below 1: shows none
    public string Selected_GameTip = "", OnCreatedDialogID = "";

    public bool HasVisibleLevel => VisibleLevel > 0;
    public string Name => Text(m_locKey_Name);
    /// <summary>
    /// A row without a plural key falls back to the singular name.
    /// </summary>
    public string NamePlural => Text(m_locKey_NamePlural != "" ? m_locKey_NamePlural : m_locKey_Name);
    public string ChainName => Text(m_locKey_Chain);
    public string ActionText => Text(m_locKey_Action);
    public string Text2 => Text(m_locKey_Text2);

    public virtual string InfoPanelHeadlineText => HasVisibleLevel ? $"{Name} - {LanguageManager.GetText("Script/ObjectLevelLabel")} {VisibleLevel}" : Name;
    /// <summary>
    /// The number replaces {0} inside the translated text, so each language decides where it
    /// stands.
    /// </summary>
    public string GetVisibleLevelText() => HasVisibleLevel ? LanguageManager.GetText("Script/ObjectLevelLabel_WithNumber").Replace("{0}", $"{VisibleLevel}") : "";

    /// <summary>
    /// Nests share one text that names their number of taps, and their own description key is not
    /// used. Mystery_Egg_MegaNest is excepted and shows its own description.
    /// </summary>
    public string DescriptionShort_Base =>
        HasCategory(CategoryID.Nests) && PrefabName != "Mystery_Egg_MegaNest"
            ? LanguageManager.GetText("Obj/Desc/Dragon_Life_Nest").Replace("{0}", NumTaps.ToReadableString())
            : Text(m_locKey_Description);

    static string Text(string key) => key == "" ? "" : LanguageManager.GetText(key);

    void ReadTexts(ExcelRow row)
    {
        m_locKey_Name = row.Cell("Key - Name").String;
        m_locKey_NamePlural = row.Cell("Key - Name - Plural").String;
        m_locKey_Description = row.Cell("Key - Desc").String;
        m_locKey_Chain = row.Cell("Key - Chain").String;
        m_locKey_Action = row.Cell("Key - Action").String;
        m_locKey_Text2 = row.Cell("Key - Text2").String;
        EnglishName = m_locKey_Name == "" ? "" : LanguageManager.GetEnglish(m_locKey_Name);
        VisibleLevel = row.Cell("Visible Level").Int32;
        Selected_GameTip = row.Cell("On Selected: Game Tip").String;
        OnCreatedDialogID = row.Cell("On Created: Dialog ID").String;
    }
}
