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
            for (int isOut = 0; waiting.HasData && GoodsShipManager.Instance.TryUnpack(waiting, made => HopOut(made, 0)); isOut++)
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
}
