namespace Nimbrook;

/// <summary>One kind of tile, and what it stands for on the board.</summary>
public sealed class TiledTile
{
    const int k_TILE_ID_NOT_SET = -1;

    public int ID = k_TILE_ID_NOT_SET;
    public string? PrefabName;              // what it creates
    public int DeadLevelValue;              // how deep the dead land is, 0 for living land
    public FogGroupID FogGroup;
    public string? flag;
    public bool IsStartingCameraLocation;
    public bool IsFiller;                   // one of the further cells of a large object

    public TiledTile(XmlDataItem tileXmlDataItem)
    {
        ID = tileXmlDataItem.AttributeInt32("id");
        foreach (var property in tileXmlDataItem.GetFirstElementWithName("properties")?.Elements("property") ?? [])
            StorePropertyFromXML(property.Attribute("name") ?? "", property.Attribute("value") ?? "");
    }

    public TiledTile(ExcelRow row) => StorePropertiesFromSpreadsheetData(row);

    public void StorePropertyFromXML(string propertyName, string propertyValue)
    {
        if (propertyName == "prefab") PrefabName = propertyValue;
        else if (propertyName == "IsFiller") IsFiller = true;
        else if (propertyName == "cameraStart") IsStartingCameraLocation = true;
        else if (propertyName is "Fog" or "KeyObject") FogGroup = Globals.GetEnumValue<FogGroupID>(propertyValue);
        else if (propertyName == "Flag") flag = propertyValue;
        else GuiManager.ErrorMessage("Unhandled property in TMX tile: " + propertyName);
    }

    /// <summary>The sheet wins over the file. Depths of dead land become known with it.</summary>
    public void StorePropertiesFromSpreadsheetData(ExcelRow row)
    {
        if (ID == k_TILE_ID_NOT_SET) ID = row["Tile ID"].Int32;
        if (row.HasColumn("Prefab"))
        {
            if (!string.IsNullOrEmpty(PrefabName))
                GuiManager.ErrorMessage($"Prefab data set in both tileset XML and Spreadsheet data. It should only be set in one. Prefab: {PrefabName}");
            if (row["Prefab"].HasValue) PrefabName = row["Prefab"].String;
        }
        if (!row.HasColumn("Dead Level")) return;

        DeadLevelValue = row["Dead Level"].Int32;
        if (DeadLevelValue > 0)
            Component_FilledWithDeath.AddDeadLevel(DeadLevelValue, row["Dead HP"].Int32, row["Dead Saturation"].Float, row["Dead Brightness"].Float, row["Revival Score"].Int32);
    }
}
