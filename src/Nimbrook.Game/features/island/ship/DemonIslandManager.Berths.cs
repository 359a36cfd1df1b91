namespace Nimbrook;

// Where the boat lies: at the jetty until the first crossing, then where the land has made room, and at the shore of the island.
public sealed partial class DemonIslandManager
{
    const string HomeShip = "DemonShip/HomeShip", IslandShip = "DemonShip/DemonShip", BrokenShip = "DemonShip/BrokenShip";

    static readonly Vector2 wreck = new(48.63f, 10.66f), landing = new(45.2f, 12.05f), shore = new(20.5f, 2.5f);

    /// <summary>The place is played.</summary>
    internal static void ShowBoat()
    {
        if (Game.InDemonIsland) Place(IslandShip, shore);
        else if (Game.InHomeCampArea && Instance.CanCrossOver) Instance.OnEnterCampHome();
        else if (Game.InHomeCampArea && IsJettyFree) OldJetty.Begin();
    }

    public void OnEnterCampHome()
    {
        if (!ShipKeeper.Here) Place(HomeShip, IsPending(TutorStep.Tip_DemonIsland2) ? wreck : landing);
    }

    /// <summary>For developers: once more from the old jetty.</summary>
    internal static void TryBerth()
    {
        BrokenShipKeeper.instance.Alive()?.Node.Destroy();
        if (!ShipKeeper.Here) Place(HomeShip, wreck);
        ShipKeeper.Here.Alive()?.Node.WorldPosition = new(wreck, wreck.Y);
        if (IsJettyFree && IsPending(TutorStep.Tip_DemonIsland2)) OldJetty.Fall();
        else SailIntoBerth();
        IslandTools.SkipLessons();
    }

    /// <summary>The land has made room for it.</summary>
    internal static void SailIntoBerth() => ShipKeeper.Here.Alive()?.SailTo(landing);

    /// <summary>It waits for its rudder.</summary>
    public void StartBrokenShip()
    {
        if (!BrokenShipKeeper.instance) Place(BrokenShip, wreck);
    }
}
