namespace Nimbrook;

/// <summary>The developers' desk. It shows the tools of all features; whoever writes on its line finds every panel, cheat and switch as well.</summary>
static class DeveloperPage
{
    const int Columns = 3, MostRows = 7, AtOnce = Columns * MostRows;

    static readonly Vector2 button = new(480, 84), step = new(510, 104);
    static readonly Color gray = new(0.3f, 0.34f, 0.4f), blue = new(0.2f, 0.42f, 0.62f);

    public static void Open()
    {
        if (ServicePage.IsOpen) return;

        DeveloperTool[] tools = [.. Features.All.SelectMany(static feature => feature.Tools)];
        Show("Developer", tools, [.. tools, .. Cheats.Tools, .. Switches.Tools, .. Panels]);
    }

    /// <summary>In pieces, when they are many. Another page may be opened by each.</summary>
    public static void List(string title, IReadOnlyList<DeveloperTool> tools) => Show(title, tools, tools);

    static IEnumerable<DeveloperTool> Panels => PanelGallery.All
        .Select(static address => new DeveloperTool(address[(address.LastIndexOf('/') + 1)..], () => PanelGallery.Open(address).Forget()));

    static void Show(string title, IReadOnlyList<DeveloperTool> tools, IReadOnlyList<DeveloperTool> all)
    {
        int rows = (Math.Min(tools.Count, AtOnce) - 1) / Columns + 1 + (tools.Count > AtOnce ? 1 : 0);
        if (all.Count > AtOnce) rows = MostRows + 1;
        float height = 160 + rows * step.Y, top = height / 2;
        var page = new ServicePage(new(Columns * step.X + 60, height));
        var shown = new List<Node>();
        var found = tools;
        page.Back = page.Close;
        page.Frame += _ =>
        {
            if (!Input.WentDown(Key.Console)) return;

            page.Close();                               // the game stands still below it, and the console with it
            DeveloperConsole.Toggle();
        };
        page.Text(title, new(all.Count > AtOnce ? -step.X : 0, top - 70), new(400, 60), 44);
        if (all.Count > AtOnce)
        {
            page.Text("Find", new(-step.X / 2 + 60, top - 70), new(100, 60), 34, gray);
            var line = page.Field("", new(step.X / 2 + 60, top - 70), new(button.X + step.X - 120, 64));
            line.Changed = text => Fill(text == "" ? tools : Matching(all, text), 0);
            line.Entered = _ => { if (found.Count > 0) Run(found[0]); };
        }
        Fill(tools, 0);

        void Fill(IReadOnlyList<DeveloperTool> some, int first)
        {
            found = some;
            foreach (var node in shown)
            {
                node.IsOn = false;
                node.Destroy();
            }
            shown.Clear();
            int count = Math.Min(some.Count - first, AtOnce);
            for (int i = 0; i < count; i++)
            {
                var tool = some[first + i];
                Button(tool.Name, i % Columns, i / Columns, gray, () => Run(tool));
            }
            if (some.Count == 0) shown.Add(page.Text("Nothing has that in its name.", default, new(900, 60), 34, gray).Node);
            if (some.Count > AtOnce) Button("more", Columns / 2, MostRows, blue, () => Fill(some, first + count < some.Count ? first + count : 0));
        }

        void Button(string name, int column, int row, Color color, Action tapped) => shown.Add(page.Button(name, new((column - 1) * step.X, top - 180 - row * step.Y), button, color, tapped));

        void Run(DeveloperTool tool)
        {
            page.Close();
            tool.Run();
        }
    }

    /// <summary>Those with all the words, in any order. What begins with them comes first.</summary>
    static List<DeveloperTool> Matching(IReadOnlyList<DeveloperTool> tools, string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return [.. tools.Where(tool => Array.TrueForAll(words, word => tool.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            .OrderBy(tool => tool.Name.StartsWith(text, StringComparison.OrdinalIgnoreCase) ? 0 : 1)];
    }
}
