namespace Nimbrook;

/// <summary>A castle: its stars, what it gives, and when.</summary>
public sealed partial class UIPanel_Castle
{
    public static void Open(CastleObject castle) => NotBuilt.Yet("the panel of a castle");
}

/// <summary>What a castle needs before it can be built.</summary>
public sealed partial class UIPanel_Tip_CreatCastle
{
    /// <param name="site">The kind of the building site.</param>
    public static void Open(MatchObjectDefinition site) => NotBuilt.Yet("what a castle needs");
}

/// <summary>What a grown castle gives, for its owner's profile.</summary>
public sealed partial class UIPanel_MiracleItem_DemonIsland
{
    public static void Open(MatchObjectDefinition castle, Action<UIPanel_MiracleItem_DemonIsland?>? callback = null) => NotBuilt.Yet("a castle in the profile");
}
