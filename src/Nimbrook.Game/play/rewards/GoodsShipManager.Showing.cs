namespace Nimbrook;

// Ships with something for the place where the player is lie there as balls.
public sealed partial class GoodsShipManager
{
    const string GoodsShipObjPrefabName = "Element_LootBall_Reward", Golden_GoodsShipObjPrefabName = "Element_LootBall_Reward_Pay";
    const float SecondsBetweenBalls = 0.2f, UnitsBetweenBalls = 0.5f, WidthOfBall = 1.8f, Tolerance = 0.01f, SecondsUntilBallGrows = 0.5f, GrowSeconds = 0.5f;

    /// <summary>Each of them gets its ball, one after the other, as soon as nothing else is showing. Asking again makes no second one.</summary>
    public void CheckCurrentLevelAllGoodsShip()
    {
        if (!Game.GoodsShipOn || Game.GameState == GameStateID.InFriendCamp || !Game.InLevelOrHome) return;

        int balls = 0;
        foreach (var ship in allShipDataList.ToArray())
        {
            if (ship.GetOwnedLevel(Game.CurrentLevelID) is not { } waiting) continue;
            if (!waiting.HasData) { Forget(ship, waiting.levelId); continue; }
            if (HasBall(ship)) continue;

            int place = ++balls;
            UIManager.Instance.TryShowTipActionWithoutUI(false, () => ShowAfterOthers(ship, place).Forget());
        }
    }

    /// <summary>The panel that collected has closed: its ship is shown, when it holds something for this place.</summary>
    public async Task<bool> ShipCollectComplete()
    {
        if (!Game.GoodsShipOn) return false;

        var ship = currentCollectShipData;
        ResetCurrentShipData();
        if (ship == null || !ship.HasLevelCollectedData(Game.CurrentLevelID)) return true;

        if (ship.shipType == GoodsShipType.FullScreen && UIManager.Instance.Alive() is { } panels) panels.OpenUIPanel(Consts.UIPanel_LootBall_Reward_Claim, UILayer.Tip, afferentData: new FullScreenGoodsShipData(ship));
        else await GenerateWorldShip(ship, posYOffsetIdx: -1);
        return true;
    }

    /// <summary>Nobody closes a panel after what was given without one.</summary>
    void ShowWhenNothingElseShows() => UIManager.Instance.Alive()?.TryShowTipActionWithoutUI(false, () => ShipCollectComplete().Forget());

    /// <summary>What comes next goes into another ship.</summary>
    public void ResetCurrentShipData() => currentCollectShipData = null;

    async Task ShowAfterOthers(GoodsShipData ship, int place)
    {
        string here = Game.CurrentLevelID;
        await Wait.Seconds(place * SecondsBetweenBalls);
        if (Game.GameState == GameStateID.InLevel && Game.CurrentLevelID == here) await GenerateWorldShip(ship, place);
    }

    /// <summary>A ball near the middle of the screen. Null when the ship has one already, or nothing for this place.</summary>
    public async Task<DrawnObject?> GenerateWorldShip(GoodsShipData shipData, int posYOffsetIdx)
    {
        if (HasBall(shipData) || shipData.GetOwnedLevel(Game.CurrentLevelID) is not { HasData: true } waiting) return null;

        currentLevelShipDataList.Add(shipData);             // first, so that nobody makes another one meanwhile
        var ball = await DrawnObject.Create(shipData.isGoldenBall ? Golden_GoodsShipObjPrefabName : GoodsShipObjPrefabName);
        if (ball == null)
        {
            currentLevelShipDataList.Remove(shipData);
            return null;
        }
        AddGoodsShipData(shipData);
        ball.SetRootPosition(PlaceBesideOthers(Globals.Vec2(CameraManager.ScreenCenterWorldCoords) + new Vector2(0, posYOffsetIdx * UnitsBetweenBalls)));
        ball.ShipData = shipData;
        ball.Initialize();
        waiting.generated = HasChangedSinceBoardWasSaved = true;
        Game.Instance.SaveLevelOrCamp(0, force: true);
        LetGrow(ball);
        return ball;
    }

    /// <summary>To the right and to the left in turn, until no other ball or orb lies there.</summary>
    static Vector2 PlaceBesideOthers(Vector2 wanted)
    {
        var others = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing.ShipData != null || thing.Node.Get<LootOrb>() != null).ConvertAll(static ball => ball.Position2D);
        for (int step = 1; ; step++)
        {
            var place = wanted with { X = wanted.X + step / 2 * (step % 2 == 0 ? WidthOfBall : -WidthOfBall) };
            if (!others.Exists(other => MathF.Abs(other.X - place.X) < WidthOfBall - Tolerance && MathF.Abs(other.Y - place.Y) < WidthOfBall)) return place;
        }
    }

    static void LetGrow(DrawnObject ball)
    {
        if (ball.m_localPositionAnimTarget is not { } picture) return;

        picture.Scale = Vector3.Zero;
        Tween.Scale(picture, Vector3.One, GrowSeconds).With(Ease.OutBack).After(SecondsUntilBallGrows);
        DelayInvoke.DelayDo(() =>
        {
            if (ball.IsDestroyed) return;

            ball.ShipRoot.Alive()?.ShowArrival();
            CameraManager.Instance.Alive()?.SetFollowTarget(ball, useGlide: true);
        }, SecondsUntilBallGrows);
    }

    bool HasBall(GoodsShipData ship) => CheckHasShipData(currentLevelShipDataList, ship.guid);

    /// <summary>
    /// A ball came with the saved board. Returns its ship; null when that has nothing for this place any more or already has a ball, which
    /// then keeps it.
    /// </summary>
    public GoodsShipData? CurrentLevelWorldGoodsShipLoaded(SaveData_GoodsShip record)
    {
        var loaded = new GoodsShipData();
        loaded.InitFromSavedData(record);
        var ship = GetShipDataByGuid(allShipDataList, loaded.guid) ?? loaded;
        if (HasBall(ship) || !ship.HasLevelCollectedData(Game.CurrentLevelID)) return null;

        AddGoodsShipData(ship);
        currentLevelShipDataList.Add(ship);
        return ship;
    }
}
