namespace Nimbrook;

/// <summary>For developers: the game stands still without its interface until its picture is taken.</summary>
public sealed class ScreenshotSetCapture : Component
{
    readonly List<Node> hidden = [];
    float timeScale;
    int step;

    public static void Begin() => new Node(nameof(ScreenshotSetCapture)).Add<ScreenshotSetCapture>();

    protected override void OnCreated()
    {
        timeScale = Time.Scale;
        Time.Scale = 0;
        if (UIPanel_MainPanel.Current is { Node.IsOn: true } hud) hidden.Add(hud.Node);
        foreach (var node in hidden) node.IsOn = false;
    }

    protected override void OnFrame()
    {
        if (step++ == 0) Shots.Take(Path.Combine(App.DataFolder, "pictures", $"{Time.Utc:yyyy-MM-dd HH.mm.ss}.png"));
        else Node.Destroy();
    }

    /// <summary>Also when the place is left meanwhile.</summary>
    protected override void OnDestroyed()
    {
        Time.Scale = timeScale;
        foreach (var node in hidden)
            if (node) node.IsOn = true;
    }
}
