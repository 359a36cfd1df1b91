namespace Nimbrook;

// "Show me": the panel closes, and the view goes to a thing that serves the goal.
public sealed partial class UIPanelGoalInfo
{
    const float SecondsUntilZoom = 0.5f, ZoomSeconds = 0.5f, WidestZoom = 4;
    const float OftenEnough = 0.3f;                     // of what somebody gives

    public void OnSearchGoalObj()
    {
        if (_chainGoal == null && goal is { TargetCategory: CategoryID.MonsterHouse or CategoryID.CoinStorage })
        {
            ClickCloseBtnEvent();
            Features.Run(static feature => feature.OpenShop, ShopTab.Build);     // there are none to find before they are built
            return;
        }
        var found = _chainGoal != null ? FindOf(_chainGoal.SearchTargetPrefab) : goal != null ? Pictured(goal).Alive() ?? Find(goal.PrefabName, goal.TargetCategory, goal.GoalType) : null;
        ClickCloseBtnEvent();
        TryFind(found);
    }

    /// <summary>Where a whole category would do, the picture tells what is meant: the nest, not the eggs that lie about already.</summary>
    static DrawnObject? Pictured(Goal goal) => goal is { PrefabName: "", GoalType: GameActionTypeID.Create } ? FindObj(DrawnObject.GetDefObject(goal.IconPrefabName)) : null;

    /// <summary>Of what is to be made, that which it is merged from: one that stands there already helps nobody.</summary>
    public static DrawnObject? Find(string thing, CategoryID category, GameActionTypeID action = GameActionTypeID.None)
    {
        if (thing != "") return FindOf(thing, isToBeMade: action == GameActionTypeID.Create);

        foreach (var (kind, things) in DrawnObject.DrawnObjectLists)
            if ((category == CategoryID.ANY ? IsGoodFor(action, kind, things) : kind.HasCategory(category)) && FindObj(things) is { } found) return found;
        return null;
    }

    /// <summary>Where any thing would do, one with which it can be done.</summary>
    static bool IsGoodFor(GameActionTypeID action, MatchObjectDefinition kind, List<DrawnObject> things) => action switch
    {
        GameActionTypeID.Match => Free(things) >= 3 && MatchRecipe.MatchRecipes.ContainsKey(kind.PrefabName),
        GameActionTypeID.Match5Plus => Free(things) >= 5 && MatchRecipe.MatchRecipes.ContainsKey(kind.PrefabName),
        GameActionTypeID.HarvestFrom => kind.HarvestLoot != null,
        _ => true,
    };

    static int Free(List<DrawnObject> things) => things.Count(IsFindable);

    /// <summary>Of what is to be made: three that merge into it, else who gives what it is made of, else a beginning.</summary>
    static DrawnObject? FindOf(string thing, bool isToBeMade = false)
    {
        var wanted = MatchObjectDefinition.GetDefinition(thing);
        if (!isToBeMade) return FirstOf(wanted == null ? [] : [wanted, .. Before(wanted)]);

        var parts = Before(wanted).ToList();
        return FirstOf(parts.Where(static kind => DrawnObject.GetDefObject(kind.PrefabName) is { } things && Free(things) > DrawnObject.EnoughPartners)).Alive() ?? GiverOf(parts).Alive() ?? FirstOf(parts).Alive() ?? FindOf(thing);
    }

    static DrawnObject? FirstOf(IEnumerable<MatchObjectDefinition> kinds) => kinds.Select(static kind => FindObj(DrawnObject.GetDefObject(kind.PrefabName))).FirstOrDefault(static found => found);

    static IEnumerable<MatchObjectDefinition> Before(MatchObjectDefinition? kind)
    {
        while (kind is { HasChain: true, ChainPosition: > 1 } && kind.ChainObj?.GetPreNotNullBegin(kind) is { } before) yield return kind = before;
    }

    /// <summary>One that is awake, else one that sleeps or waits under the mist.</summary>
    static DrawnObject? GiverOf(List<MatchObjectDefinition> parts) => DrawnObject.DrawnObjectLists
        .Where(all => new[] { all.Key.BreaksInto, all.Key.HarvestLoot, all.Key.TapBehavior?.CreateOnTap }.Any(loot => loot?.Outcomes().Where(outcome => parts.Exists(part => part.PrefabName == outcome.Prefab)).Sum(static outcome => outcome.Chance) >= OftenEnough))
        .SelectMany(static all => all.Value).Where(static thing => thing.m_metaCell is not null).OrderBy(static thing => thing.InFog).ThenBy(static thing => thing.Dead).FirstOrDefault();

    public static DrawnObject? FindObj(List<DrawnObject>? things) => things?.Find(IsFindable);

    static bool IsFindable(DrawnObject thing) => thing is { InFog: false, Dead: false } && thing.m_metaCell is not null && (Game.InDemonIsland || thing.IsInADraggableState());

    /// <summary>Says so when there is none.</summary>
    public static void TryFind(DrawnObject? thing)
    {
        if (thing == null) { UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/HomeTask/FindTip"), UILayer.PopupFront); return; }

        thing.TryAddGoalFindArrow();
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            if (!thing) return;

            CameraManager.Instance.SetFollowTarget(thing, useGlide: true);
            DelayInvoke.DelayDo(static () =>
            {
                if (CameraManager.Instance.Alive() is { Zoom: > WidestZoom } camera) camera.CameraView(WidestZoom, ZoomSeconds);
            }, SecondsUntilZoom);
        });
    }
}
