namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap.</summary>
    public bool CustomCall_OnDailyChestPlinthTapped()
    {
        if (QmDailyChestsManager.IsDailyChestUnlocked()) ClaimDailyChest().Forget();
        else m_owner.ShakeHead("Chests/Tomorrow", InfoTextColorID.Yellow);
        return false;
    }

    async Task ClaimDailyChest()
    {
        if (await QmDailyChestsManager.TryClaimChest(m_owner.DrawnObjectPosition) is not { } chest) return;

        FloatingText.CreateInfoText($"+{chest.Definition!.Name}!", InfoTextColorID.Green, chest);
        AudioPlayer.PlaySound("SFX_Moon_GachaHit");
        CameraManager.Instance.Alive()?.ShowNew(chest);
    }
}
