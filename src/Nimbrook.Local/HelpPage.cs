using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What somebody who helps would want to know about this game, ready to be copied.</summary>
static class HelpPage
{
    const int MostLines = 18;

    static readonly Color blue = new(0.11f, 0.44f, 0.87f), gray = new(0.42f, 0.45f, 0.5f);

    public static void Show(string about)
    {
        string lines = LinesOf(about);
        var page = new ServicePage(new(1180, 940));
        page.Text(Label.Translated("Menu/Help"), new(0, 400), new(1040, 80), 56);
        page.Text(Label.Translated("Help/Lines"), new(0, 325), new(1040, 50), 30, gray);
        var text = page.Text(lines, new(0, 275), new(1000, 590), 30);
        (text.Pivot, text.Align) = (Pivot.Top, Align.Left);
        page.Button(Label.Translated("Friends/Copy"), new(-180, -390), new(320, 92), blue, () => App.Clipboard = lines);
        page.Button(Label.Translated("Menu/Done"), new(180, -390), new(320, 92), gray, page.Close);
        page.Back = page.Close;
    }

    static string LinesOf(string about)
    {
        try
        {
            if (JsonNode.Parse(about) is JsonObject known) return string.Join('\n', known.Take(MostLines).Select(static line => $"{line.Key}: {line.Value}"));
        }
        catch (JsonException) { }
        return about;
    }
}
