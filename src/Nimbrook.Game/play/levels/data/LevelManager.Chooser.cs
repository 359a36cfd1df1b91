namespace Nimbrook;

/// <summary>The visit from which the player comes home.</summary>
public sealed record LastEnterLevelInfo(string lastEnterLevelID, int lastEnterLevelIndex, int oldStarCount)
{
    public int newStarCount = oldStarCount;
}

// What the chooser has to tell after a visit.
public sealed partial class LevelManager
{
    public bool isFinishLevelCB, isResetLevelCB;        // it opens after a win; after a new beginning
    public LastEnterLevelInfo? lastEnterLevelInfo;

    LevelData? left;                                    // just now, before its end

    /// <summary>The player has arrived in a level.</summary>
    public void SetLastEnterLevelData(LevelData level)
    {
        if (Entering != "") NoteEntry("", 0);
        if (LocalSaveManager.GetString(UnbuiltLevel, "") == level.LevelID) LocalSaveManager.DeleteKey(UnbuiltLevel);
        LocalSaveManager.SetInt(LastPlace, level.LevelIndex);
        lastEnterLevelInfo = new(level.LevelID, level.LevelIndex, level.DisplayStars);
    }

    /// <summary>Once the camp is there, the chooser opens at this level, counts its new stars up and opens new places.</summary>
    public void ShowChooserAtHome(LevelData level) =>
        UIManager.Instance.returnHomeCallBack = () =>
        {
            ComeHomeFromIslet();
            ShowLevelPanel(new ModalChooseLevelDefinition(showAssignLevel: true, level.LevelID, isFinishLevelCB: true, isShowUseTween: false, isHideUseTween: false));
        };

    internal void LeaveBeforeEnd(LevelData level) => left = level;

    /// <summary>Whoever has left an islet for the first time learns at home what the way back costs.</summary>
    void TellWayBack()
    {
        if (left != null && GetEntryCost(left) is > 0 and var energy) TomeTip.ShowDialog("Tip_IsletWaits", energy);
        left = null;
    }

    /// <summary>What is played after this one, if the energy is there. Its win may be what opens it. A round against the clock is begun on the map, where its rules stand.</summary>
    public LevelData? NextIslet(LevelData won) =>
        GetActiveLevelData(won.LevelIndex + 1) is { IsChallenge: false } next
            && (next.IsUnLock() || next.IsBrightEnough && won.Children.Exists(child => child.LevelIndex == next.LevelIndex))
            && Currencies.GetCurrencyAmount(CurrencyID.Energy) >= GetEntryCost(next)
            ? next
            : null;

    /// <summary>The first on the map that was never won.</summary>
    public LevelData? FirstToWin => LevelDataManager.LevelIndexInfoDict.Keys.Select(GetActiveLevelData).FirstOrDefault(static level => level is { EverCompleted: false, IsChallenge: false });

    /// <summary>What is played on after a round against the clock. The first prizes of a new player are looked at in the camp first.</summary>
    public bool HasNextRound(LevelData challenge, int roundsWon) =>
        roundsWon < challenge.ChallengeData.Count && (roundsWon > 1 || !challenge.LeadsHome) && Currencies.GetCurrencyAmount(CurrencyID.Energy) >= GetFreshCost(challenge);

    public void ShowLevelPanel(ModalChooseLevelDefinition? definition = null) => UIManager.Show(definition ?? new());

    /// <summary>It was played to its end.</summary>
    partial void ComeHomeFromIslet();
}
