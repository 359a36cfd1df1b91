namespace Nimbrook;

/// <summary>The loader scene: creates the panels that are always there, then decides where the player goes on.</summary>
public sealed class GameLoader : Component
{
    public static bool initedFinishPart1, initedFinishPart2;    // every panel of the group was tried

    const float LeastWide = 16 / 9f - 0.1f;

    static readonly (string Parent, string Panel, bool IsShown)[] first =
    [
        ("PanelRoot_Tip", "Container_TomeTip", false),
        ("PanelRoot_MostTop", "UIPanel_Loading", true),
    ];

    static readonly (string Parent, string Panel, bool IsShown)[] second =
    [
        ("PanelRoot_Background", "UIPanel_MainPanel", true),
        ("PanelRoot_Normal", "UIPanel_LevelComplete", false),
        ("PanelRoot_Popup", "UIPanel_LevelOption", false),
        ("PanelRoot_Popup", "UIPanel_BringHomeReward", false),
        ("PanelRoot_MostTop", "WaitMask", false),
    ];

    /// <summary>For panels that have another form on a narrow screen.</summary>
    public static bool UseAspect16x9 => (float)Screen.Width / Screen.Height >= LeastWide;
    public static bool UseAspect4x3 => !UseAspect16x9;

    protected override void OnStarted() => Begin().Forget();

    async Task Begin()
    {
        await Create(first);
        initedFinishPart1 = true;
        await Create(second);
        initedFinishPart2 = true;
        App.Mark("panels");
        await Wait.Until(static () => Game.IsLoaded);
        EnterGame();
    }

    static async Task Create((string Parent, string Panel, bool IsShown)[] panels)
    {
        foreach (var (parent, panel, isShown) in panels)
        {
            try
            {
                var node = Assets.Get<Template>(panel).Alive()?.Create(Node.Named("CommonUIRoot/" + parent));
                if (node == null) { Log.Error($"panel {panel} is missing"); continue; }

                node.Name = panel;
                node.IsOn = isShown;
                CommonUISystem.Instance.Register(node);
            }
            catch (Exception error) { Log.Error(error, $"panel {panel}:"); }
            await Wait.Breath;
        }
    }

    /// <summary>Whoever left in a level is back in it, as long as its save fits the map. All others go home.</summary>
    internal static void EnterGame()
    {
        string left = App.Level ?? Game.Instance.GamePreviouslyExitedOnLevelID;
        if (LevelDataManager.LevelData.TryGetValue(left, out var level))
        {
            if (App.Level != null || level is { IsDemonIsland: false, IsEventLevel: false } && Level.IsSaveFileMapVersionCurrent(left)) { Game.Instance.LoadLevel(left); return; }
            if (level is { IsAHomeArea: false, IsDemonIsland: false, IsEventLevel: false }) Level.DeleteSaveFileAndBackup(left);
        }
        Game.Instance.Request_LoadHome(false);
    }
}
