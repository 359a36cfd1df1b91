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
    public List<Image> marks = [];                      // whether what stands there waits, opens or is ready

    int shownSecond = -1;
    bool wasJustUnlocking;

    protected override void OnShown()
    {
        VictoryChestManager.UpdatedChests += ShowMarks;
        ShowMarks();
    }

    protected override void OnHidden() => VictoryChestManager.UpdatedChests -= ShowMarks;

    void ShowMarks()
    {
        for (int i = 0; i < marks.Count; i++)
        {
            var state = VictoryChestManager.chestsInventory[i].GetState();
            marks[i].Node.IsOn = state != VictoryChestState.Empty;
            marks[i].PictureName = state switch { VictoryChestState.Ready => "icon_check", VictoryChestState.Unlocking => "icon_clock", _ => "icon_lock" };
        }
    }

    protected override void OnFrame()
    {
        var opening = VictoryChestManager.GetChestCurrentlyUnlocking();
        int second = opening?.TimeToUnlockInSeconds() ?? 0;
        bool isReady = opening == null && Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.GetState() == VictoryChestState.Ready);
        if (labelReady.IsOn != isReady) labelReady.IsOn = isReady;
        if (!isReady && VictoryChestManager.WantsStart is var wants && dot.IsOn != wants) dot.IsOn = wants;
        if (slider.Node.IsOn != (opening != null)) slider.Node.IsOn = opening != null;
        if (opening == null && wasJustUnlocking)
        {
            ShowMarks();
            AudioPlayer.PlaySound("SFX_VictoryChest_TimerHitsZero");
        }
        wasJustUnlocking = opening != null;
        if (opening == null || second == shownSecond) return;

        shownSecond = second;
        labelTimer.Text = UIGlobal.GetFormatTime(second);
        slider.Value = opening.GetRemainingTimePercentage() + k_TimerSliderPrefillValue;
    }
}
