namespace Nimbrook;

/// <summary>What a round brings: its prize, and for gems a second one, unless it is gems itself. Whoever needs less than half of the time has both for nothing, as in the first round of all.</summary>
static class ChallengePrize
{
    public const int Slot = TakeHomeDraw.FirstFreeSlot, SecondSlot = TakeHomeDraw.FirstPaidSlot;

    public static List<TakeHomeOffer> Of(LevelData level)
    {
        if (level.GetChallengeV2Data() is not { Reward: { } reward } round) return [];

        bool isQuick = Game.Instance.CurrentLevel is { PlayerTime: var seconds } && seconds < round.TimeLimit / 2;
        int price = isQuick || level.LevelID == Consts.LEVEL_START_4_CHALLENGE && level.TimesWon == 0 ? 0 : round.RewardDupeCostGems;
        List<TakeHomeOffer> offers = [new(Slot, reward.PrefabName, 1, Free: true, 0, Taken: false)];
        if (price == 0 || !IsGems(reward)) offers.Add(new(SecondSlot, reward.PrefabName, 1, price == 0, price, Taken: false));
        return offers;
    }

    static bool IsGems(MatchObjectDefinition kind) => kind.m_locKey_Chain == MatchObjectDefinition.GetDefinition(PrefabDB.kPrefabName_Currency_Premium)?.m_locKey_Chain;
}
