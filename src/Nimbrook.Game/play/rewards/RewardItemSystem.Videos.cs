/*
 * Reads the JSON of the video shop into a list of places. ParseData puts the free one first and
 * then adds one for each video through ReadVideo; both get their groups from GroupsIn, which
 * leaves the texts to ParseRewardGroup. Bad numbers cost a video only its numbers, while an
 * exception discards the whole list.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

// What the operator gives for watching videos.
public static partial class RewardItemSystem
{
    /// <summary>One place of the video shop. One of its groups is given each time.</summary>
    public sealed record VideoRewardItem(int viewCount, int dayTimes, int cdTime, bool freeReward, List<RewardGroup> rewardGroup);

    /// <summary>Null when it cannot be read.</summary>
    public static List<VideoRewardItem>? ParseData(JsonNode? shop)
    {
        var items = new List<VideoRewardItem>();
        try
        {
            // A missing shop throws here, so it too ends in the catch and gives null.
            if (shop!["free_7days"] is JsonObject days) items.Add(new(0, 1, 0, true, GroupsIn(days)));
            foreach (var (_, video) in shop["videos"] as JsonObject ?? []) items.Add(ReadVideo(video!));
            return items;
        }
        catch (Exception error)
        {
            Log.Error(error, "the video shop cannot be read:");
            return null;
        }
    }

    static VideoRewardItem ReadVideo(JsonNode video)
    {
        var groups = video["items"] is JsonObject items ? GroupsIn(items) : [];
        // What is no number becomes -1, which the pattern below refuses: "3,5,60" gives 3 views, 5
        // times and a pause of 60, but "3,x,60" or just two numbers fall back to 1, 1, 60.
        int[] numbers = [.. $"{video["set"]}".Split(',').Select(static part => int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        if (numbers is [>= 0 and var views, >= 0 and var times, >= 0 and var pause]) return new(views, times, pause, false, groups);

        Log.Error($"no numbers of a video: {video["set"]}");
        return new(1, 1, 60, false, groups);
    }

    static List<RewardGroup> GroupsIn(JsonObject texts) => [.. texts.Select(static text => ParseRewardGroup(text.Value?.ToString())).OfType<RewardGroup>()];
}
