namespace Nimbrook;

/// <summary>Wick tells whoever has nothing left to do on an islet that he can begin it anew.</summary>
static class StuckHint
{
    const string Tip = "Tip_NothingLeft";
    const int SecondsUntilHint = 5, SecondsBetweenHints = 60;

    static int seconds;

    /// <summary>Asked once a second.</summary>
    public static void Refresh()
    {
        if (UIManager.HasUI() || !IsStuck) seconds = Math.Min(seconds, 0);
        else if (++seconds >= SecondsUntilHint && TomeTip.ShowDialog(Tip))
        {
            seconds = -SecondsBetweenHints;
            BrevinTween.PunchScale(CommonUISystem.Instance.mainPanel!.btn_Level_Exit, "start over");
        }
    }

    internal static bool IsStuck =>
        Game.GameState == GameStateID.InLevel && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing, Data: { IsOnlyLevel: true, IsChallenge: false } }
        && !DrawnObject.GetAllDrawnObjects().Exists(MayHelp) && !DrawnObject.DrawnObjectLists.Keys.Any(static kind => kind.Matchable && MergeMove.IsPossible(kind.PrefabName));

    /// <summary>It moves, it grows something, or somebody can tap it or work on it.</summary>
    static bool MayHelp(DrawnObject thing) => !thing.Idle || !thing.Dead && thing.Definition is { } kind
        && (kind.TapBehavior != null && thing.HasTapsAvailable() || kind.SpawnDefinition != null || Monster.Monsters.Count > 0 && (kind.HarvestLoot != null || kind.DragonBreakable));
}
