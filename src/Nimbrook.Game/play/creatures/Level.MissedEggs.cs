namespace Nimbrook;

// Camps that are older than brooklings have land that came without its eggs.
public sealed partial class Level
{
    const int EggsToHatch = 3;

    /// <summary>Where nobody lives and nothing can hatch the mist never lifts again. Such a camp gets what a new one finds on the same land.</summary>
    static void BringMissedEggs()
    {
        if (Monster.NumMonsters > 0 || OwnedMonsterManager.GetOwnedMonstersCount() > 0) return;
        if (DrawnObject.DrawnObjectLists.Any(static kind => kind.Value.Count >= (kind.Key.IsEgg ? EggsToHatch : 1) && BringsLife(kind.Key))) return;

        var (board, found) = (Board.Instance, new List<string>());
        for (int x = 0; x < board.m_widthInCells; x++)
            for (int y = 0; y < board.m_heightInCells; y++)
                if (board.GetCell(x, y) != null
                    && board.m_mapData!.Entities[x][y] is { IsFiller: false, PrefabName: { } name }
                    && MatchObjectDefinition.TryGetValue(name, out var kind)
                    && BringsLife(kind))
                    found.Add(name);
        Rewards.Give([.. found.GroupBy(static name => name).Select(static alike => new GoodsData(GoodsType.Item, alike.Key, alike.Count()))], RewardFromType.Default, RewardPlace.Home.Loose);
    }

    static bool BringsLife(MatchObjectDefinition kind) => kind.IsEgg || kind.HasCategory(CategoryID.Nests);
}
