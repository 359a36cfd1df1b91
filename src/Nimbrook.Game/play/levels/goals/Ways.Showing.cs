namespace Nimbrook;

// The view goes there, and an arrow says what is meant.
static partial class Ways
{
    const float SecondsUntilZoom = 0.5f, ZoomSeconds = 0.5f, WidestZoom = 4;

    /// <summary>For a task that names a thing, a whole category or neither.</summary>
    public static void FindWayTo(string thing, CategoryID category, GameActionTypeID action)
    {
        var found = Find(thing, category, action);
        if (found == null && thing == "" && IsAboutEggs(action, category)) UIPanel_GoalFogInfo_GoPanel.ShowWayToEggs();
        else TryFind(found);
    }

    /// <summary>The view goes to what brings it nearer now.</summary>
    public static void FindWayTo(MatchObjectDefinition wanted) => TryFind(ToMake(wanted), wanted);

    /// <summary>Says so when there is none, and what to do when it lies under mist or has to be harvested.</summary>
    public static void TryFind(DrawnObject? thing, MatchObjectDefinition? toMake = null)
    {
        if (thing == null) { UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/HomeTask/FindTip"), UILayer.PopupFront); return; }

        var (x, y) = Board.IndexAt(thing.Position2D);
        var gift = GiftOf(thing.Definition!, toMake);
        string how = Game.GlowLiftsMist && Board.Instance.FoggedAt(x, y) ? "Board/Icon_FogUnlockPack/Do"
            : gift == null || thing.Dead ? "" : thing.Definition is { BreaksInto: not null } ? "Goals/Help/DestroyFromNoHP" : thing.Definition is { HarvestLoot: not null } ? "Goals/Help/HarvestThis" : "";
        if (how != "") UIManager.ShowUIFloatingText(LanguageManager.GetText(how), UILayer.PopupFront);
        thing.TryAddGoalFindArrow(gift);
        bool canMerge = Before(toMake).Contains(thing.Definition!) && HasThree(thing.Definition!);
        var meant = canMerge ? ClosestFirst(DrawnObject.GetDefObject(thing.Definition!.PrefabName)!.FindAll(IsFindable)) : [thing];
        if (canMerge) meant.ForEach(static one => one.TryAddGoalFindArrow());
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            if (!thing) return;

            if (canMerge) CameraManager.Instance.OfferViewOf(FirstToMerge(meant), MathF.Min(CameraManager.Instance.Zoom, WidestZoom));
            else CameraManager.Instance.SetFollowTarget(thing, useGlide: true);
            DelayInvoke.DelayDo(() =>
            {
                if (!canMerge && CameraManager.Instance.Alive() is { Zoom: > WidestZoom } camera) camera.CameraView(WidestZoom, ZoomSeconds);
                if (thing) thing.Introduce();
            }, SecondsUntilZoom);
        });
    }

    /// <summary>Where the three lie that are merged most easily.</summary>
    internal static List<Vector2> FirstToMerge(List<DrawnObject> closestFirst) =>
        [.. closestFirst.Where(static one => one).Take(DrawnObject.EnoughPartners + 1).Select(static one => one.Position2D)];

    /// <summary>What there is too little of, and this gives.</summary>
    static MatchObjectDefinition? GiftOf(MatchObjectDefinition giver, MatchObjectDefinition? toMake)
    {
        var parts = Before(toMake).ToList();
        if (parts.Contains(giver) && HasThree(giver)) return null;

        var first = toMake == null ? null : PartFor(toMake);
        return parts.Where(part => Sources.ShareOf([part], giver) > 0).MaxBy(part => (part == first, Sources.ShareOf([part], giver)));
    }
}
