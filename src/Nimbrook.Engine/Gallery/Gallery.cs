namespace Nimbrook.Engine;

/// <summary>
/// Shows every template and every picture, page by page; the arrow keys and the two buttons below turn them. What is shown can be
/// touched, and a template file that is saved shows at once.
/// </summary>
sealed class Gallery : Component
{
    const float SecondsBetweenLooks = 0.5f;             // at the files
    const int FramesBeforeShot = 30;                    // so that what opens with a movement stands still

    public Node pageRoot = null!;
    public Label labelTitle = null!;

    public static string? ShotFile { get; private set; }

    readonly List<GalleryPage> pages = [];
    int current, framesShown;
    double nextLook;

    /// <summary>With a file for pictures, each page is kept in one with its number, and then the program ends.</summary>
    public static void Prepare(string? shotFile)
    {
        ShotFile = shotFile;
        TemplateFiles.ReadWhereWritten();
    }

    protected override void OnCreated()
    {
        pages.AddRange(GalleryPage.All());
        Show(0);
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Right)) Next();
        if (Input.WentDown(Key.Left)) Previous();
        if (Time.RealNow >= nextLook)
        {
            nextLook = Time.RealNow + SecondsBetweenLooks;
            if (TemplateLibrary.Refresh()) Show(current);
        }
        if (ShotFile != null && ++framesShown == FramesBeforeShot) Shots.Take($"{Path.ChangeExtension(ShotFile, null)}-{current + 1:000}.png");
        if (ShotFile == null || framesShown <= FramesBeforeShot) return;

        if (current == pages.Count - 1) App.Quit();
        else Next();
    }

    void Next() => Show((current + 1) % pages.Count);
    void Previous() => Show((current + pages.Count - 1) % pages.Count);

    void Show(int page)
    {
        (current, framesShown) = (page, 0);
        for (int i = pageRoot.Children.Count - 1; i >= 0; i--) pageRoot.Children[i].DestroyNow();
        labelTitle.Text = $"{page + 1} / {pages.Count}   {pages[page].Title}";
        pages[page].Fill(pageRoot);
    }
}
