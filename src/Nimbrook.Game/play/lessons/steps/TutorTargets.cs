namespace Brevin;

/// <summary>Which one of several things is meant.</summary>
public enum Filter { None, MonsterHomeWithSleeper, LootOrbWithChallengeReward }

/// <summary>Finds the things that a lesson is about.</summary>
public static class TutorTargets
{
    const string ChallengeReward = "Dragon_Grass_1_Root";

    /// <summary>Those that can be used, of a category or of a template. None when the category is unknown.</summary>
    public static List<DrawnObject> Of(string category, string template, bool includeDead = false)
    {
        if (category == "") return Tools.GetDefAvailableObject(template, !includeDead) ?? [];
        if (Enum.TryParse(category, out CategoryID id)) return Tools.GetDrawnObjectsByCategoryID(id, OwnedOnly: true) ?? [];

        Log.Error($"There is no category {category}.");
        return [];
    }

    public static List<DrawnObject> That(this List<DrawnObject> things, Filter filter) => filter switch
    {
        Filter.MonsterHomeWithSleeper => things.FindAll(static thing => thing.Node.Get<Component_MonsterHome>() is { HasSleeper: true }),
        Filter.LootOrbWithChallengeReward => things.FindAll(HoldsChallengeReward),
        _ => things,
    };

    public static bool HoldsChallengeReward(DrawnObject thing) =>
        thing.Node.Below<WorldGoodsShip>().Alive()?.HasReward(ChallengeReward) == true
        || thing.HasCustomLoot && thing.CustomLootBundle.HasInstanceLoot && thing.CustomLootBundle.GetAllListPrefabNames().Contains(ChallengeReward);
}
