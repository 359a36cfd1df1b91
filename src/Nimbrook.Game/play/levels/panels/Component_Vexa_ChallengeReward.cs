namespace Nimbrook;

/// <summary>One round of a challenge on its page: its time, its prize, and whether it was won.</summary>
public sealed class Component_Vexa_ChallengeReward : Component
{
    public Node TrophyContainer = null!, done = null!, next = null!;
    public Label TimeTakenLabel = null!;
    public UICommonIconItem RewardIcon = null!;

    public void Init(LevelData level, int round)
    {
        TrophyContainer.IsOn = done.IsOn = round < level.TimesWon;
        next.IsOn = round == level.TimesWon;
        TimeTakenLabel.Text = Component_TopLevelTime.FormatTimeSpan(level.GetChallengeTimeLimit(round));
        RewardIcon.Node.IsOn = level.GetChallengeReward(round) != null;
        if (level.GetChallengeReward(round) is { } prize) RewardIcon.InitIconAsync(prize.PrefabName, 0);
    }
}
