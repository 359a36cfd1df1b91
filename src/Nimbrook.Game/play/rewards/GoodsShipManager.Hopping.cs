namespace Nimbrook;

// What the player takes all at once hops onto the land by itself, as far as there is room. The rest waits in a ball.
public sealed partial class GoodsShipManager
{
    const float SecondsBetweenHops = 0.07f, InFrontOfLand = -1.5f;

    int takings;                                            // that go on now
    Vector2? giver;                                         // on the land, of what is taken now

    /// <summary>For what is given in the camp until the work is done. Wherever the program stops, what has not landed is still in its ship.</summary>
    /// <param name="from">Who gives it; else it comes from the middle of the view.</param>
    public async Task LetHop(Func<Task> take, Vector2? from = null)
    {
        takings++;
        (giver, var before) = (from, giver);
        try { await take(); }
        finally
        {
            takings--;
            giver = before;
        }
    }

    /// <summary>The same for all that waits in a panel: it lies in the panel's ship until that has closed.</summary>
    /// <param name="take">Says whether there was something.</param>
    public bool LetHop(Func<bool> take)
    {
        bool isTaken = false;
        LetHop(() => Task.FromResult(isTaken = take())).Forget();
        return isTaken;
    }

    /// <summary>Some room is left to merge in. False when the player has left meanwhile: the rest is there when he comes back.</summary>
    async Task<bool> TryHopOut(GoodsShipData ship, OwnedLevel waiting)
    {
        string here = Game.CurrentLevelID;
        var from = ship.HopsFrom ?? Globals.Vec2(CameraManager.ScreenCenterWorldCoords);
        ship.HopsOut = false;
        currentLevelShipDataList.Add(ship);                 // nobody makes a ball of it meanwhile
        var merged = MergeLikes(waiting);
        var openLand = Board.Instance.FindOpenLand(from);
        AudioPlayer.PlaySound("SFX_ObjectGrowsOrMiscAppears");
        while (waiting.HasData && !Board.Instance.BoardTooFullForBeingToMakeNewObjects && TryUnpack(waiting, Land))
        {
            await Wait.Seconds(SecondsBetweenHops);
            if (Game.GameState != GameStateID.InLevel || Game.CurrentLevelID != here) return false;
        }
        currentLevelShipDataList.Remove(ship);
        if (!waiting.HasData) Forget(ship, waiting.levelId);
        Game.Instance.SaveLevelOrCamp(0, force: true);
        return true;

        void Land(DrawnObject made)
        {
            made.IsLeftoverFromMatch = merged.Remove(made.GetPrefabName!);
            made.PositionTapSpawn(from, 0, () => made.AttachParticles("ParticleSystem_HomeLand_FallGlow", InFrontOfLand), Board.Instance.FindPlaceForGift(made.Definition!, from, openLand));
            made.Initialize();
            ObjectAnim.PlayNewObjectAppear(made);
        }
    }

    /// <summary>The next thing, on the board and out of its ship in the same step. False when there is no room for it.</summary>
    internal bool TryUnpack(OwnedLevel waiting, Action<DrawnObject> place)
    {
        var thing = waiting.GetOneData();
        if (!MatchObjectDefinition.TryGetValue(thing.prefabName, out var kind))
        {
            Log.Error($"there is no object \"{thing.prefabName}\", which waited for the player");
            TakeOut(waiting, thing);
            return true;
        }
        if (kind.RequiresCellPlacement && Board.Instance.BoardTooFullFor(kind) || DrawnObject.Make(thing.prefabName) is not { } made) return false;

        made.m_onTapCostPaid = thing.onTapCostPaid;
        if (made is Monster somebody) somebody.FirstName = thing.firstName ?? "";
        foreach (var feature in Features.All) feature.Unpacked?.Invoke(made, thing);
        place(made);
        TakeOut(waiting, thing);
        return true;
    }
}
