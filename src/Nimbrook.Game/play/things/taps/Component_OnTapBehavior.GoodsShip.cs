namespace Nimbrook;

// A tap on a ball with rewards lets them hop out, as far as there is room.
public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap: the ball stays until it is empty.</summary>
    public bool CustomCall_GoodsShipTapped()
    {
        if (m_owner.ShipRoot is { Waiting: { } waiting } ship) Unload(ship, waiting).Forget();
        else m_owner.DestroyDrawnObject(DeathReasonID.Error);
        return false;
    }

    async Task Unload(WorldGoodsShip ship, OwnedLevel waiting)
    {
        isDropping = true;
        try
        {
            ship.StartClaim();
            for (int isOut = 0; waiting.HasData && TryDrop(waiting); isOut++)
            {
                if (isOut == 0) ship.PlayStartDroppingSound();
                await Wait.Seconds(SecondsBetweenProducts);
                if (m_owner.IsDestroyed) return;
            }
            if (waiting.HasData)
            {
                FloatingText.CreateInfoText(LanguageManager.GetText("Script/Info_NeedMoreSpace"), InfoTextColorID.Red, m_owner);
                ship.Refresh();
            }
            else
            {
                GoodsShipManager.Instance.WorldShipClaimFinished(m_owner.ShipData!);
                m_owner.TrySetToSetToDying(DeathReasonID.SourceCollected);
            }
        }
        finally { isDropping = false; }
        Game.Instance.Alive()?.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    /// <summary>One thing, on the board and out of the ship in the same step. False when there is no room for it.</summary>
    bool TryDrop(OwnedLevel waiting)
    {
        var thing = waiting.GetOneData();
        if (!MatchObjectDefinition.TryGetValue(thing.prefabName, out var kind))
        {
            Log.Error($"there is no object \"{thing.prefabName}\", which waited in a ball");
            GoodsShipManager.Instance.TakeOut(waiting, thing);
            return true;
        }
        if (kind.RequiresCellPlacement && Board.Instance.BoardTooFullFor(kind) || DrawnObject.Make(thing.prefabName) is not { } made) return false;

        made.m_onTapCostPaid = thing.onTapCostPaid;
        foreach (var feature in Features.All) feature.Unpacked?.Invoke(made, thing);
        HopOut(made, 0);
        GoodsShipManager.Instance.TakeOut(waiting, thing);
        return true;
    }
}
