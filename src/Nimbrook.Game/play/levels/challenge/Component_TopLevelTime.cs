namespace Nimbrook;

/// <summary>The clock of a challenge at the top of the screen. When it runs low, a tap offers more time.</summary>
public sealed class Component_TopLevelTime : Component
{
    const float Low = 0.25f, Half = 0.5f;               // of all the time
    static readonly Color plenty = Color.White, less = new(1, 0.88f, 0.3f), little = new(1, 0.42f, 0.36f);

    public Label TimerLabel = null!;
    public Node PlusButtonTransform = null!, ClockTransform = null!;

    int shownSeconds = -1;
    bool wasPaused, isBuyTimeActive;

    public void SetTimerValue(float left, float total, bool isPaused)
    {
        float share = total > 0 ? left / total : 0;
        isBuyTimeActive = share < Low && Game.CanMakePurchase;
        PlusButtonTransform.IsOn = isBuyTimeActive;
        int seconds = (int)MathF.Ceiling(left);
        if (seconds == shownSeconds && isPaused == wasPaused) return;

        if (share < Low && !isPaused && seconds != shownSeconds) Tween.PunchScale(ClockTransform, new(0.16f, 0.16f, 0), 0.4f);
        (shownSeconds, wasPaused) = (seconds, isPaused);
        TimerLabel.Color = share < Low ? little : share < Half ? less : plenty;
        TimerLabel.Text = isPaused ? LanguageManager.GetText("Script/Paused") : FormatTimeSpan(left);
    }

    public void OnTimerClicked()
    {
        if (isBuyTimeActive) InLevel_UIEventHandler.Instance.ShowBuyTimePopup();
    }

    /// <summary>"2:05". What has begun of a second counts as a whole one.</summary>
    public static string FormatTimeSpan(float seconds) => TimeSpan.FromSeconds(MathF.Ceiling(MathF.Max(0, seconds))) is var span ? $"{(int)span.TotalMinutes}:{span.Seconds:00}" : "";
}
