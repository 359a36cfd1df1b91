using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>
/// Figures made of parts, as the node kind "Rig": <c>Figure: Rig wick</c> has a node for each part, below the part that it follows
/// and turning about its joint. Another look of a part, such as "wick.head~shut", is a picture that a clip may show instead.
/// </summary>
static class Rigs
{
    public const string Kind = "Rig";

    const float PixelsPerUnit = 159.7f, StepNearer = 0.0002f;

    readonly record struct Part(string Name, string Parent, Vector2 Joint);

    static ILookup<string, Part>? known;

    public static void Forget() => known = null;

    /// <summary>False when there is no such figure.</summary>
    public static bool TryBuild(NodePlan figure, string name)
    {
        known ??= Read();
        var built = new Dictionary<string, (NodePlan Node, Vector3 At)> { [""] = (figure, default) };
        foreach (var part in known[name])
        {
            var at = new Vector3(part.Joint.X, -part.Joint.Y, 0) / PixelsPerUnit + new Vector3(0, 0, -StepNearer * built.Count);
            var node = new NodePlan(part.Name) { Position = at };
            var sprite = node.GetOrAdd(typeof(Sprite));
            sprite.Set(TemplateMember.Of(typeof(Sprite), nameof(Sprite.Picture))!, Assets.Get<Picture>($"{name}.{part.Name}"));
            built[part.Name] = (node, at);
        }

        // A part may lie behind the one that it follows, and so stand before it in the list.
        foreach (var part in known[name])
        {
            var (parent, parentAt) = built.GetValueOrDefault(part.Parent, built[""]);
            var (node, at) = built[part.Name];
            node.Position = at - parentAt;
            parent.Below.Add(node);
        }
        return built.Count > 1;
    }

    static ILookup<string, Part> Read()
    {
        string file = Path.Combine(Assets.PictureFolder, "rig-parts.tsv");
        var rows = File.Exists(file) ? File.ReadLines(file).Skip(1).Select(line => line.Split('\t')) : [];
        return rows.Where(row => row.Length > 4 && !row[1].Contains('~')).ToLookup(row => row[0], row => new Part(row[1], row[2], new(Number(row[3]), Number(row[4]))));
    }

    static float Number(string cell) => float.Parse(cell, CultureInfo.InvariantCulture);
}
