/*
 * Writes template text for an address listed in templates.tsv. TextOf begins with the head and the
 * component lines, then the planned kind decides whether AddThing adds a picture or AddFields adds
 * a node for each field of the components. Both lists are read on first need and kept in static
 * fields, so later changes to the files go unnoticed. A list that does not exist counts as empty.
 */
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>
/// Writes templates for addresses that are planned but not authored, so that code always finds its nodes and fields: things of the
/// world show their picture, panels all that their class has in reading order.
/// </summary>
static class GeneratedTemplates
{
    readonly record struct Planned(string Kind, string[] Components, string[] Children);

    const int Columns = 4;
    const float Left = -480, Top = 290, ColumnWidth = 320, LineHeight = 84;
    const string Window = "Panels/Large";               // has a Container with a Ribbon

    static Dictionary<string, Planned>? planned;
    static Dictionary<string, string>? pictures;        // template → picture

    /// <summary>Null when the address is not planned.</summary>
    public static string? TextOf(string address)
    {
        planned ??= ReadPlanned();
        if (!planned.TryGetValue(address, out var plan)) return null;

        // Only a panel gets the window as its base, and only if somebody has written that
        // template; otherwise its fields stand directly below the root.
        bool hasWindow = plan.Kind == "panel" && TemplateLibrary.IsAuthored(Window);
        var text = new StringBuilder($"template {Quoted(address)}{(hasWindow ? " < " + Window : "")}\n");
        // The last part of the address is tried as a class too, so "Panels/Shop" also gets the
        // component Shop if there is one. Names without a component are dropped, and Distinct
        // keeps one that is also listed from being written twice.
        string[] components = plan.Components.Append(NameOf(address)).Where(name => TypeNames.Component(name) != null).Distinct().ToArray();
        foreach (string component in components) text.Append($"    is {component}\n");
        if (plan.Kind is "panel" or "widget" or "HUD icon" or "HUD button") AddFields(text, address, plan, components, hasWindow);
        else if (plan.Kind is "object" or "marker" or "fog" or "cell" or "highlight" or "background") AddThing(text, address);
        else if (plan.Kind is "world text" or "world widget") text.Append("    Text: Label size=0.3 layer=FloatingText\n");
        return text.ToString();
    }

    static void AddThing(StringBuilder text, string address)
    {
        // The third column is the template and the first its picture. Where several rows name one
        // template the first counts; without DistinctBy, ToDictionary would throw on the second.
        pictures ??= Read("pictures.tsv").Where(row => row.Length > 2 && row[2] != "").DistinctBy(row => row[2]).ToDictionary(row => row[2], row => row[0]);
        if (pictures.TryGetValue(address, out string? picture) && Assets.Has<Picture>(picture))
        {
            if (Assets.Has<Picture>(picture + ".shadow")) text.Append($"    Shadow: Sprite {picture}.shadow layer=Shadows\n");
            text.Append($"    Body: Sprite {picture}\n");
            return;
        }

        // Without a usable picture, the digits of the address tell such things apart:
        // "Cells/Tree3" shows "3". An address without digits gives an empty label.
        string tier = new(address.Where(char.IsAsciiDigit).ToArray());
        text.Append($"    Body: Sprite spark_puff scale=0.012,0.012 at=0,0.3\n    Tier: Label \"{tier}\" size=0.3 at=0,0.3\n");
    }

    static void AddFields(StringBuilder text, string address, Planned plan, string[] components, bool hasWindow)
    {
        // Inside the window the fields belong below Container, one level deeper. Indentation is
        // what puts them there.
        string indent = hasWindow ? "        " : "    ";
        if (hasWindow) text.Append($"    Container\n        Ribbon: {Quoted(NameOf(address))}\n");

        int index = 0;
        var named = new HashSet<string>();
        foreach (string component in components)
            foreach (var field in TypeNames.Component(component)!.GetFields(BindingFlags.Instance | BindingFlags.Public))
            {
                // Two components may have fields of the same name; only the first gets a node.
                // Skipped fields do not raise index, so they leave no gap in the grid.
                if (!UnfilledFields.IsForTemplates(field) || !named.Add(field.Name)) continue;

                // Fills rows of four from the left. Index 5 is column 1 of row 1: x is -480 + 320
                // = -160 and y is 290 - 84 = 206. The division has to stay one of whole numbers.
                string place = hasWindow ? $" at={Number(Left + index % Columns * ColumnWidth)},{Number(Top - index / Columns * LineHeight)}" : "";
                text.Append($"{indent}{field.Name}: {KindOf(field)}{place} &{field.Name}\n");
                if (field.FieldType == typeof(Button)) text.Append($"{indent}    Text: Label {Quoted(field.Name)} size=24\n");
                index++;
            }
        // Children that are already there as fields are not written again, and names with a colon
        // or slash are passed over.
        foreach (string child in plan.Children)
            if (!child.Contains(':') && !child.Contains('/') && named.Add(child)) text.Append($"{indent}{Quoted(child)}:\n");
    }

    static string KindOf(FieldInfo field)
    {
        var type = field.FieldType;
        if (type == typeof(Node)) return "";
        if (type == typeof(Label)) return $"Label {Quoted(field.Name)} size=24 color=#5B3423";
        if (type == typeof(Image)) return "Image slot box=72,72";
        if (type == typeof(Button)) return "Button button_blue box=220,70";
        if (type == typeof(Toggle)) return "Toggle toggle_off";
        return type.Name;
    }

    static Dictionary<string, Planned> ReadPlanned()
    {
        var all = new Dictionary<string, Planned>();
        // Rows with fewer than four columns are skipped, and the first row of an address wins.
        foreach (var row in Read("templates.tsv"))
            if (row.Length > 3) all.TryAdd(row[0], new(row[1], row[2].Split("; ", StringSplitOptions.RemoveEmptyEntries), row[3].Split("; ", StringSplitOptions.RemoveEmptyEntries)));
        return all;
    }

    static IEnumerable<string[]> Read(string list)
    {
        // The first line holds the column names and is skipped. The rows are read only as the
        // caller goes through them.
        string file = Path.Combine(Assets.Folder, "names", list);
        return File.Exists(file) ? File.ReadLines(file).Skip(1).Select(line => line.Split('\t')) : [];
    }

    static string NameOf(string address) => address[(address.LastIndexOf('/') + 1)..];
    static string Quoted(string text) => $"\"{text}\"";
    /// <summary>
    /// Invariant, because a decimal comma would look like the comma between two coordinates.
    /// </summary>
    static string Number(float number) => number.ToString(CultureInfo.InvariantCulture);
}
