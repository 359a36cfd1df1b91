namespace Nimbrook;

/// <summary>
/// Lantern folk and bell folk travel with the driftlands. Their eggs, and the heads of the lantern folk, wear what is worn there; at home they
/// have their lantern and their bell. Light and boxes look as they do there, too.
/// </summary>
public sealed class TravellersHat : Component
{
    public float Size;                                  // of the head under it; 0: the whole picture wears it, as eggs and nests do

    internal static string Here => FFEventManager.curEnterEventID switch
    {
        EventLevelID.PolarKingdom or EventLevelID.Christmas => "_snow",
        EventLevelID.Tulip or EventLevelID.HangingGarden => "_tulip",
        EventLevelID.Beauty or EventLevelID.Midsummer => "_rose",
        EventLevelID.Tropic or EventLevelID.SummerBeach or EventLevelID.Pharaoh => "_palm",
        EventLevelID.Baking => "_cake",
        EventLevelID.Oktoberfest => "_harvest",
        _ => "",
    };

    /// <summary>A picture as it is there, if it is another one.</summary>
    internal static string LookHere(string picture) => Assets.Has<Picture>(picture + Here) ? picture + Here : picture;

    protected override void OnCreated()
    {
        if (Here == "") return;

        if (Size > 0) PutOn();
        else if (Node.Get<Component_Nest>().Alive() is { } nest) nest.Pictures += Here;
        else if (Node.Get<Sprite>() is { Picture: { } own } egg) egg.Picture = Assets.Get<Picture>(own.Address + Here);
    }

    void PutOn()
    {
        var parts = new List<Sprite>();
        Node.AllBelow(parts, hidden: true);
        if (parts.Find(static part => part.Node.Name == "hat") is not { } hat) return;

        hat.Picture = Assets.Get<Picture>("hat" + Here);
        hat.Node.Scale = new(Size);
    }
}

/// <summary>Hatched bell folk keep their pointed hats, but all they wear takes the colours of the land.</summary>
public sealed class TravellersCloth : Component
{
    static readonly Dictionary<string, Material> cloths = new()
    {
        ["_snow"] = Dyed(38, 0.75f, 1.15f), ["_tulip"] = Dyed(118), ["_rose"] = Dyed(165), ["_palm"] = Dyed(-66, 1, 1.08f), ["_cake"] = Dyed(-150, 0.9f, 1.1f),
        ["_harvest"] = Dyed(-153, 1.3f),
    };

    static Material Dyed(float hue, float saturation = 1, float brightness = 1) => new(HSV.HSV_Material) { Hue = hue, Saturation = saturation, Brightness = brightness };

    protected override void OnCreated()
    {
        if (!cloths.TryGetValue(TravellersHat.Here, out var cloth)) return;

        var parts = new List<Sprite>();
        Node.AllBelow(parts, hidden: true);
        foreach (var part in parts.Append(Node.Get<Sprite>()))
            if (part is { Node.Name: not ("head" or "Shadow") }) part.SharedMaterial = cloth;
    }
}
