namespace Nimbrook;

/// <summary>Over mist that cannot be lifted yet: what has to be found first.</summary>
public sealed class Component_IslandFogLock : Component
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_IslandFogLock";

    const float PictureSize = 128;

    public Image itemIcon = null!;                      // filled by the template

    internal static Component_IslandFogLock? PutOver(DrawnObject sign, string thing)
    {
        if (PrefabDB.Find(Template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        made.WorldPosition = new(sign.Position2D, 0);
        var mark = made.Get<Component_IslandFogLock>()!;
        mark.itemIcon.ShowFitted(PrefabDB.PictureOf(thing), PictureSize);
        return mark;
    }
}
