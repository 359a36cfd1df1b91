namespace Nimbrook;

// The operator may show some players another camp or another set of levels. Without his word the last choice stays.
public sealed partial class LevelManager
{
    public const string NoNetWork = "None";             // he has said nothing

    internal const string LevelABTest = "LevelABTest";  // the last choice

    public static string HomeName = "";                 // whose map the camp has
    public static bool SetNewHomeName;                  // it is another one than last time
    public static bool Level_BTest;                     // the other set of levels is played

    /// <summary>A camp that this program does not know looks as usual.</summary>
    public static string HomeMap => HomeName != "" && ShippedText.Has(Level.GetLevelResourceName(HomeName)) ? HomeName : Consts.LEVEL_HOME;

    /// <summary>Before the levels are read.</summary>
    public void ChooseVariants()
    {
        ChooseHome();
        ChooseLevels();
    }

    static void ChooseHome()
    {
        if (Said(RemoteConfigKey.garden_curse) is not { } said) return;

        string last = LocalSaveManager.GetString(Consts.HomeABTest, Consts.LEVEL_HOME);
        HomeName = said == NoNetWork ? last : said;
        SetNewHomeName = HomeName != last;
        if (SetNewHomeName) LocalSaveManager.SetString(Consts.HomeABTest, HomeName);
    }

    static void ChooseLevels()
    {
        if (Said(RemoteConfigKey.level) is not { } said) return;

        if (said == NoNetWork)
        {
            Level_BTest = LocalSaveManager.GetInt(LevelABTest, 1) > 0;
            return;
        }
        if (!bool.TryParse(said, out Level_BTest)) Log.Error($"the remote setting of the levels is {said}, neither true nor false");
        if (LocalSaveManager.GetInt(LevelABTest, 0) > 0 != Level_BTest) LocalSaveManager.SetInt(LevelABTest, Level_BTest ? 1 : 0);
    }

    static string? Said(RemoteConfigKey key) => RemoteConfigData.Of(key)?["show"]?.ToString();
}
