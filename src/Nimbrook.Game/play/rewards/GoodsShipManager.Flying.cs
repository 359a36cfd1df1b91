namespace Nimbrook;

// What was given flies into small ships on the panel in front. They go with it; what is in them is safe before anything flies.
public sealed partial class GoodsShipManager
{
    const int MostFlying = 12;                              // more could not be told apart
    const float SecondsUntilPanelCloses = 0.3f;
    const float SecondsUntilShown = 0.1f;                   // so that what comes together is shown together

    InnerUIGoodsShip? homeInnerUIShip, levelInnerUIShip;

    /// <summary>On the panel in front, if that gives something; else as soon as nothing shows.</summary>
    void ShowCollected(GoodsShipData ship, IReadOnlyList<string> places, RewardFromType from)
    {
        var panel = UIManager.Instance.Alive()?.GetLastUseGoodsShipShowingUI();
        if (panel.Alive()?.ShipSetting is not { } setting)
        {
            bool stopsNobody = ship.HopsOut || Game.InHomeCampArea && !Globals.IsRareGift(from);     // it lies down beside the game
            if (!stopsNobody) ship.shipType = GoodsShipType.FullScreen;
            DelayInvoke.DelayDo(ShowWhenNothingElseShows, SecondsUntilShown);
            return;
        }

        if (setting.fullScreenShip) ship.shipType = GoodsShipType.FullScreen;
        if (!ShowSmallShips(setting, ship, places) && setting.closeToCollectToShipImmediately) DelayInvoke.DelayDo(() => UIManager.Instance.TryCloseUIOrProgressCallBack(panel), SecondsUntilPanelCloses);
    }

    /// <summary>At home there is one. Away from home what goes home lies in another one than what stays. False when the panel has no place for them.</summary>
    bool ShowSmallShips(GoodsShipSetting setting, GoodsShipData collecting, IReadOnlyList<string> places)
    {
        homeInnerUIShip = Ship(homeInnerUIShip, setting.homeShipPos, Consts.LEVEL_HOME);
        if (!Game.InHomeCampArea) levelInnerUIShip = Ship(levelInnerUIShip, setting.levelShipPos, Game.CurrentLevelID);
        return homeInnerUIShip || levelInnerUIShip;

        InnerUIGoodsShip? Ship(InnerUIGoodsShip? present, Node? onPanel, string levelId)
        {
            if (!onPanel || !places.Contains(levelId)) return present.Alive();

            var ship = present.Alive() ?? GenerateInnerUIShip(onPanel);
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
                if (ship && ship.Holds(thing.prefabName)) UICollectEffect.StartPlay(thing.prefabName, places[kinds.IndexOf(thing.prefabName) % places.Length], ship.Node.WorldPosition, ship.UpdateGoodsItem);
    }
}
