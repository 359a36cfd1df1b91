namespace Nimbrook;

/// <summary>Over mist that cannot be lifted yet: what has to be found first, or a lock.</summary>
public sealed class Component_IslandFogLock : Component
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_IslandFogLock";

    const float PictureSize = 128;

    static readonly Color waiting = new(0.5f, 0.46f, 0.62f);

    // filled by the template
    public Image LockObj = null!, itemIcon = null!;

    internal static Component_IslandFogLock? PutOver(DrawnObject sign)
    {
        if (PrefabDB.Find(Template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        made.WorldPosition = new(sign.Position2D, 0);
        return made.Get<Component_IslandFogLock>();
    }

    /// <summary>What was found already is shown in its colours: then only the mist before it is in the way.</summary>
    internal void UpdateUnlock(DemonIslandFogDefinition fog, bool isPremium)
    {
        bool isFound = fog.PremiseName == "" || fog.IsPremiseFound;
        LockObj.Color = isFound && !isPremium ? Color.White : waiting;
        itemIcon.ShowFitted(fog.PremiseName == "" ? Assets.Get<Picture>("icon_horn") : PrefabDB.PictureOf(fog.PremiseName), PictureSize);
        itemIcon.Color = isFound ? Color.White : waiting;
    }
}
