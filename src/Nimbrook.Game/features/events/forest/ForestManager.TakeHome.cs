namespace Nimbrook;

/// <summary>How a run ends. Reissue: its wood has gone, and what it had won is given later.</summary>
public enum RunEnd { Finished, Left, GivenUp, Reissue }

// The end of a run.
public sealed partial class ForestManager
{
    /// <summary>Wait at the end of the wood. The third is the greatest.</summary>
    public static readonly string[] FinalRewards = ["Premium_4_Root", "Element_SoulEgg_5", "ForestElf1_7", "ForestElf2_6", "ForestElf1_Nest"];

    /// <summary>The goods are in the barge and the run is forgotten, in one step. Only at the hushling everything is given up.</summary>
    /// <returns>What was given; null when nothing has changed.</returns>
    public IReadOnlyDictionary<string, int>? TakeHome(RunEnd end)
    {
        if (end == RunEnd.Reissue ? LastRewardDic.Count == 0 : !HasRun) return null;

        var given = new Dictionary<string, int>();
        string report = Report(end);
        if (!OfferClaim.Run(() =>
        {
            if (end == RunEnd.Finished)
                foreach (string thing in FinalRewards) AddReward(thing, 1);
            if (end != RunEnd.GivenUp) given = end == RunEnd.Reissue ? LastRewardDic : RewardDic;
            Rewards.Give([.. BestFirst(given).Select(static goods => new GoodsData(GoodsType.Item, goods.Key, goods.Value))], RewardFromType.ForestReward, RewardPlace.Home);
            if (end != RunEnd.Reissue) ClearLevelData();
            else
            {
                LastRewardDic = [];
                SaveLastRewards();
            }
        })) return null;

        if (end != RunEnd.Reissue) QmAnalyticsHelper.TrackEvent("forest", report);
        return given;
    }

    /// <summary>Whoever lives comes first, then what is rare, then what is far along its chain.</summary>
    public static IEnumerable<KeyValuePair<string, int>> BestFirst(IReadOnlyDictionary<string, int> goods) => goods
        .Select(static one => (Goods: one, Kind: MatchObjectDefinition.GetDefinition(one.Key)))
        .OrderByDescending(static one => one.Kind is { } kind && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Nests)))
        .ThenByDescending(static one => one.Kind?.Rarity?.Rareness).ThenByDescending(static one => one.Kind?.ChainPosition).Select(static one => one.Goods);

    string Report(RunEnd end)
    {
        int boxes = OpenIndexDic.Where(static level => level.Key % 5 == 0).Sum(static level => level.Value.Count);
        return $"quit_level,{CurForestLevel},revival,{ReviveTimes},gem_revival,{ReviveGemCost},open_box,{boxes},gem_box,{OpenedBoxGemCost},devil,{ReviveTimes + (end == RunEnd.GivenUp ? 1 : 0)}," + IsPaying;
    }

    internal static string IsPaying => QmAnalyticsHelper.premiumUser + (InnerMetrics.NumPurchasesMade > 0 ? "1" : "0");
}
