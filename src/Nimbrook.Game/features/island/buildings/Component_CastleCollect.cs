namespace Nimbrook;

/// <summary>Over a castle that is ready: what it costs to collect it.</summary>
public sealed class Component_CastleCollect : Component_WorldPopup
{
    public const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_CastleCollect";

    const float Lower = -1;                             // its tower is tall

    public Label lab_EnergyCost = null!;                // filled by the template

    public static void ShowOver(CastleObject castle)
    {
        if (!IsOpenOver(castle) && Open<Component_CastleCollect>(castle, Template, Lower) is { } popup) IslandPrice.Write(popup.lab_EnergyCost, castle.GetPieceDefinition()?.Price);
    }

    public void OnClickCastleToCollect()
    {
        var castle = BindObject as CastleObject;
        Leave();
        if (castle) castle.ClickToCollect();
    }

    public void ShowCastle()
    {
        var castle = BindObject as CastleObject;
        Leave();
        if (castle) UIPanel_Castle.Open(castle);
    }
}
