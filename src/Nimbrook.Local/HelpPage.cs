using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What somebody who helps would want to know about this game, ready to be copied.</summary>
static class HelpPage
{
    const int MostLines = 18;

    static readonly Color brown = new(0.36f, 0.2f, 0.14f), green = new(0.12f, 0.35f, 0.2f);

    public static void Show(string about)
    {
        string lines = LinesOf(about);
        var page = new ServicePage(new(1180, 940), frame: "panel_parchment");
        page.Text(Label.Translated("Menu/Help"), new(0, 370), new(1000, 90), 60, brown).Font = "";
        page.Text(Label.Translated("Help/Lines"), new(0, 300), new(1000, 50), 30, brown);
        var text = page.Text(lines, new(0, 260), new(980, 540), 28, brown);
        (text.Pivot, text.Align) = (Pivot.Top, Align.Left);
        Node copy = null!;
        copy = page.Button(Label.Translated("Friends/Copy"), new(-180, -360), new(320, 100), "button_green", green, () =>
        {
            App.Clipboard = lines;
            copy.Below<Label>()!.Text = Label.Translated("Friends/Copied");
        });
        page.Button(Label.Translated("Menu/Done"), new(180, -360), new(320, 100), "button_wood", brown, page.Close);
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
