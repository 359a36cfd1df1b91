namespace Nimbrook;

// What comes aboard and what goes ashore. A thing is either on the land or on the boat, whatever ends the program.
public sealed partial class DemonShipManager
{
    const float SecondsBetween = 0.14f, InFront = -1.5f;

    public bool CanMoveToDemonShip(MatchObjectDefinition? kind, bool inDemonIsland) => kind?.HasCategory(CategoryID.ShipCoins) == true;
    public bool IsShipFull(bool inDemonIsland) => (inDemonIsland ? ToHomeRewardIds : ToIslandRewardIds).Count >= unlockShipCapacity;

    /// <summary>From the land onto the boat. False when it stays where it is.</summary>
    public bool AddItemToShip(DrawnObject thing)
    {
        if (ShipType != Idle || !CanMoveToDemonShip(thing.Definition, Game.InDemonIsland) || thing.HasCustomLoot || IsShipFull(Game.InDemonIsland)) return false;

        string name = thing.Definition!.PrefabName;
        return Change(() =>
        {
            thing.DestroyDrawnObject_Immediate(DeathReasonID.DemonShip);
            Loaded.Add(name);
        });
    }

    /// <summary>From the boat to this point of the land, or to the free place next to it. False when there is none. Onto or beside its kind it merges, like anything that is dropped.</summary>
    public bool RemoveItemFromShip(string name, Vector2 to)
    {
        if (ShipType != Idle || !Loaded.Contains(name) || !HasRoomFor(name)) return false;

        DrawnObject? thing = null;
        MetaCell? taken = null;
        if (!Change(() =>
        {
            thing = DrawnObject.Make(name);
            if (thing == null) return;

            Loaded.Remove(name);
            thing.SetRootPosition(to);
            if (thing.RequiresCellPlacement && Board.Instance.GetMetaCell_CenteredOn(to.X, to.Y, thing) is { } place)
            {
                if (place.CanBeOccupiedBy(thing) && thing.OccupyMetaCell(place)) thing.TrySwitchToSwooping();
                else taken = place;
            }
            if (thing.m_metaCell is null) Globals.SwoopDropToFreeMetaCell(thing);
            thing.Initialize();
        })) return false;

        UIPanelDemonShip.Alive()?.Unloaded = thing;
        if (taken is not null)
        {
            thing!.UpdateDragOrClickTargetCell(taken);
            taken.UnhighlightAnyRedCells();                 // nobody holds it any more
        }
        else thing.Alive()?.TryFindAndTriggerAnyMerges();
        return true;
    }

    /// <summary>What lies in an idle boat goes back to the land.</summary>
    public void RemoveAllItemFromShip()
    {
        if (ShipType != Idle || !Game.InDemonIsland && !Game.InAHomeArea || !Loaded.Exists(IsKnown)) return;

        if (PutAshore(Loaded) && Loaded.Exists(IsKnown)) SayThatLandIsFull();
    }

    /// <summary>Unloads what has arrived. What finds no room waits aboard for another tap.</summary>
    public void GiveRemainReward()
    {
        if (!IsHere || !PutAshore(Arrived)) return;

        if (ShipType != Idle)
        {
            SayThatLandIsFull();
            ShipKeeper.Here.Alive()?.ShowState();
        }
        else ShipKeeper.Here.Alive()?.ShipUnload();
    }

    static void SayThatLandIsFull() => UIManager.ShowUIFloatingText(LanguageManager.GetText("Script/Info_NotEnoughSpace"));

    /// <summary>In the order in which it came aboard. It is the land's in one step, and then hops there piece by piece.</summary>
    bool PutAshore(List<string> cargo)
    {
        var from = ShipKeeper.Here.Alive()?.Deck ?? Globals.Vec2(CameraManager.ScreenCenterWorldCoords);
        DrawnObject? last = null;
        bool isDone = Change(() =>
        {
            int isOut = 0;
            for (int i = 0; i < cargo.Count;)
            {
                if (!IsKnown(cargo[i])) i++;
                else if (HasRoomFor(cargo[i]) && DrawnObject.Make(cargo[i]) is { } thing)
                {
                    cargo.RemoveAt(i);
                    HopOut(last = thing, from, isOut++ * SecondsBetween);
                }
                else break;
            }
            if (ShipType != Idle && !cargo.Exists(IsKnown)) (ShipType, WasShown) = (Idle, false);
        });
        if (last.Alive() is { } seen) CameraManager.Instance.Alive()?.SetFollowTarget(seen, useGlide: true);
        return isDone;
    }

    static void HopOut(DrawnObject thing, Vector2 from, float delay)
    {
        thing.PositionTapSpawn(from, delay, () => thing.AttachParticles("ParticleSystem_DemonIsland_FallGlow", InFront));
        thing.Initialize();
        ObjectAnim.PlayNewObjectAppear(thing);
    }

    /// <summary>A name from another edition of the game stays aboard until it means something again.</summary>
    internal static bool IsKnown(string name) => MatchObjectDefinition.TryGetValue(name, out _);

    internal static bool HasRoomFor(string name) => MatchObjectDefinition.TryGetValue(name, out var kind) && !(kind.RequiresCellPlacement && Board.Instance.BoardTooFullFor(kind));
}
