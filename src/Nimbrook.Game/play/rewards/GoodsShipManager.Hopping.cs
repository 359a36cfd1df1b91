namespace Nimbrook;

// What the player takes all at once hops onto the land by itself, as far as there is room. The rest waits in a ball.
public sealed partial class GoodsShipManager
{
    const float SecondsBetweenHops = 0.07f, InFrontOfLand = -1.5f;
    const int MostAtAGlance = 5;                            // of more nobody sees which is the best
    const float SecondsOfBest = 2, SecondsToGrow = 0.25f, SizeOfBest = 2.2f;
    const float BelowNews = 1;                              // in the world: what is said about new things stands in the middle
    const float SecondsUntilNextBest = 60;                  // what was taken with it is no news

    int takings;                                            // that go on now
    Vector2? giver;                                         // on the land, of what is taken now
    double nextBest;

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
        string? best = ship.HopsFrom == null ? PutBestFirst(waiting) : null;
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
            bool isBest = made.GetPrefabName == best;
            if (isBest) best = null;
            made.PositionTapSpawn(
                isBest ? from - new Vector2(0, BelowNews) : from,
                isBest ? SecondsOfBest : 0,
                () => made.AttachParticles("ParticleSystem_HomeLand_FallGlow", InFrontOfLand),
                Board.Instance.FindPlaceForGift(made.Definition!, from, openLand));
            made.Initialize();
            if (isBest) ShowBest(made);
            else ObjectAnim.PlayNewObjectAppear(made);
        }
    }

    /// <summary>Of many things the rarest that there is room for. Null when there are few, or one was shown just now.</summary>
    string? PutBestFirst(OwnedLevel waiting)
    {
        if (waiting.GetDataCount() <= MostAtAGlance || Time.Now < nextBest) return null;

        var best = waiting.dataDict.Keys
            .Select(static thing => (Thing: thing, Kind: MatchObjectDefinition.GetDefinition(thing.prefabName)))
            .Where(static one => one.Kind != null && !Board.Instance.BoardTooFullFor(one.Kind))
            .OrderByDescending(static one => (one.Kind!.Rarity?.Rareness, one.Kind.CreationScore))
            .Select(static one => one.Thing).FirstOrDefault();
        if (best.IsEmpty) return null;

        int count = waiting.dataDict[best];
        waiting.dataDict.Remove(best);
        waiting.dataDict.Insert(0, best, count);
        nextBest = Time.Now + SecondsUntilNextBest;
        return best.prefabName;
    }

    /// <summary>Large and by its name, while the others hop. Then it follows them.</summary>
    static void ShowBest(DrawnObject best)
    {
        best.SetLifted(true);
        Tween.Scale(best.Node, best.m_restingScale * SizeOfBest, SecondsToGrow).With(Ease.OutBack)
            .Then(() => FloatingText.CreateInfoText(best.Definition!.Name, InfoTextColorID.Green, best, parentToObject: false, rotate: false, TextAppearLocationID.Right));
        DelayInvoke.DelayDo(() =>
        {
            if (best.IsDestroyed) return;

            best.SetLifted(false);
            Tween.Scale(best.Node, best.m_restingScale, SecondsToGrow);
        }, SecondsOfBest);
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
