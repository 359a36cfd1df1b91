/*
 * Reads rewards from text by splitting at all three separators alike and taking the parts in
 * pairs, name first.
 */
namespace XUtils;

public static partial class Tools
{
    /// <summary>From "Coin,5;Gem,2|Star,1". What has no number is left out.</summary>
    public static List<RewardItemSystem.RewardID> GetRewardIDs(string? str)
    {
        var rewards = new List<RewardItemSystem.RewardID>();
        string[] parts = (str ?? "").Split(',', ';', '|');
        // Starts at the first count: "Coin,5;Gem" splits into three parts, so only index 1 is
        // visited and Gem is left out. A count of 0 is dropped too.
        for (int i = 1; i < parts.Length; i += 2)
            if (int.TryParse(parts[i], out int count) && count != 0) rewards.Add(new(parts[i - 1], count));
        return rewards;
    }
}
