namespace Nimbrook;

// What a panel gives flies into small ships on it. They go with the panel; what is in them is safe before anything flies.
public sealed partial class GoodsShipManager
{
    const int MostFlying = 12;                              // more could not be told apart

    InnerUIGoodsShip? homeInnerUIShip, levelInnerUIShip;

    /// <summary>At home there is one. Away from home what goes home lies in another one than what stays.</summary>
    static (Node? Home, Node? Level) PlacesOnPanel(GoodsShipSetting setting, RewardFromType from)
    {
        if (Game.InHomeCampArea || setting.onlyHomeShip) return (setting.homeShipPos, null);
        if (setting.extraHomeShip) return (setting.homeShipPos, setting.levelShipPos);
        return setting.IsHomeBound(from) ? (setting.homeShipPos, null) : (null, setting.levelShipPos);
    }

    /// <summary>False when the panel has no place for them.</summary>
    bool ShowSmallShips(GoodsShipSetting setting, RewardFromType from)
    {
        if (currentCollectShipData is not { shipType: GoodsShipType.InnerUI } collecting) return false;

        var (home, level) = PlacesOnPanel(setting, from);
        homeInnerUIShip = Ship(homeInnerUIShip, home, Consts.LEVEL_HOME);
        levelInnerUIShip = Ship(levelInnerUIShip, level, Game.CurrentLevelID);
        return homeInnerUIShip || levelInnerUIShip;

        InnerUIGoodsShip? Ship(InnerUIGoodsShip? present, Node? place, string levelId)
        {
            if (!place) return present.Alive();

            var ship = present.Alive() ?? GenerateInnerUIShip(place);
            ship.Alive()?.InitShipData(collecting, levelId);
            return ship;
        }
    }

    /// <summary>An empty one, which grows there.</summary>
    public static InnerUIGoodsShip? GenerateInnerUIShip(Node shipPos) => PrefabDB.Find(Consts.UIPanel_LootBall_Reward).Alive()?.Create(shipPos).Get<InnerUIGoodsShip>();

    /// <summary>Says what has come. A panel with a small ship needs no words: there it is seen.</summary>
    public void SayGain(string text)
    {
        if (!ShowsGains) UIManager.ShowUIFloatingText(text);
    }

    internal bool ShowsGains => homeInnerUIShip || levelInnerUIShip;

    /// <summary>Shows how things that were collected just now fly into the small ships, from a place in the interface or from where the panel has them.</summary>
    public void ReadyFlyToShip(IReadOnlyList<ShipCollectData> things, Node? start)
    {
        if (UIManager.Instance.Alive()?.GetLastUseGoodsShipShowingUI() is not { } panel) return;

        var places = start ? [start.WorldPosition] : panel.GetRewardItemsPos() is { Length: > 0 } shown ? shown : [panel.Node.WorldPosition];
        var kinds = things.Select(static thing => thing.prefabName).Distinct().ToList();
        foreach (var ship in new[] { homeInnerUIShip, levelInnerUIShip })
            foreach (var thing in things.Take(MostFlying))
                if (ship) UICollectEffect.StartPlay(thing.prefabName, places[kinds.IndexOf(thing.prefabName) % places.Length], ship.Node.WorldPosition, ship.UpdateGoodsItem);
    }
}
