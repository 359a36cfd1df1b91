namespace Nimbrook;

/// <summary>Which templates say what. The words of a chain of merges grow grander with its length.</summary>
public static class FloatingTextManager
{
    public const string PointsAmountPrefabName = "SceneWorldUITitle_023";

    public static readonly string[] ChainTextPrefabNames = ["SceneWorldUITitle_002", "SceneWorldUITitle_002", "SceneWorldUITitle_003", "SceneWorldUITitle_004", "SceneWorldUITitle_005"];

    static readonly Dictionary<CurrencyID, string> CurrencyFloatingTextPrefabNames = new()
    {
        [CurrencyID.Emblems] = "FloatingTextPro_Emblems1", [CurrencyID.Stone] = "FloatingTextPro_Stone1",
        [CurrencyID.Premium] = "FloatingTextPro_Premium1", [CurrencyID.Energy] = "FloatingTextPro_Energy1",
        [CurrencyID.IslandEnergy] = "FloatingTextPro_DemonIsland_Vigor", [CurrencyID.IslandPower] = "FloatingTextPro_DemonIsland_Horn",
    };

    public static string? GetCurrencyFloatingText(CurrencyID currency)
    {
        if (!CurrencyFloatingTextPrefabNames.TryGetValue(currency, out string? template)) GuiManager.ErrorMessage($"Could not find a floating text prefab for currency ID: {currency}");
        return template;
    }
}
