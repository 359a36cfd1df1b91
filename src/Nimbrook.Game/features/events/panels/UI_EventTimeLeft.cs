namespace Nimbrook;

/// <summary>The clock of a driftland. When its time is over the player is taken home, whatever he is doing.</summary>
public sealed class UI_EventTimeLeft : Component
{
    public Label timeLeft = null!;

    long shown = -1;
    bool isLeaving;

    /// <summary>One clock for all that is about driftlands, in whole seconds of Unix time.</summary>
    public static double serTime => LocalDB.GetServerSecTimeNow();

    protected override void OnFrame()
    {
        if (EventArea.Here is not { } area) { isLeaving = false; return; }

        long left = Math.Max(0, area.End - (long)serTime);
        if (left == shown && !(left == 0 && !isLeaving)) return;

        shown = left;
        timeLeft.Text = UIGlobal.GetFormatTime((int)left);
        if (left > 0 || isLeaving || Game.IsChangingScenes || !EventArea.IsReal(area.Current)) return;

        isLeaving = true;
        Toast.ShowTip(LanguageManager.GetText("Event/DriftsOn").With(area.NameOf(area.Current)), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        UIManager.Instance.CloseAllUI();
        Game.Instance.Request_LoadHome(false);
    }
}

/// <summary>Whether another day has begun, for what driftlands give once a day.</summary>
public static class EventDay
{
    /// <param name="stored">"yyyyMMddHHmmss" by the game's clock.</param>
    public static bool IsNew(string stored) => !LocalDB.TryGetDate(stored, out var day) || !TimeC.IsToday(day);
}
