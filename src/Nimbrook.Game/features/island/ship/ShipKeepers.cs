namespace Nimbrook;

/// <summary>The boat at the jetty of the camp, or the crab that waits for it.</summary>
public sealed partial class HomeShipKeeper : Component
{
    public static HomeShipKeeper? instance;

    public Node ShipRigel = null!;

    protected override void OnCreated() => instance = this;
}

/// <summary>The boat at the shore of the island.</summary>
public sealed partial class DemonShipKeeper : Component
{
    public Node ShipRigel = null!;
}
