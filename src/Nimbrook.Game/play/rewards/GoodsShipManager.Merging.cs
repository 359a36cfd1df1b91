using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// Somebody who takes everything at once in a grown camp would get more small things than he merges in an evening. There like things come merged.
public sealed partial class GoodsShipManager
{
    const int Welcome = 12, WelcomeWhenYoung = 48;          // so many at once are a joy: he finds them again, and merges them himself
    const int GlowAfterFirstWeek = 60;
    const int MostAskedFor = 6;                             // of one kind
    const int Five = 5, Three = 3;

    /// <summary>
    /// As the player would merge them, the greatest heaps first, until few things are left. In his first week he has few, and wants small ones, and as long
    /// as land is hushed it needs the light of each merge: then more may be left. While merges are celebrated his own give more.
    /// </summary>
    /// <returns>The names of those that have counted as made.</returns>
    static List<string> MergeLikes(OwnedLevel waiting)
    {
        var made = new List<string>();
        if (Component_Vexa_UI_BuffMonitor.IsOpenNow(Component_Vexa_UI_BuffMonitor.BuffType.CrazyMerge)) return made;

        int welcome = DrawnObject.TotalDragonPower < GlowAfterFirstWeek || Board.Instance.HasDeadCells ? WelcomeWhenYoung : Welcome;
        while (waiting.GetDataCount() > welcome && waiting.dataDict.MaxBy(CountSpare) is var heap && CountSpare(heap) is >= Three and var spare)
            Merge(waiting, heap.Key, spare >= Five ? Five : Three, made);
        return made;
    }

    static int CountSpare(KeyValuePair<ShipCollectData, int> heap) =>
        heap.Value < Three || MatchObjectDefinition.GetDefinition(heap.Key.prefabName) is not { } kind || heap.Key.shopBuildMenuItemDefSaveId != "" || !ComesMerged(kind) ? 0
        : Wishes.AskFor(kind) ? heap.Value - MostAskedFor : heap.Value;

    /// <summary>Only into what the player knows: finds, wonders and newborn brooklings are his own. Chests and stars keep their surprises.</summary>
    static bool ComesMerged(MatchObjectDefinition kind) =>
        kind is { IsKnown: true, chainType: DiscoveryChainType.Resource or DiscoveryChainType.Else, MatchRecipe: { HasInputCategory: false } recipe }
        && !kind.HasCategory(CategoryID.TreasureChests) && !kind.HasCategory(CategoryID.NormalFallenStars)
        && MatchObjectDefinition.GetDefinition(recipe.m_defaultOutput.m_outputPrefabName) is { IsKnown: true } next && next.chainType == kind.chainType;

    /// <summary>It counts like any other merge, and nothing that one gives is lost. Its light heals nothing here, so it is worth points.</summary>
    static void Merge(OwnedLevel waiting, ShipCollectData thing, int count, List<string> made)
    {
        var recipe = MatchObjectDefinition.GetDefinition(thing.prefabName)!.MatchRecipe!;
        for (int i = 0; i < count; i++)
        {
            waiting.PopData(thing);
            made.Remove(thing.prefabName);
        }
        Tell(thing.prefabName, count >= Five ? [GameActionTypeID.Match5Plus, GameActionTypeID.Match] : [GameActionTypeID.Match]);

        float points = 0;
        for (int left = MergeCount.Of(count).Outputs; left > 0; left--)
            foreach (string name in recipe.GetPrefabsOfOutputs())
            {
                var kind = MatchObjectDefinition.GetDefinition(name)!;
                points += kind.CreationScore;
                if (kind.HasCategory(CategoryID.LifeParticles))
                {
                    points += kind.Strength;
                    continue;
                }
                waiting.AddDataList([thing with { prefabName = name }]);
                made.Add(name);
                Tell(name, GameActionTypeID.Create);
            }
        foreach (var feature in Features.All)
            if (feature.MergeGift?.Invoke() is { } gift) waiting.AddDataList([new(gift, "", false)]);
        Game.Instance.CurrentLevel!.UpdatePointsCount((int)points);
    }

    /// <summary>Whoever counts what happens on the board wants to see the thing.</summary>
    static void Tell(string name, params ReadOnlySpan<GameActionTypeID> deeds)
    {
        if (DrawnObject.Make(name) is not { } thing) return;

        thing.SetRootPosition(Globals.Vec2(CameraManager.ScreenCenterWorldCoords));
        thing.CreatedByMatch = true;
        foreach (var deed in deeds) GameActionHandler.RegisterAction(deed, thing);
        thing.DestroyDrawnObject_Immediate();
    }
}
