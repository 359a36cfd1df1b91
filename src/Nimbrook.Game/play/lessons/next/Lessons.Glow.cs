namespace Nimbrook;

// Whoever asks how the camp can glow more is answered on the land itself.
public static partial class Lessons
{
    /// <summary>At home three small ones can make one that glows brighter: this leads to them. Null when there are none now.</summary>
    public static Action? WayToBrighter => WayToBrookling(null);

    /// <summary>The same for one of a kind that somebody wishes for.</summary>
    public static Action? WayToBrookling(MatchObjectDefinition? wanted) =>
        Game.InHomeCampArea ? Features.All.Select(feature => feature.WayToBrighter?.Invoke(wanted)).FirstOrDefault(static way => way != null) : null;

    /// <summary>Eggs or brooklings that can be merged, else nests that still have eggs.</summary>
    public static List<DrawnObject> WhatGlows()
    {
        List<DrawnObject>? found = null;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
            if (kind is { MatchRecipe: not null }
                && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons))
                && all.FindAll(static one => one.AvailableForGeneralUse) is { Count: > DrawnObject.EnoughPartners } ready
                && (found == null || kind.IsEgg && !found[0].Definition!.IsEgg))
                found = ready;
        return found ?? Tools.GetDrawnObjectsByCategoryID(CategoryID.Nests, OwnedOnly: true)
            ?.FindAll(static nest => nest is { AvailableForGeneralUse: true, OnTapRequiresPayment: false } && nest.HasTapsAvailable()) ?? [];
    }

    /// <summary>The view goes there, with an arrow over each. Nobody finds out alone that brooklings come to one that is held. False when there are none.</summary>
    public static bool ShowWhatGlows()
    {
        var found = WhatGlows();
        if (found.Count == 0) return false;

        var middle = found.Aggregate(Vector2.Zero, static (sum, one) => sum + one.Position2D) / found.Count;
        var nearest = found.OrderBy(one => Vector2.DistanceSquared(one.Position2D, middle)).First();
        CameraManager.Instance.SwoopTo(nearest.Position2D);
        found.ForEach(static one => one.TryAddGoalFindArrow());
        if (found[0] is Monster) UIManager.ShowUIFloatingText(LanguageManager.GetText("Mist/HoldStill"), UILayer.PopupFront);
        return true;
    }
}
