namespace Nimbrook;

public partial class Component_Vexa_ModalLevelOptions
{
    /// <summary>Escape leads back here from the map.</summary>
    public void Event_WorldButtonPressed()
    {
        if (!Game.InAnEventArea_Type2_ScorePuzzle) AndroidBackPathItem.AddLevel(Game.CurrentLevelID);
        Event_CampButtonPressed();
    }
}
