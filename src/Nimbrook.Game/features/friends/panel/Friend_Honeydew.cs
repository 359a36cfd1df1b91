namespace Nimbrook;

/// <summary>The button above honeydew: the strongest brookling that sleeps gets up again, or else the strongest that works goes on for longer.</summary>
public sealed class Friend_Honeydew : Component
{
    DrawnObject parentObj = null!;

    public void SetDrawobject(DrawnObject obj) => parentObj = obj;

    public void Click_Event()
    {
        if (!parentObj || !parentObj.AvailableForGeneralUse) return;
        if (ChooseWhoDrinks(Monster.Monsters) is not { } who)
        {
            parentObj.ShakeHead("Friends/NobodyTired", InfoTextColorID.Yellow);
            return;
        }

        int level = parentObj.Definition!.ItemLevel;
        Globals.CreateFromPrefabAt(PrefabDB.Find("Particle/Prefabs/FX_eliminate_glow"), parentObj.Position3D);
        parentObj.DestroyDrawnObject(DeathReasonID.HarvestedAway);      // first, so that two taps don't use it twice
        bool wasAsleep = who.MonsterState == MonsterStateID.Sleep;
        who.Drink(level);
        if (wasAsleep) who.TryEjectFromHome();
        Game.Instance.SaveLevelOrCamp(0, force: false);
    }

    /// <summary>Who has withdrawn to make room is left in peace.</summary>
    internal static Monster? ChooseWhoDrinks(IEnumerable<Monster> all) =>
        all
            .Where(static one => one.MonsterState != MonsterStateID.Relax)
            .OrderByDescending(static one => one.MonsterState == MonsterStateID.Sleep)
            .ThenByDescending(static one => one.Definition!.DragonPower)
            .FirstOrDefault();
}
