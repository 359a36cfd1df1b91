namespace Nimbrook;

public enum ChallengeLevelDifficultyID { Level1, Level2, Level3 }
public enum ChallengeLevelV2VariantID { Variant1_Easier, Variant2_Normal, Variant3_Harder, Variant4_EasierFirstPartOnly, Variant5_V1TimesPlus2Levels }

/// <summary>One round of a challenge: its time, and its prize. A second one of the prize costs gems.</summary>
public sealed record ChallengeLevelData(ChallengeLevelDifficultyID Difficulty, MatchObjectDefinition? Reward, int RewardDupeCostGems, float BaseSeconds, float FirstVersionSeconds)
{
    public static readonly ChallengeLevelV2VariantID Variant = (ChallengeLevelV2VariantID)NimbrookAppConfig.CHALLENGE_LEVEL_VARIANT;

    /// <summary>Seconds.</summary>
    public float TimeLimit => TimeLimitIn(Variant);

    internal float TimeLimitIn(ChallengeLevelV2VariantID variant) => (variant, Difficulty) switch
    {
        (ChallengeLevelV2VariantID.Variant1_Easier, _) or (ChallengeLevelV2VariantID.Variant4_EasierFirstPartOnly, ChallengeLevelDifficultyID.Level1) => MathF.Round(BaseSeconds * 1.25f),
        (ChallengeLevelV2VariantID.Variant3_Harder, ChallengeLevelDifficultyID.Level1) => MathF.Round(BaseSeconds * 0.75f),
        (ChallengeLevelV2VariantID.Variant3_Harder, ChallengeLevelDifficultyID.Level2) => MathF.Round(BaseSeconds * 0.85f),
        (ChallengeLevelV2VariantID.Variant3_Harder, _) => MathF.Round(BaseSeconds * 0.9f),
        (ChallengeLevelV2VariantID.Variant5_V1TimesPlus2Levels, ChallengeLevelDifficultyID.Level1) => FirstVersionSeconds,
        _ => BaseSeconds,
    };
}

// A level against the clock, to be won in three rounds.
public sealed partial class LevelData
{
    const float UsualSecondsForGems = 60, SecondsOfNoRound = 600;

    public readonly List<ChallengeLevelData> ChallengeData = [];
    public float ChallengeTimeLimitSecondsPurchase = UsualSecondsForGems;

    void ReadChallenge(ExcelRow row)
    {
        float first = row.Cell("v1 Mins").Float * 60 + row.Cell("v1 Secs").Float;
        foreach (var (round, seconds) in new[] { (ChallengeLevelDifficultyID.Level1, TimeTarget_Good), (ChallengeLevelDifficultyID.Level2, TimeTarget_Great), (ChallengeLevelDifficultyID.Level3, TimeTarget_Epic) })
            ChallengeData.Add(new(round, Object(row, $"Challenge Reward {(int)round + 1}"), row.Cell($"Reward Dupe Cost Gems {(int)round + 1}").Int32, seconds, first));
        if (row.HasColumnAndHasValue("Challenge Secs Inc")) ChallengeTimeLimitSecondsPurchase = row["Challenge Secs Inc"].Float;
    }

    /// <summary>The round that is played next; null when all are won.</summary>
    public ChallengeLevelData? GetChallengeV2Data() => ChallengeData.ElementAtOrDefault(TimesWon);

    public float GetChallengeTimeLimit(int round) => ChallengeData.ElementAtOrDefault(round)?.TimeLimit ?? SecondsOfNoRound;
    public MatchObjectDefinition? GetChallengeReward(int round) => ChallengeData.ElementAtOrDefault(round)?.Reward;

    /// <summary>For statistics: its place, and of a challenge the round: "7", "7_3".</summary>
    public string trackEventLevelID => IsChallenge && TimesWon < 3 ? $"{LevelIndex}_{TimesWon + 1}" : $"{LevelIndex}";
}
