namespace Nimbrook.Engine;

/// <summary>
/// Lies over the running game and shows every panel, template, clip and picture, page by page; the arrow keys and the two buttons
/// below turn them. What is shown can be touched, and a template file that is saved shows at once.
/// </summary>
sealed class Gallery : Component
{
    const float SecondsBetweenLooks = 0.5f;             // at the files
    const int FramesBeforeShot = 45;                    // so that what opens with a movement stands still
    const float SmallText = 0.7f;                       // of the size that it was meant to have

    public Node pageRoot = null!, back = null!, controls = null!;
    public Label labelTitle = null!;

    static Func<IEnumerable<string>> panels = static () => [];
    static Func<string, Task> openPanel = static _ => Task.CompletedTask;
    static string? onlyPanel;

    readonly List<GalleryPage> pages = [];
    Task opening = Task.CompletedTask;
    int current, framesShown;
    double nextLook;

    /// <summary>Pictures go there: one for each page with its number and name, or that of the one panel. Then the program ends.</summary>
    public static string? ShotFile { get; private set; }

    /// <summary>With a name, or several with commas between, only the panels that have it in theirs are shown.</summary>
    public static void Prepare(string? panel, string? shotFile, Func<IEnumerable<string>> all, Func<string, Task> open)
    {
        (onlyPanel, ShotFile, panels, openPanel) = (panel, shotFile, all, open);
        TemplateFiles.ReadWhereWritten();
    }

    protected override void OnStarted()
    {
        Node.OutlivesScenes = true;
        pages.AddRange(panels().Where(static address => IsAskedFor(NameOf(address))).Select(GalleryPage.OfPanel));
        if (onlyPanel == null) pages.AddRange(GalleryPage.All());
        controls.IsOn = onlyPanel == null || ShotFile == null;
        if (pages.Count > 0) Show(0);
        else
        {
            Log.Error($"There is no panel {onlyPanel}");
            App.Quit();
        }
    }

    protected override void OnFrame()
    {
        if (pages.Count == 0 || !opening.IsCompleted) return;

        if (Input.WentDown(Key.Right)) Next();
        if (Input.WentDown(Key.Left)) Previous();
        if (Time.RealNow >= nextLook)
        {
            nextLook = Time.RealNow + SecondsBetweenLooks;
            if (TemplateLibrary.Refresh()) Show(current);
        }
        if (ShotFile == null) return;

        if (++framesShown == FramesBeforeShot)
        {
            Shots.Take(pages.Count == 1 ? ShotFile : $"{Path.ChangeExtension(ShotFile, null)}-{current + 1:000}-{NameOf(pages[current].Title)}.png");
            TellSmallTexts();
        }
        if (framesShown <= FramesBeforeShot) return;

        if (current == pages.Count - 1) App.Quit();
        else Next();
    }

    /// <summary>Without a name all are.</summary>
    static bool IsAskedFor(string panel) => onlyPanel == null || onlyPanel.Split(',').Any(name => panel.Contains(name, StringComparison.OrdinalIgnoreCase));
    static string NameOf(string address) => address[(address.LastIndexOf('/') + 1)..];

    /// <summary>What is too long for its place, in the language that is shown.</summary>
    void TellSmallTexts()
    {
        foreach (var label in Everywhere.All<Label>())
            if (label.Shrunk < SmallText) Log.Info($"{current + 1:000} {pages[current].Title}: {label.Shrunk:0%} as large as meant in {label.Node}: {label.Text}");
    }

    void Next() => Show((current + 1) % pages.Count);
    void Previous() => Show((current + pages.Count - 1) % pages.Count);

    void Show(int page)
    {
        (current, framesShown) = (page, 0);
        for (int i = pageRoot.Children.Count - 1; i >= 0; i--) pageRoot.Children[i].DestroyNow();
        labelTitle.Text = $"{page + 1} / {pages.Count}   {pages[page].Title}";
        back.IsOn = !pages[page].IsPanel;
        if (pages[page].IsPanel) opening = openPanel(pages[page].Title);
        else pages[page].Fill(pageRoot);
    }
}
