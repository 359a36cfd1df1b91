namespace Nimbrook;

/// <summary>When all leaf land is open, what is left of the seasons only adorns the camp. A small bubble over it shows the coins, gems or chest that it can turn into.</summary>
public sealed class Component_MapleConversion : Component
{
    const string SmallFlower = "Dreamflower_2";
    const float RoomForGain = 58, Growth = 0.25f, PunchSeconds = 0.4f;

    static readonly string[] byLevel =                  // of the thing, from 1
        [
            PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems, PrefabDB.kPrefabName_Currency_Emblems,
            "Magic_Coin_2_Root", "Magic_Coin_3_Root", "Magic_Coin_4_Root", "Magic_Coin_5_Root",
            "Treasure_Gem_1", "Treasure_Gem_2", "Treasure_Gem_3", "Treasure_Gem_4",
        ];

    static readonly Color faded = new(1, 0.3f, 0.3f, 0.7f);     // of what has lost its use

    static readonly Dictionary<DrawnObject, Component_MapleConversion> shown = [];

    public Image gain = null!;                          // of the template
    public Label worth = null!;

    DrawnObject? forObject;
    MatchObjectDefinition targetDefinition = null!;

    /// <summary>Each thing that has lost its use gets one, however it came here.</summary>
    public static void ShowAll()
    {
        if (!Game.InHomeCampArea || Game.Visiting || Game.GameState != GameStateID.InLevel || !LeafActivityManager.Instance.IsFinishAllFogMap) return;

        foreach (var (kind, things) in DrawnObject.DrawnObjectLists)
            if (LeafThings.IsOfLeafActivity(kind))
                foreach (var thing in things)
                    if (thing is { Idle: true, Dead: false, InFog: false } && !thing.Unbuilt && !shown.ContainsKey(thing)) ShowOver(thing);
    }

    static void ShowOver(DrawnObject thing)
    {
        if (StaysOverThing.Make(Consts.MapleLeaf_ActivitySwitch_Popup, thing).Alive()?.Get<Component_MapleConversion>() is not { } bubble) return;

        (shown[thing], bubble.forObject, bubble.targetDefinition) = (bubble, thing, GetMapleConversionDefinition(thing));
        bubble.gain.ShowFitted(PrefabDB.PictureOf(bubble.targetDefinition.PrefabName), RoomForGain);
        if (bubble.targetDefinition.Strength is > 0 and var money) bubble.worth.Text = money.ToString("n0");
        thing.Renderer.Alive()?.Color = faded;
    }

    /// <summary>A tap on the thing itself does nothing any more but point to its bubble.</summary>
    public static bool PointTo(DrawnObject thing)
    {
        if (shown.GetValueOrDefault(thing).Alive() is not { } bubble) return false;

        Tween.PunchScale(bubble.gain.Node, new(Growth, Growth, 0), PunchSeconds);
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

    protected override void OnDestroyed()
    {
        if (forObject is { } thing) shown.Remove(thing);
    }

    /// <summary>Asks first where the bin would pay more.</summary>
    public void Clicked()
    {
        if (forObject.Alive() is not { Idle: true } thing) return;

        if (TomeTip.GetTip(LeafTreeKeeper.TipWhenFull) is { IsOnDisplay: true } && !TomeTip.IsBeingRead) TomeTip.ForceComplete();       // he does what it tells of
        if (thing.SellValue > targetDefinition.Strength && Game.TapConfirmSettingOn)
        {
            MasterObjectMover.Instance.SelectAgain(thing);          // its plate tells what the bin pays
            Component_ConfirmButton.ShowOver(thing, () => Convert(thing).Forget());
        }
        else Convert(thing).Forget();
    }

    async Task Convert(DrawnObject thing)
    {
        Node.Destroy();
        thing.Deselect();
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
