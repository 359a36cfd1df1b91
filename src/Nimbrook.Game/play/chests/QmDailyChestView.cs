namespace Nimbrook;

/// <summary>The plinth of the daily chest: the chest on it, its light, and a bar for the time until the next one.</summary>
public sealed class QmDailyChestView : Component
{
    const string Bar = "Prefabs/Vexa/InWorld/WorldUI_Slider_AlarmBonus";
    const float HeightOfBar = -0.85f, SizeOfBar = 1.5f; // below its middle; of other bars

    // filled by the template
    public Node Chest = null!, ChestLight = null!;
    public List<Node> LargeFlames = [], SmallFlames = [];   // in the two bowls: when it is ready, while it waits

    Component_ProgressMeter? meter;
    long shownSecond = -1;                              // the text changes once a second

    protected override void OnStarted()
    {
        if (DrawnObject.CurrentLevel == null || Node.Get<DrawnObject>() is not { MatchState: not (MatchStateID.Icon or MatchStateID.DrawOnly) }) return;

        if (Game.Visiting) return;

        meter = Component_ProgressMeter.AddTo(Node, Bar, HeightOfBar, SizeOfBar);
        UIHintManager.BindObject(GiftHintType.eDailyChest, Node, QmDailyChestsManager.IsDailyChestUnlocked);
        Refresh();
    }

    protected override void OnFrame() => Refresh();

    void Refresh()
    {
        if (meter == null) return;

        bool isReady = QmDailyChestsManager.IsDailyChestUnlocked();
        if (Chest.IsOn != isReady)
        {
            Chest.IsOn = isReady;
            foreach (var flame in LargeFlames) flame.IsOn = isReady;
            foreach (var flame in SmallFlames) flame.IsOn = !isReady;
        }
        bool shines = isReady && QmDailyChestsManager.IsShowLight();
        if (ChestLight.IsOn != shines) ChestLight.IsOn = shines;
        if (meter.Alive()?.ProgressBar is { } bar) ShowTime(bar);
    }

    void ShowTime(Node bar)
    {
        bool isKnown = QmDailyChestsManager.HasWonFirstLevel;
        if (bar.IsOn != isKnown) bar.IsOn = isKnown;
        var left = QmDailyChestsManager.GetTimeUntilDailyChestUnlocked();
        long second = Math.Max(0, (long)left.TotalSeconds);
        if (!isKnown || second == shownSecond) return;

        shownSecond = second;
        TakeBy(bar);
        meter!.ProgressBarSlider.Alive()?.Value = QmDailyChestsManager.GetFractionOfTimeLeft();
        meter.OptionalLabel.Alive()?.Text = left < TimeSpan.Zero
            ? $"{LanguageManager.GetText("Script/Chest_Room_Collect")} ({QmDailyChestsManager.GetTotalChestsCollected() + 1})"
            : UIGlobal.GetFormatTime(left);
    }

    /// <summary>The words on it invite a touch, whatever stands before the stone. While the time runs, what is behind them can be lifted.</summary>
    void TakeBy(Node bar)
    {
        var touch = bar.On();
        touch.Tapped ??= _ => Node.Get<DrawnObject>()!.Tapped();
        touch.IsOn = QmDailyChestsManager.IsDailyChestUnlocked();
    }
}
