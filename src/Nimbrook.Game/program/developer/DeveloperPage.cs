namespace Nimbrook;

/// <summary>For developers: the tools of all features, and their lists. The key left of the 1 opens it.</summary>
static class DeveloperPage
{
    const int Columns = 3, MostRows = 7;

    static readonly Vector2 button = new(480, 84), step = new(510, 104);
    static readonly Color gray = new(0.3f, 0.34f, 0.4f), blue = new(0.2f, 0.42f, 0.62f);

    public static void Open()
    {
        if (!ServicePage.IsOpen) List("Developer", [.. Features.All.SelectMany(static feature => feature.Tools)]);
    }

    /// <summary>In pieces, when they are many. Another page may be opened by each.</summary>
    public static void List(string title, IReadOnlyList<DeveloperTool> tools, int first = 0)
    {
        int count = Math.Min(tools.Count - first, Columns * MostRows);
        float height = 160 + ((count - 1) / Columns + 1 + (tools.Count > Columns * MostRows ? 1 : 0)) * step.Y, top = height / 2;
        var page = new ServicePage(new(Columns * step.X + 60, height));
        page.Text(title, new(0, top - 70), new(1400, 60), 44);
        for (int i = 0; i < count; i++) Button(tools[first + i], i % Columns, i / Columns, gray);
        if (tools.Count > Columns * MostRows) Button(new("more", () => List(title, tools, first + count < tools.Count ? first + count : 0)), Columns / 2, MostRows, blue);
        page.Back = page.Close;

        void Button(DeveloperTool tool, int column, int row, Color color) => page.Button(tool.Name, new((column - 1) * step.X, top - 180 - row * step.Y), button, color, () =>
        {
            page.Close();
            tool.Run();
        });
    }
}
