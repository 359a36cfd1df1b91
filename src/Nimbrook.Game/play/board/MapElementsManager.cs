namespace Nimbrook;

/// <summary>What the land of a camp looks like.</summary>
public static class MapElementsManager
{
    // A camp begins with the other square of the pattern than a level.
    static readonly Dictionary<string, string> land = new()
    {
        ["Cell_Grass_Light"] = "Cell_Grass_Dark", ["Cell_Grass_Dark"] = "Cell_Grass_Light",
        ["Cell_Dirt_LightBrown"] = "Cell_Dirt_MottledBrown", ["Cell_Dirt_MottledBrown"] = "Cell_Dirt_LightBrown",
        ["Cell_Orange_Light"] = "Cell_Orange_Dark", ["Cell_Orange_Dark"] = "Cell_Orange_Light",
    };

    public static string LoadLandCellPrefabName(string oldName) => land.GetValueOrDefault(oldName, oldName);
}
