namespace Nimbrook;

// Ships with something for the place where the player is lie there as balls.
public sealed partial class GoodsShipManager
{
    const string GoodsShipObjPrefabName = "Element_LootBall_Reward", Golden_GoodsShipObjPrefabName = "Element_LootBall_Reward_Pay";
    internal static int mostInBall = 99;                    // all beyond it lies in another one
    const float SecondsBetweenBalls = 0.2f, SecondsUntilBallGrows = 0.5f, GrowSeconds = 0.5f;

    readonly HashSet<string> shownInFull = [];              // numbers of ships, during this stay

    /// <summary>Each of them gets its ball, one after the other, as soon as nothing else is showing. Asking again makes no second one.</summary>
    public void CheckCurrentLevelAllGoodsShip()
    {
        if (!Game.GoodsShipOn || Game.GameState == GameStateID.InFriendCamp) return;

        GatherGifts();
        ShowBalls(static _ => true);
    }

    /// <summary>The player has come to the camp or to the shore: what waits for him hangs where he looks.</summary>
    public void ShowOnArrival()
    {
        CheckCurrentLevelAllGoodsShip();
        foreach (bool isGolden in (bool[])[false, true])
            if (BallHere(isGolden, 0) is { } ball) BringIntoView(ball);
    }

    /// <summary>A gift of which the player sees only a part floats out from behind counters, cards and buttons once he lets the view rest.</summary>
    internal static void ComeForward()
    {
        if (!Lessons.PlayerLooksOn) return;

        foreach (var ball in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Concat(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs)))
            if (ball is { Idle: true, Selected: false, IsPassing: false } && !FreeRoom.IsSeen(ball.Position2D) && CameraManager.Instance.IsInPicture(ball.DrawnObjectPosition2D))
            {
                var place = FreeRoom.Near(FreeRoom.TowardsMiddle(ball.Position2D), ball);
                ball.SwoopOffGridTo(place.X, place.Y, showGreenArrow: false, userDirected: false);
            }
    }

    static void BringIntoView(DrawnObject ball)
    {
        if (!FreeRoom.IsSeen(ball.Position2D)) ball.SetRootPosition(FreeRoom.Near(Globals.Vec2(CameraManager.ScreenCenterWorldCoords), ball));
    }

    /// <summary>The nests that were given for withdrawn ones. They come in any case.</summary>
    public void CheckRobinNewNestInGoodsShip() => ShowBalls(static first => first.prefabName == "Elf_Midsummer_Robin_NewNest");

    void ShowBalls(Predicate<ShipCollectData> showsWithFirst)
    {
        if (!Game.InLevelOrHome) return;

        int balls = 0;
        foreach (var ship in allShipDataList.ToArray())
        {
            if (!ship.ComesInBall || ship.GetOwnedLevel(Game.CurrentLevelID) is not { } waiting) continue;
            if (!waiting.HasData) { Forget(ship, waiting.levelId); continue; }
            if (HasBall(ship) || !showsWithFirst(waiting.GetOneData())) continue;

            if (ship.shipType == GoodsShipType.FullScreen && !Game.InHomeCampArea && !shownInFull.Contains(ship.guid))
            {
                UIManager.Instance.TryShowTipActionWithoutUI(false, () => ShowInFull(ship));
                continue;
            }

            int place = ++balls;
            UIManager.Instance.TryShowTipActionWithoutUI(false, () => ShowAfterOthers(ship, place).Forget());
        }
    }

    /// <summary>Nothing shows any more: what was given meanwhile is shown, as far as it is for this place.</summary>
    public async Task<bool> ShipCollectComplete()
    {
        if (!Game.GoodsShipOn) return false;

        var ship = currentCollectShipData;
        ResetCurrentShipData();
        foreach (var small in new[] { homeInnerUIShip, levelInnerUIShip }) small.Alive()?.Node.Destroy();      // some panels are kept for the next time
        if (ship == null || Game.GameState != GameStateID.InLevel || !ship.HasLevelCollectedData(Game.CurrentLevelID)) return true;

        if (ship.shipType == GoodsShipType.FullScreen && UIManager.Instance) ShowInFull(ship);
        else await GenerateWorldShip(ship);
        return true;
    }

    /// <summary>Once in each place. When it has been seen, it lies there as a ball.</summary>
    void ShowInFull(GoodsShipData ship)
    {
        if (shownInFull.Add(ship.guid) && ship.HasLevelCollectedData(Game.CurrentLevelID))
            UIManager.Instance.OpenUIPanel(Consts.UIPanel_LootBall_Reward_Claim, UILayer.Tip, afferentData: new FullScreenGoodsShipData(ship));
    }

    /// <summary>Nobody closes a panel after what was given without one.</summary>
    void ShowWhenNothingElseShows() => UIManager.Instance.Alive()?.TryShowTipActionWithoutUI(false, () => ShipCollectComplete().Forget());

    /// <summary>What comes next goes into another ship.</summary>
    public void ResetCurrentShipData() => currentCollectShipData = null;

    async Task ShowAfterOthers(GoodsShipData ship, int place)
    {
        string here = Game.CurrentLevelID;
        await Wait.Seconds(place * SecondsBetweenBalls);
        if (Game.GameState == GameStateID.InLevel && Game.CurrentLevelID == here) await GenerateWorldShip(ship);
    }

    /// <summary>A ball as near to the middle of the screen as there is room. Null when the ship has one already, or nothing for this place.</summary>
    public async Task<DrawnObject?> GenerateWorldShip(GoodsShipData shipData)
    {
        if (HasBall(shipData) || shipData.GetOwnedLevel(Game.CurrentLevelID) is not { HasData: true } waiting) return null;
        if (shipData.HopsOut && !await TryHopOut(shipData, waiting) || !waiting.HasData || HasBall(shipData)) return null;
        if (TryJoin(shipData, waiting)) return null;

        currentLevelShipDataList.Add(shipData);             // first, so that nobody makes another one meanwhile
        var ball = await DrawnObject.Create(KindOf(shipData.isGoldenBall));
        if (ball == null)
        {
            currentLevelShipDataList.Remove(shipData);
            return null;
        }
        AddGoodsShipData(shipData);
        ball.SetRootPosition(FreeRoom.Near(Globals.Vec2(CameraManager.ScreenCenterWorldCoords), ball));
        ball.ShipData = shipData;
        ball.Initialize();
        waiting.generated = HasChangedSinceBoardWasSaved = true;
        GatherGifts();
        Game.Instance.SaveLevelOrCamp(0, force: true);
        LetGrow(ball);
        return ball;
    }

    /// <summary>Where the player lives all that waits lies in one ball, and what was paid for in a golden one.</summary>
    bool TryJoin(GoodsShipData ship, OwnedLevel waiting)
    {
        if (BallHere(ship.isGoldenBall, waiting.GetDataCount()) is not { } ball) return false;

        ball.ShipData!.GetOwnedLevel(Game.CurrentLevelID)!.TakeAll(waiting);
        Forget(ship, Game.CurrentLevelID);
        HasChangedSinceBoardWasSaved = true;
        BringIntoView(ball);
        Game.Instance.SaveLevelOrCamp(0, force: true);
        ball.ShipRoot.Alive()?.Refresh();
        ball.ShipRoot.Alive()?.ShowArrival();
        return true;
    }

    static string KindOf(bool isGolden) => isGolden ? Golden_GoodsShipObjPrefabName : GoodsShipObjPrefabName;

    /// <summary>One that has room for so many things more. On islets and driftlands each gift keeps its own.</summary>
    static DrawnObject? BallHere(bool isGolden, int more) => !Game.InHomeCampArea && !Game.InDemonIsland ? null
        : DrawnObject.GetDefObject(KindOf(isGolden))?.Find(one => !one.Selected && one.ShipData?.GetOwnedLevel(Game.CurrentLevelID) is { HasData: true } there && there.GetDataCount() + more <= mostInBall);

    /// <summary>What waits here in several balls, or came from an islet in an orb, joins one ball as far as it has room. Whoever calls saves the place.</summary>
    internal void GatherGifts()
    {
        foreach (bool isGolden in (bool[])[false, true])
            foreach (var other in DrawnObject.GetDefObject(KindOf(isGolden))?.ToArray() ?? [])
                if (!other.Selected && other.ShipData?.GetOwnedLevel(Game.CurrentLevelID) is { HasData: true } waiting && BallHere(isGolden, waiting.GetDataCount()) is { } ball && ball != other)
                {
                    ball.ShipData!.GetOwnedLevel(Game.CurrentLevelID)!.TakeAll(waiting);
                    Forget(other.ShipData, Game.CurrentLevelID);
                    FlyInto(ball, other);
                }
        foreach (var orb in LootOrb.Labelled(LootOrb.FromIslet))
            if (BallHere(isGolden: false, orb.CustomLootBundle.Count) is { } ball)
            {
                ball.ShipData!.GetOwnedLevel(Game.CurrentLevelID)!.AddDataList(orb.CustomLootBundle.TakeForBall());
                FlyInto(ball, orb);
            }
    }

    void FlyInto(DrawnObject ball, DrawnObject from)
    {
        HasChangedSinceBoardWasSaved = true;
        ball.ShipRoot.Alive()?.Refresh();
        UICollectEffect.StartPlay(GoodsShipObjPrefabName, new(GuiManager.GetUIPositionOfWorld(from.Position2D), 0), new(GuiManager.GetUIPositionOfWorld(ball.DrawnObjectPosition2D), 0));
        if (!from.HasCustomLoot) from.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled);     // else some of it can only wait in its orb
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
            if (!FreeRoom.IsSeen(ball.Position2D)) CameraManager.Instance.Alive()?.ShowGift(ball);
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
