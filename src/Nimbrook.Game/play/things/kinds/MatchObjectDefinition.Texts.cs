/*
 * Supplies the names, level labels and descriptions of a kind. ReadTexts stores the keys at load
 * time, and the properties look the texts up through LanguageManager whenever they are read.
 * DescriptionShort_Base picks the one text that fits the kind, and DescriptionAfter changes it
 * only for nests that tell their eggs.
 */
namespace Nimbrook;

// What the player reads about it.
public partial class MatchObjectDefinition
{
    const int SecondsPerMinute = 60;

    public string m_locKey_Name = "", m_locKey_NamePlural = "", m_locKey_Description = "", m_locKey_Chain = "", m_locKey_Action = "", m_locKey_Text2 = "";
    public string EnglishName = "";
    public int VisibleLevel = -1;                       // below 1: shows none
    public string Selected_GameTip = "", OnCreatedDialogID = "";

    /// <summary>What a feature makes of its description.</summary>
    internal Func<string>? Tells;

    public bool HasVisibleLevel => VisibleLevel > 0;

    /// <summary>A building site is called after what it becomes.</summary>
    public string Name => m_locKey_Name == "Obj/Name/DI_Build_Build" && GetDefinition(DelayFinishTo) is { } building ? Text(m_locKey_Name, building.Name) : Text(m_locKey_Name);
    /// <summary>
    /// A kind without a plural key falls back to its singular name.
    /// </summary>
    public string NamePlural => Text(m_locKey_NamePlural != "" ? m_locKey_NamePlural : m_locKey_Name);
    public string ChainName => Text(m_locKey_Chain);
    public string Text2 => Text(m_locKey_Text2);

    /// <summary>With its level below it, for whoever compares two of a chain.</summary>
    public string NameAndLevel => $"{Name}\n({Text("Script/ObjectLevelLabel_WithNumber", ItemLevel)})";

    /// <summary>
    /// Uses VisibleLevel and is empty below 1, while NameAndLevel shows ItemLevel without such a
    /// test.
    /// </summary>
    public string GetVisibleLevelText() => HasVisibleLevel ? Text("Script/ObjectLevelLabel_WithNumber", VisibleLevel) : "";
    public string GetVisibleLevelTextShortParenthetical() => HasVisibleLevel ? Text("Script/ObjectLevelLabel_WithNumber_Short", VisibleLevel) : "";

    /// <summary>With the numbers of this kind in it.</summary>
    public string DescriptionShort_Base
    {
        get
        {
            // The first case that fits wins, so the order decides: an empty key gives no text even
            // when a feature has set Tells, and Tells goes before the special cases after it.
            string key = m_locKey_Description;
            if (key == "") return "";
            if (Tells != null) return Tells();
            // The site's text needs the name of the finished building; when no such definition is
            // found, the description is empty.
            if (key == "Obj/Desc/DI_Build_Build") return GetDefinition(DelayFinishTo) is { } building ? Text(key, building.Name) : "";
            // Delay is cut to whole seconds and divided as integers, so 150 gives 2 minutes and 59
            // gives 0.
            if (HasCategory(CategoryID.infiniteenergy)) return Text(key, (int)Delay / SecondsPerMinute);
            if (TellsEggs) return EggsLeft(Content);
            if (NimbrookAppConfig.MANUAL_WAKE_SLEEP_ENABLED && key.Contains("Desc/MonsterHouse_")) return Text("Script/Home_Description_WakeTest");

            return Text(key);
        }
    }

    /// <summary>
    /// The mega nest is the one nest that does not count its eggs and goes on to the later cases.
    /// </summary>
    bool TellsEggs => HasCategory(CategoryID.Nests) && PrefabName != "Mystery_Egg_MegaNest";

    /// <summary>
    /// DescriptionShort_Base passes Content. DescriptionAfter passes the range per tap times the
    /// taps left: 2 to 3 eggs and 4 taps make 8 to 12.
    /// </summary>
    static string EggsLeft(RangeI eggs) => Text("Obj/Desc/Dragon_Life_Nest", eggs.ToReadableString());

    /// <summary>Of one that was tapped already.</summary>
    internal string DescriptionAfter(int tapsLeft) => TellsEggs && TapBehavior is { CreationCount_Range: var eggs } ? EggsLeft(new(eggs.Min * tapsLeft, eggs.Max * tapsLeft)) : DescriptionShort_Base;

    /// <summary>
    /// Kinds may lack a key, and an empty one gives an empty text without a lookup.
    /// </summary>
    static string Text(string key) => key == "" ? "" : LanguageManager.GetText(key);
    /// <summary>
    /// Puts the value into the text that the key gives.
    /// </summary>
    static string Text(string key, object value) => Text(key).With(value);

    void ReadTexts(ExcelRow row)
    {
        m_locKey_Name = row.Cell("Key - Name").String;
        m_locKey_NamePlural = row.Cell("Key - Name - Plural").String;
        m_locKey_Description = row.Cell("Key - Desc").String;
        m_locKey_Chain = row.Cell("Key - Chain").String;
        m_locKey_Action = row.Cell("Key - Action").String;
        m_locKey_Text2 = row.Cell("Key - Text2").String;
        // Looked up once at load, unlike Name, which asks for its text at each read.
        EnglishName = m_locKey_Name == "" ? "" : LanguageManager.GetEnglish(m_locKey_Name);
        VisibleLevel = row.Cell("Visible Level").Int32;
        Selected_GameTip = row.Cell("On Selected: Game Tip").String;
        OnCreatedDialogID = row.Cell("On Created: Dialog ID").String;
    }
}
