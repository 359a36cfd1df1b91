namespace Nimbrook;

public enum InfoTextColorID { Blue, Green, Red, White, Yellow }

// Everything that is said over the board. Each answers null or shows nothing when its template is missing.
public sealed partial class FloatingText
{
    const string Points = "SceneWorldUITitle_023";
    const float Tilt = 6, ChainTilt = 8, ChainScale = 1.2f;         // degrees to either side
    const float ChainHeight = 1.9f, LandHeight = 0.5f;              // over the thing that merged last and what is said of its reward; over healed land
    const float PointsScale = 0.85f, GrowthOfMostPoints = 2, MostPoints = 525000;

    /// <summary>The grander, the longer the chain.</summary>
    static readonly string[] praise = ["SceneWorldUITitle_002", "SceneWorldUITitle_002", "SceneWorldUITitle_003", "SceneWorldUITitle_004", "SceneWorldUITitle_005"];

    static readonly string[] celebrations =
        ["Misc/Combo_3B", "Misc/Combo_3C", "Misc/Combo_4B", "Misc/Combo_4C", "Misc/Combo_5B", "Misc/Combo_6B", "Misc/Combo_8A", "Misc/Combo_8C"];

    static readonly Dictionary<CurrencyID, string> gains = new()
    {
        [CurrencyID.Emblems] = "FloatingTextPro_Emblems1", [CurrencyID.Stone] = "FloatingTextPro_Stone1",
        [CurrencyID.Premium] = "FloatingTextPro_Premium1", [CurrencyID.Energy] = "FloatingTextPro_Energy1",
        [CurrencyID.IslandEnergy] = "FloatingTextPro_DemonIsland_Vigor", [CurrencyID.IslandPower] = "FloatingTextPro_DemonIsland_Horn",
    };

    /// <summary>Above an object, and staying with it.</summary>
    public static FloatingText? CreateInfoText(string text, InfoTextColorID color, DrawnObject showOver)
    {
        var made = Create(PrefabDB.kPrefabName_TextInfoNormal_Base + color, text, TopOf(showOver), 1, Tilt);
        if (made != null) made.Node.Attach(showOver.m_localPositionAnimTarget);
        return made;
    }

    /// <summary>Praise for merges that followed from one another. Larger numbers look grander.</summary>
    public static void CreateChainText(string key, int chainCount, Vector3 position) =>
        Create(praise[Math.Min(chainCount, praise.Length - 1)], key, position + Vector3.UnitY * ChainHeight, ChainScale, ChainTilt, isTerm: true);

    public static void CreateCelebrationText(Vector3 position) => CreateChainText(Globals.RandomElement(celebrations)!, Globals.RandomInt(1, praise.Length - 1), position);

    public static void CreateDeathHealedPointsText(int points, Vector3 position) => ShowPoints(points, position + Vector3.UnitY * LandHeight, 1);

    /// <summary>More points are written larger.</summary>
    public static void CreateObjectMatchedPointsText(int points, DrawnObject over) =>
        ShowPoints(points, TopOf(over), PointsScale * (1 + GrowthOfMostPoints * MathF.Log(Math.Max(1, points)) / MathF.Log(MostPoints)));

    static Vector3 TopOf(DrawnObject one) => one.DrawnCenter with { Z = one.Z } + Vector3.UnitY * (one.Height / 2);

    static void ShowPoints(int points, Vector3 position, float scale)
    {
        if (points > 0) Create(Points, $"+{points}", position, scale, Tilt);
    }

    /// <summary>What has been gained. Things of higher levels give larger texts.</summary>
    public static void CreateCurrencyFloatingText(string text, CurrencyID currency, Vector3 position, int itemLevel)
    {
        const float growthPerLevel = 0.2f;
        if (gains.TryGetValue(currency, out string? template)) Create(template, text, position, 1 + growthPerLevel * (itemLevel - 1), Tilt);
        else GuiManager.ErrorMessage($"Could not find a floating text prefab for currency ID: {currency}");
    }
}
