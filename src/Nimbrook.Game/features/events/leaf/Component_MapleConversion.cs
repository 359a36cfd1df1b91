namespace Nimbrook;

/// <summary>When all leaf land is open, what is left of the seasons only adorns the camp. A tap on it offers coins or gems for it.</summary>
public sealed class Component_MapleConversion : OutsideTap
{
    const string SmallFlower = "Dreamflower_2";
    const float RoomForGain = 116;

    static readonly string[] byLevel =                  // of the thing, from 1
        [
            PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems,
            "Magic_Coin_2_Root", "Magic_Coin_3_Root", "Magic_Coin_4_Root", "Magic_Coin_5_Root",
            "Treasure_Gem_1", "Treasure_Gem_2", "Treasure_Gem_3", "Treasure_Gem_4",
        ];

    public Image gain = null!;                          // of the template

    DrawnObject forObject = null!;
    MatchObjectDefinition targetDefinition = null!;

    /// <summary>Only one is shown: a tap anywhere else closes it. False where the thing still has a use.</summary>
    public static bool OfferFor(DrawnObject thing)
    {
        if (!Game.InHomeCampArea || Game.Visiting || thing.Unbuilt || !thing.IsOfLeafActivity || !LeafActivityManager.Instance.IsFinishAllFogMap) return false;
        if (StaysOverThing.Make(Consts.MapleLeaf_ActivitySwitch_Popup, thing).Alive()?.Get<Component_MapleConversion>() is not { } bubble) return false;

        bubble.forObject = thing;
        bubble.targetDefinition = GetMapleConversionDefinition(thing);
        bubble.gain.ShowFitted(PrefabDB.PictureOf(bubble.targetDefinition.PrefabName), RoomForGain);
        return true;
    }

    public static MatchObjectDefinition GetMapleConversionDefinition(DrawnObject thing) =>
        MatchObjectDefinition.GetDefinition(TargetOf(thing)) ?? MatchObjectDefinition.GetDefinition(SmallFlower)!;

    /// <summary>A chest becomes gems of its level, whatever season it is from.</summary>
    static string TargetOf(DrawnObject thing)
    {
        int level = thing.Definition!.VisibleLevel;
        if (thing.HasCategory(CategoryID.MapleChest)) return LeafChestConfig.GetLeafChestTypeName(thing.Definition.PrefabName).Replace("MapleChest_", "Premium_") + "_Root";

        return level >= 1 && level <= byLevel.Length ? byLevel[level - 1] : SmallFlower;
    }

    public override void Hide() => Node.Destroy();

    public void Clicked()
    {
        Hide();
        if (forObject.Alive() is not { Idle: true } thing) return;

        thing.Deselect();
        Convert(thing).Forget();
    }

    async Task Convert(DrawnObject thing)
    {
        var place = thing.Position3D;
        if (thing.RequiresCellPlacement)
        {
            if (await thing.DestroyAndReplaceWith(targetDefinition, wasConstructed: false, forceReplace: true) is not { } made) return;

            Flasher.FlashWhite(made);
        }
        else
        {
            thing.DestroyDrawnObject(DeathReasonID.Replaced);
            await DrawnObject.CreateAtPointAndSwoopToFreeCell(targetDefinition.PrefabName, Globals.Vec2(place));
        }
        Game.Instance.SaveLevelOrCamp(0, force: false);
        AudioPlayer.PlaySound("SFX_OpenChest_LowLevel");
    }
}
