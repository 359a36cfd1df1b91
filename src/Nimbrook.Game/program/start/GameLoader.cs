namespace Nimbrook;

/// <summary>A panel that is always there, and is only shown and hidden.</summary>
/// <param name="Root">Its layer, below "CommonUIRoot".</param>
/// <param name="Take">Keeps it for those who use it.</param>
/// <param name="IsForLoading">No place can load before it is there.</param>
public sealed record StandingPanel(string Root, string Name, Action<Node>? Take = null, bool IsShown = false, bool IsForLoading = false);

/// <summary>The loader scene: creates the panels that are always there, then decides where the player goes on.</summary>
public sealed partial class GameLoader : Component
{
    public const string Address = "Assets/Scene/Scenes/Scene__GameLoader";

    public static bool initedFinishPart1, initedFinishPart2;    // every panel of the group was tried

    static IEnumerable<StandingPanel> Panels => Features.All.SelectMany(static feature => feature.Panels);

    /// <summary>While the player looks at the title: reads what everything is made of on the way into the first place.</summary>
    public static async Task GetReady()
    {
        foreach (string scene in (string[])[Address, Game.LevelScene])
        {
            Scene.Plan(scene);
            await Wait.Breath;
        }
        foreach (var panel in Panels)
        {
            Assets.Get<Template>(panel.Name).Alive()?.Plan();
            await Wait.Breath;
        }
        await GameData.TablesRead;
        App.SettleMemory();
    }

    protected override void OnStarted() => Begin().Forget();

    async Task Begin()
    {
        await GameData.TablesRead;
        await Create(isForLoading: true);
        initedFinishPart1 = true;
        await Create(isForLoading: false);
        initedFinishPart2 = true;
        App.Mark("panels");
        await Wait.Until(static () => Game.IsLoaded);
        Lessons.BeginGame();
        EnterGame();
    }

    static async Task Create(bool isForLoading)
    {
        foreach (var panel in Panels.Where(panel => panel.IsForLoading == isForLoading))
        {
            try
            {
                var node = Assets.Get<Template>(panel.Name).Alive()?.Create(Node.Named("CommonUIRoot/" + panel.Root));
                if (node == null) { Log.Error($"panel {panel.Name} is missing"); continue; }

                node.Name = panel.Name;
                node.IsOn = panel.IsShown;
                panel.Take?.Invoke(node);
            }
            catch (Exception error) { Log.Error(error, $"panel {panel.Name}:"); }
            await Wait.Breath;
        }
    }

    /// <summary>Whoever left in a level or on the way there is back in it, as long as its save fits the map. All others go home.</summary>
    internal static void EnterGame()
    {
        string entering = LevelManager.Entering, left = App.Level ?? (entering != "" ? entering : Game.Instance.GamePreviouslyExitedOnLevelID);
        if (left != Consts.LEVEL_HOME && LevelDataManager.LevelData.TryGetValue(left, out var level))
        {
            bool isIslet = level is { IsDemonIsland: false, IsEventLevel: false }, isOutdated = isIslet && LevelManager.IsOutdated(level);
            if (App.Level != null || isIslet && !isOutdated && (left == entering || Level.LevelSaveFileExists(left))) { Game.Instance.LoadLevel(left); return; }
            if (isOutdated) UIManager.Instance.returnHomeCallBack = () => LevelManager.Instance.GiveUpOutdated(level);
        }
        LevelManager.Instance.GiveBackEntryCost(entering);
        Game.Instance.Request_LoadHome(false);
    }
}
