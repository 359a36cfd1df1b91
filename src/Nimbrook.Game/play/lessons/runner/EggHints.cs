using XUtils;

namespace Nimbrook;

/// <summary>Between the first lessons and a brighter camp, eggs of which there are enough for a merge glow.</summary>
static class EggHints
{
    const int FirstGlow = 2, EnoughGlow = 4;

    static bool isShowing;

    /// <summary>Asked once a second.</summary>
    public static void Refresh()
    {
        if (!Game.InAHomeArea || Game.GameState != GameStateID.InLevel || UI_TutorManager.Instance.IsTutoring()) return;

        bool isWanted = DrawnObject.TotalDragonPower is >= FirstGlow and < EnoughGlow;
        if (!isWanted && !isShowing) return;

        isShowing = isWanted;
        foreach (var kind in (Tools.GetDrawnObjectsByCategoryID(CategoryID.Eggs, OwnedOnly: true) ?? []).GroupBy(static egg => egg.GetPrefabName))
            foreach (var egg in kind)
                if (isWanted && kind.Count() >= MergeRules.Here.LeastOf(egg.Definition!)) egg.AddFlashToPotentialMatchObject();
                else egg.RemoveFlashFromPotentialMatchObject();
    }
}
