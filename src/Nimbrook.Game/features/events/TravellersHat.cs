namespace Nimbrook;

/// <summary>The eggs of those who travel with the driftlands wear what is worn there, and at home their lantern.</summary>
public sealed class TravellersHat : Component
{
    static string WornHere => FFEventManager.curEnterEventID switch
    {
        EventLevelID.PolarKingdom or EventLevelID.Christmas => "_snow",
        EventLevelID.Tulip or EventLevelID.HangingGarden => "_tulip",
        EventLevelID.Beauty or EventLevelID.Midsummer => "_rose",
        EventLevelID.Tropic or EventLevelID.SummerBeach or EventLevelID.Pharaoh => "_palm",
        EventLevelID.Baking => "_cake",
        _ => "",
    };

    protected override void OnCreated()
    {
        if (Node.Get<Component_Nest>().Alive() is { } nest) nest.Pictures += WornHere;
        else if (Node.Get<Sprite>() is { Picture: { } own } egg) egg.Picture = Assets.Get<Picture>(own.Address + WornHere);
    }
}
