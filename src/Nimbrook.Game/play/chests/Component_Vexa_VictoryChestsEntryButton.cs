namespace Nimbrook;

/// <summary>The way into the room of chests, with the time until the next one opens.</summary>
public sealed class Component_Vexa_VictoryChestsEntryButton : Component
{
    /// <summary>Bars of chests begin with a little, so that one sees them.</summary>
    public const float k_TimerSliderPrefillValue = 0.01f;

    // filled by the template
    public Slider slider = null!;
    public Label labelTimer = null!;
    public Node labelReady = null!, dot = null!;

    int shownSecond = -1;
    bool wasJustUnlocking;

    protected override void OnFrame()
    {
        var opening = VictoryChestManager.GetChestCurrentlyUnlocking();
        int second = opening?.TimeToUnlockInSeconds() ?? 0;
        bool isReady = opening == null && Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.GetState() == VictoryChestState.Ready);
        if (labelReady.IsOn != isReady) labelReady.IsOn = isReady;
        if (!isReady && VictoryChestManager.WantsStart is var wants && dot.IsOn != wants) dot.IsOn = wants;
        if (slider.Node.IsOn != (opening != null)) slider.Node.IsOn = opening != null;
        if (opening == null && wasJustUnlocking) AudioPlayer.PlaySound("SFX_VictoryChest_TimerHitsZero");
        wasJustUnlocking = opening != null;
        if (opening == null || second == shownSecond) return;

        shownSecond = second;
        labelTimer.Text = UIGlobal.GetFormatTime(second);
        slider.Value = opening.GetRemainingTimePercentage() + k_TimerSliderPrefillValue;
    }
}
