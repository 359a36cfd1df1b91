namespace Nimbrook;

// Whoever asks how the camp can glow more is answered on the land itself.
public static partial class Lessons
{
    /// <summary>At home three small ones can make one that glows brighter: this leads to them. Null when there are none now.</summary>
    public static Action? WayToBrighter => WayToBrookling(null);

    /// <summary>The same for one of a kind that somebody wishes for.</summary>
    public static Action? WayToBrookling(MatchObjectDefinition? wanted) =>
        Game.InHomeCampArea ? Features.All.Select(feature => feature.WayToBrighter?.Invoke(wanted)).FirstOrDefault(static way => way != null) : null;

    /// <summary>Eggs that can be merged, else brooklings, else nests that still have eggs. Of several kinds the one of which three lie closest together, beginning with them.</summary>
    public static List<DrawnObject> WhatGlows() =>
        DrawnObject.DrawnObjectLists
            .Where(static all => all.Key is { MatchRecipe: not null } kind && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons)))
            .Select(static all => all.Value.FindAll(static one => one.AvailableForGeneralUse))
            .Where(static all => all.Count > DrawnObject.EnoughPartners)
            .Select(Ways.ClosestFirst)
            .OrderByDescending(static all => all[0].Definition!.IsEgg)
            .ThenBy(Ways.Reach)
            .FirstOrDefault()
        ?? Tools.GetDrawnObjectsByCategoryID(CategoryID.Nests, OwnedOnly: true)
            ?.FindAll(static nest => nest is { AvailableForGeneralUse: true, OnTapRequiresPayment: false } && nest.HasTapsAvailable())
        ?? [];

    /// <summary>The view goes there, with an arrow over each. Nobody finds out alone that brooklings come to one that is held. False when there are none.</summary>
    public static bool ShowWhatGlows()
    {
        var found = WhatGlows();
        if (found.Count == 0) return false;

        if (found[0] is Monster or { Definition.IsEgg: true }) CameraManager.Instance.OfferViewOf(Ways.FirstToMerge(found), CameraManager.Instance.Zoom);
        else CameraManager.Instance.SwoopTo(found[0].Position2D);
        found.ForEach(static one => one.TryAddGoalFindArrow());
        if (found[0] is Monster) UIManager.ShowUIFloatingText(LanguageManager.GetText("Mist/HoldStill"), UILayer.PopupFront);
        return true;
    }
}
