namespace Nimbrook;

/// <summary>Wick tells whoever has nothing left to do on an islet, or can't win it any more, that he can begin it anew.</summary>
static class StuckHint
{
    internal const string NothingLeft = "Tip_NothingLeft", CannotWin = "Tip_CannotWin";
    const int SecondsUntilHint = 5, SecondsBetweenHints = 60;

    static int seconds;
    static Level? lost;                                     // on which he was told so; he may still gather what he likes

    /// <summary>Asked once a second.</summary>
    public static void Refresh()
    {
        string? tip = UIManager.HasUI() ? null : IsStuck ? NothingLeft : Game.Instance.CurrentLevel != lost && IsLost ? CannotWin : null;
        if (tip == null) seconds = Math.Min(seconds, 0);
        else if (++seconds < SecondsUntilHint) return;
        else if (Game.Instance.CurrentLevel is { IsStaying: true } won) won.SetState(LevelStateID.Complete);
        else if (TomeTip.Tell(tip, static () => CommonUISystem.Instance.Modal_LevelOptions!.AskToStartOver(), "Script/Button_Reset"))
        {
            seconds = -SecondsBetweenHints;
            if (tip == CannotWin) lost = Game.Instance.CurrentLevel;
        }
    }

    static bool IsOnIslet =>
        Game.GameState == GameStateID.InLevel && !Game.IsFlyDragonToUnFog && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing, Data: { IsOnlyLevel: true, IsChallenge: false } };

    internal static bool IsLost => IsOnIslet && !Game.Instance.CurrentLevel!.IsStaying && !WinOutlook.IsOpen(Game.Instance.CurrentLevel!.Data!);

    internal static bool IsStuck =>
        IsOnIslet && !DrawnObject.GetAllDrawnObjects().Exists(MayHelp) && !DrawnObject.DrawnObjectLists.Keys.Any(static kind => kind.Matchable && MergeMove.IsPossible(kind.PrefabName));

    /// <summary>It moves, it grows something, somebody can tap it or work on it, or a gate or two eggs wait for it.</summary>
    static bool MayHelp(DrawnObject thing) => !thing.Idle || thing is { Dead: false, InFog: false, Definition: { } kind }
        && (kind.TapBehavior != null && thing.HasTapsAvailable()
            || kind.SpawnDefinition != null
            || Monster.Monsters.Count > 0 && (kind.HarvestLoot != null || kind.DragonBreakable)
            || OpensGate(thing)
            || IsThirdEgg(kind));

    static bool OpensGate(DrawnObject thing) => Board.Instance.LivingCells.Exists(cell => cell is { IsLockedKeyhole: true, Fogged: false } && cell.FitsKeyhole(thing));

    static bool IsThirdEgg(MatchObjectDefinition kind) => kind is { IsSoulEgg: true, MatchRecipe: null }
        && DrawnObject.DrawnObjectLists.Any(static all => !all.Key.IsSoulEgg && all.Key.HasCategory(CategoryID.Eggs) && all.Value.Count(static egg => !egg.InFog) >= DrawnObject.EnoughPartners);
}
