namespace Nimbrook;

// Buildings that let leaves grow, and the leaves, in their season.
public partial class MatchObjectDefinition
{
    const int NoBuilding = -2;

    public LeafActivityType leafActivityType;
    public int LeafActivityObjPoint;                    // what a leaf is worth
    public int LeafActivityObjBuildSec = NoBuilding;
    public string LeafActivityBuildCreateObjName = "";  // the leaf that grows on it

    public bool IsLeafActivityPoint => LeafActivityObjPoint > 0;
    public bool IsLeafActivityBuild => LeafActivityObjBuildSec != NoBuilding;

    internal void ReadLeaves(ExcelRow row)
    {
        LeafActivityObjPoint = row.Cell("Maple Leaf Build Point").Int32;
        LeafActivityObjBuildSec = row.Int("Maple Obj Build Seconds", NoBuilding);
        LeafActivityBuildCreateObjName = row.Cell("Maple Obj Build Create Leaf").String;
        TapGivesNothing = IsLeafActivityBuild;
        if (IsLeafActivityPoint || IsLeafActivityBuild) Tells = TellOfLeaves;
        string season = row.Cell("Maple Season").String;
        if (season != "" && !Enum.TryParse(season, out leafActivityType)) Log.Error("Parse Maple Season Error:::" + season);
    }

    /// <summary>What it brings, while there is land to open with it.</summary>
    string TellOfLeaves()
    {
        var season = LeafActivityManager.Instance;
        if (season.IsFinishAllFogMap || IsLeafActivityBuild && leafActivityType != season.CurActivityType) return Text("Obj/Desc/Leaf_Keepsake");

        return Text(m_locKey_Description, IsLeafActivityPoint ? LeafActivityObjPoint : GetDefinition(LeafActivityBuildCreateObjName)?.LeafActivityObjPoint ?? 0);
    }
}
