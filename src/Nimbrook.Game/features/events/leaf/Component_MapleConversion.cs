namespace Nimbrook;

/// <summary>When all leaf land is open, what is left of the season has no use any more: a bubble over it turns it into coins or gems.</summary>
public sealed class Component_MapleConversion : Component
{
    const string SmallFlower = "Dreamflower_2";
    static readonly Color faded = new(1, 0.75f, 0.75f, 0.8f);

    static readonly string[] byLevel =                  // of the thing, from 1
        [
            PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems,
            "Magic_Coin_2_Root", "Magic_Coin_3_Root", "Magic_Coin_4_Root", "Magic_Coin_5_Root",
            "Treasure_Gem_1", "Treasure_Gem_2", "Treasure_Gem_3", "Treasure_Gem_4",
        ];

    public Component_Vexa_DrawnObjectIcon DrawnObjectIcon = null!;       // of the template

    DrawnObject forObject = null!;
    MatchObjectDefinition targetDefinition = null!;

    /// <summary>For each thing that comes onto the board, and for all that lie there when the last land opens.</summary>
    public static void OfferFor(DrawnObject thing)
    {
        if (!Game.InHomeCampArea || Game.Visiting || !thing.IsOfLeafActivity || !LeafActivityManager.Instance.IsFinishAllFogMap) return;
        if (StaysOverThing.Make(Consts.MapleLeaf_ActivitySwitch_Popup, thing).Alive()?.Get<Component_MapleConversion>() is not { } bubble) return;

        bubble.forObject = thing;
        bubble.targetDefinition = GetMapleConversionDefinition(thing);
        DrawnObject.MakeIcon(bubble.targetDefinition.PrefabName, bubble.DrawnObjectIcon, anchorToBottomOfBounds: false);
        if (thing.Node.Get<Sprite>() is { } picture) picture.Color = faded;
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

    public void Clicked()
    {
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
        if (Node) Node.Destroy();
    }
}
