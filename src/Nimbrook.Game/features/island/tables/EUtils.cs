namespace Nimbrook;

/// <summary>Finds what the player is about to reach in the chains of the island's book.</summary>
public static partial class EUtils
{
    const string LastOfFour = "window.codex.branch.D", Helpers = "window.codex.branch.Boost_WR";

    /// <summary>Another kind of the same area.</summary>
    public static MatchObjectDefinition? GetSourceOtherCategoryChainPosition(MatchObjectDefinition sourceDefinition, CategoryID other, int index) =>
        ComplexDefinition.InArea(ComplexDefinition.AreaOf(sourceDefinition), other).FirstOrDefault(kind => kind.ChainPosition == index);

    /// <summary>The chest of the first building that the player has not built; when all are built, of the last one.</summary>
    public static MatchObjectDefinition? GetSceneNextUnlockBuildingDefinition(int index)
    {
        var buildings = BranchDefinition.GetBuildingChain().ConvertAll(ChainOf);
        foreach (var chain in buildings)
            if (chain is [.., { Template: not "" } top] && IsAhead(top) && GetSourceOtherCategoryChainPosition(top, CategoryID.chest, index) is { } chest) return chest;
        return buildings is [.., [.., var last]] ? GetSourceOtherCategoryChainPosition(last, CategoryID.chest, index) : null;
    }

    /// <summary>From the last of the first four buildings that the player has built.</summary>
    public static MatchObjectDefinition? GetSceneTopABCDUnlockBuildingDefinition(int index)
    {
        List<MatchObjectDefinition>? built = null;
        foreach (string key in BranchDefinition.GetBuildingChain())
        {
            var chain = ChainOf(key);
            if (chain is [.., var top])
            {
                if (!IsAhead(top)) built = chain;
                else if (Find(built ??= chain, index) is { } found) return found;
            }
            if (key == LastOfFour) return Find(chain, index);
        }
        return null;
    }

    public static bool IsExistPieceInScene(string prefabName) => DrawnObject.GetDefObject(prefabName) is { Count: > 0 };

    static bool IsAhead(MatchObjectDefinition top) => top.m_discoveryState == DiscoveryItemStateID.Undiscovered;
    static List<MatchObjectDefinition> ChainOf(string key) => DiscoveryChain.GetChainListByKeyChain(key) ?? [];
    static MatchObjectDefinition? Find(List<MatchObjectDefinition> chain, int index) => chain.Find(member => member.ChainPosition == index);
}
