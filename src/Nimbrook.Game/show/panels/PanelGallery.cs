namespace Nimbrook;

/// <summary>A panel that the gallery opens as players do, in the camp or where it belongs.</summary>
public sealed record GalleryPanel(string Name, Action Open, string Place = Consts.LEVEL_HOME);

/// <summary>What "./run --gallery" does with the running game: it goes into the camp and opens one panel after the other.</summary>
public static class PanelGallery
{
    const float LongestWait = 10;

    /// <summary>Comes after the start; the game is a new one of its own.</summary>
    public static async Task Begin()
    {
        await Wait.Until(static () => Game.IsLoaded);
        Game.TutorialOn = false;
        await Wait.Until(static () => Game.GameState == GameStateID.InLevel);
        await Scene.Add("Gallery");
    }

    public static async Task Open(string address)
    {
        await Wait.Seconds(UIManager.Instance.CloseAllUI());
        string name = address[(address.LastIndexOf('/') + 1)..];
        var known = Features.All.SelectMany(static feature => feature.Gallery).FirstOrDefault(panel => panel.Name == name || panel.Name == address);
        string place = known?.Place ?? Consts.LEVEL_HOME;
        if (Game.CurrentLevelID != place)
        {
            Game.Instance.LoadLevel(place);
            await Wait.Until(() => Game.CurrentLevelID == place && Game.GameState == GameStateID.InLevel);
        }
        if (known != null) known.Open();
        else UIManager.Instance.OpenUIPanel(address, UILayer.Popup);

        double end = Time.RealNow + LongestWait;
        await Wait.Until(() => UIManager.GetShowingUIStackCount() > 0 || Time.RealNow > end);
        if (UIManager.GetShowingUIStackCount() == 0) Log.Error($"{name} did not open");
    }
}
