namespace Nimbrook;

/// <summary>The boat at the jetty of the camp, or the crab that waits for it.</summary>
public sealed partial class HomeShipKeeper : Component
{
    public Node ShipRigel = null!;
}

/// <summary>The boat at the shore of the island.</summary>
public sealed partial class DemonShipKeeper : Component
{
    public Node ShipRigel = null!;
}
