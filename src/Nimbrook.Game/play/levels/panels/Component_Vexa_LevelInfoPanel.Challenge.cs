namespace Nimbrook;

// The large page of a challenge.
public sealed partial class Component_Vexa_LevelInfoPanel
{
    public Node StandardUI = null!, ChallengeLevelUI_v2 = null!, challengePage = null!, challengeBest = null!, challengeCost = null!;
    public Label challengeName = null!, ChallengeTimeLimit = null!, challengeBestTime = null!, challengeGoalText = null!, challengePlay = null!, challengeCostNumber = null!;
    public Component_Vexa_DrawnObjectIcon challengeGoal = null!;
    public List<Component_Vexa_ChallengeReward> Rewards = [];

    void ShowChallenge(LevelData level)
    {
        challengeName.Text = level.LevelBanner;
        challengeGoal.Show(level.LevelCompletion_PrefabName);
        challengeGoalText.Text = level.WhatWins;
        var begun = QmSaveLoad.LoadLevelData(level.LevelID);
        ChallengeTimeLimit.Text = Component_TopLevelTime.FormatTimeSpan(begun?.m_timeRemaining ?? level.GetChallengeTimeLimit(level.TimesWon));
        challengeBest.IsOn = level.GetChallengeV2Data() == null;         // before that it is of an earlier round, and looks as if it were enough for the next star
        challengeBestTime.Text = Component_TopLevelTime.FormatTimeSpan(level.BestTime);
        for (int round = 0; round < Rewards.Count; round++) Rewards[round].Init(level, round);
        challengePlay.Text = LanguageManager.GetText(begun != null ? "Script/Level_Continue" : "Script/Challenge_Start_Go");
        int cost = LevelManager.Instance.GetEntryCost(level);
        challengeCost.IsOn = cost > 0;
        challengeCostNumber.Text = $"{cost}";
        challengePlay.Node.Position = new(cost > 0 ? -130 : 0, 6, 0);
        GameActionManager.Run(challengePage, "unfold");
    }
}
