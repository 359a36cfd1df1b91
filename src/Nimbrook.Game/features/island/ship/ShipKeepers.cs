namespace Nimbrook;

/// <summary>The boat at the jetty of the camp, or the crab that waits for it.</summary>
public sealed partial class HomeShipKeeper : Component;

/// <summary>The boat at the shore of the island.</summary>
public sealed partial class DemonShipKeeper : Component;

/// <summary>The wreck in the mist. A rudder makes a boat of it.</summary>
public sealed partial class BrokenShipKeeper : Component
{
    public static BrokenShipKeeper? instance;

    public void HitCallBack() => NotBuilt.Yet("the wreck");
}
