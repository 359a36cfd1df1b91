namespace Nimbrook;

/// <summary>What the packs beside the board share: where they are configured, and on which days they come.</summary>
public static class BasePackManager
{
    /// <summary>Whole days. The day on which the player first came is day 0.</summary>
    public static int DaysSinceFirstLogin => (TimeC.Cn.Now - GameUtil.GetFirstLoginTime()).Days;

    /// <summary>Null while the backend has no such entry, or none that can be read.</summary>
    public static T? Read<T>(string key) where T : class => RemoteCfgC.Instance.TryGetConfigString(key) is { Length: > 0 } text ? QmJson.Deserialize<T>(text) : null;

    public static bool IsSwitchedOn(string key) => bool.TryParse(RemoteCfgC.Instance.TryGetConfigString(key + "_isOpen"), out bool isOn) && isOn;

    /// <summary>Opens the panel as soon as nothing else is open. By itself it comes only so often a day.</summary>
    public static void Open(string panel, OpenTimesKey? byItself = null, Action? opened = null)
    {
        if (byItself is { } kind && !AutoPanelC.Instance.CanShowToday(kind)) return;

        AutoPanelC.Instance.SetAutoQueue(() =>
        {
            UIManager.Instance.OpenUIPanel(panel);
            opened?.Invoke();
        }, ignoreLimit: byItself == null, byItself);
    }
}
