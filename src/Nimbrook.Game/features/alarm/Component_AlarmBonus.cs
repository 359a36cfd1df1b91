namespace Nimbrook;

/// <summary>On a clock that is for sale: which one it is, and how long it stays.</summary>
public sealed class Component_AlarmBonus : Component, ISavedWithThing
{
    const string Bar = "Prefabs/Vexa/InWorld/WorldUI_Slider_AlarmBonus";
    const float HeightOfBar = -0.85f;                   // below its middle

    internal QmAlarmClock? alarmClock;

    DrawnObject drawnObject = null!;
    Component_ProgressMeter? meter;
    long startingTime, shownSecond = -1;                // ticks of the game's clock

    /// <summary>Seconds. Never longer because the clock was set back.</summary>
    public float GetTimeRemaining() => alarmClock == null ? 0 : Math.Clamp(alarmClock.timeout - (TimeC.Cn.Now.Ticks - startingTime) / (float)TimeSpan.TicksPerSecond, 0, alarmClock.timeout);

    protected override void OnStarted()
    {
        drawnObject = Node.Get<DrawnObject>()!;
        if (!Game.InHomeCampArea || drawnObject.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) return;

        if (alarmClock == null) (alarmClock, startingTime) = (QmAlarmClockManager.GetNextAlarmClock(), TimeC.Cn.Now.Ticks);
        if (alarmClock != null) meter = Component_ProgressMeter.AddTo(Node, Bar, HeightOfBar);
    }

    protected override void OnFrame()
    {
        if (!meter || alarmClock == null) return;

        float left = GetTimeRemaining();
        if (left <= 0) drawnObject.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        if ((long)left == shownSecond) return;

        shownSecond = (long)left;
        meter.ProgressBarSlider.Alive()?.Value = left / alarmClock.timeout;
        meter.OptionalLabel.Alive()?.Text = UIGlobal.GetFormatTime((int)left);
    }

    /// <summary>Says what it does and what it costs.</summary>
    public void Offer()
    {
        if (alarmClock is not { } clock || PremiumCurrencyPackDefinition.GetBundlePackDefinition(clock.id) is not { } pack) return;

        string body = WithReduction("Dialogs/TimedBonus_Alarm_Offer_Body", clock.sleepReduction + QmAlarmClockManager.TotalSleepReduction).Replace("{TIME}", UIGlobal.GetFormatTime((int)GetTimeRemaining()));
        if (QmAlarmClockManager.DiscountOn(clock) is > 0 and var discount) body += "\n\n" + LanguageManager.GetText("Dialogs/TimedBonus_Alarm_Offer_Discount").With(discount);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(drawnObject.Definition!.Name, body, UIGlobal.GetOrrinIdPrice(pack), obscureScreen: true, drawnObject.Definition, true,
            confirmCallback: Buy));

        void Buy()
        {
            Billing.SellUntil(TimeC.Cn.Now.AddSeconds(GetTimeRemaining()), pack.BillingId);
            Billing.Instance.MainPayWithCallBack(pack.BillingId, null, Thank);
        }
    }

    static void Thank() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Script/SuccessExclamation"),
        WithReduction("Dialogs/TimedBonus_Alarm_Success_Body", QmAlarmClockManager.TotalSleepReduction),
        LanguageManager.GetText("Script/Button_Awesome"),
        obscureScreen: true,
        MatchObjectDefinition.Definitions[QmAlarmClockManager.Bought],
        true));

    static string WithReduction(string text, int reduction) => LanguageManager.GetText(text).Replace("{SLEEPBONUS}", $"{reduction}");

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_exists_alarmBonus = alarmClock != null;
        (record.m_alarmBonusId, record.m_alarmBonusStartingTime) = (alarmClock?.id, startingTime);
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_exists_alarmBonus) (alarmClock, startingTime) = (QmAlarmClockManager.GetAlarmClockWithId(record.m_alarmBonusId), record.m_alarmBonusStartingTime);
    }
}

/// <summary>On what three bought clocks become.</summary>
public sealed class Component_AlarmBonus_Merged : Component
{
    protected override void OnStarted()
    {
        if (Game.InHomeCampArea && Node.Get<DrawnObject>() is { MatchState: not (MatchStateID.Icon or MatchStateID.DrawOnly) }) QmAlarmClockManager.OnAlarmsMerge();
    }
}

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_OnTapAlarmBonus()
    {
        m_owner.Node.Get<Component_AlarmBonus>().Alive()?.Offer();
        return false;
    }
}
