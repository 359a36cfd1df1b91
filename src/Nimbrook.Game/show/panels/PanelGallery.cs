namespace Nimbrook;

/// <summary>A panel that the gallery opens as players do, in the camp or where it belongs.</summary>
public sealed record GalleryPanel(string Name, Action Open, string Place = Consts.LEVEL_HOME);

/// <summary>What "./run --gallery" does with the running game: it goes into the camp and opens one panel after the other.</summary>
public static class PanelGallery
{
    const float LongestWait = 15;                       // a victory takes its time
    const float SecondsOfWelcome = 5;                   // its name and its task show by themselves

    /// <summary>What opens by its address. Pages and what flies into a panel are named like panels, too.</summary>
    public static IEnumerable<string> All => Assets.Templates.Where(static address => (address.Contains("UIPanel_") || address.Contains("/Modal_")) && (Known(address) != null || Assets.Is<PopupUIBase>(address)));

    /// <summary>Closes the last one, when the panel manager doesn't know it.</summary>
    internal static Action? PutAway { get; set; }

    /// <summary>The game is a new one, and nobody explains it.</summary>
    public static async Task Begin()
    {
        ChangeAnimation.IsLeftOut = true;
        await Wait.Until(static () => Game.IsLoaded);
        Game.TutorialOn = false;
        await Wait.Until(static () => IsIn(Consts.LEVEL_HOME) && !CommonUISystem.IsOpeningCloudShowing);
        EndLessons();
        await Scene.Add("Gallery");
    }

    /// <summary>As for somebody who has had them all.</summary>
    static void EndLessons()
    {
        foreach (var step in Enum.GetValues<TutorStep>())
            if (!UI_TutorManager.IsOfIsland(step)) UI_TutorManager.Instance.UpdateTutorState(step, false);
        UI_TutorManager.Instance.EndCurrentTutor();
        TomeTip.ForceComplete();
    }

    public static async Task Open(string address)
    {
        PutAway?.Invoke();
        PutAway = null;
        await Wait.Seconds(UIManager.Instance.CloseAllUI());

        string name = NameOf(address), place = PlaceOf(address);
        if (!IsIn(place)) await GoTo(place);
        if (Known(address) is { } known) known.Open();
        else UIManager.Instance.OpenUIPanel(address, UILayer.Popup);

        double end = Time.RealNow + LongestWait;
        await Wait.Until(() => Find(name) is { IsShown: true } || Time.RealNow > end);
        if (Time.RealNow > end) Log.Error($"{name} did not open");
    }

    internal static string PlaceOf(string address) => Known(address)?.Place ?? Consts.LEVEL_HOME;

    static GalleryPanel? Known(string address) => Features.All.SelectMany(static feature => feature.Gallery).FirstOrDefault(panel => panel.Name == NameOf(address));
    static string NameOf(string address) => address[(address.LastIndexOf('/') + 1)..];

    static async Task GoTo(string place)
    {
        Game.Instance.LoadLevel(place);
        await Wait.Until(() => IsIn(place));
        await Wait.Seconds(SecondsOfWelcome);
    }

    /// <summary>For panels that no manager opens.</summary>
    internal static void Show(string address)
    {
        var panel = Assets.Get<Template>(address)!.Create(UIManager.GetUIParent(UILayer.MostTop));
        panel.IsOn = true;
        PutAway = panel.DestroyNow;
    }

    static bool IsIn(string place) => Game.CurrentLevelID == place && Game.GameState == GameStateID.InLevel;
    static Node? Find(string name) => Enum.GetValues<UILayer>().Select(layer => UIManager.GetUIParent(layer)!.Child(name)).FirstOrDefault(static node => node != null);
}
