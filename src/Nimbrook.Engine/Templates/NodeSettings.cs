/*
 * Puts one key and its text from a template onto a planned node. Apply first tries the keys with a
 * meaning of their own, which change the node or a certain kind of part; a key whose condition
 * fails goes on to the search for a component member of that name. Text that cannot be read is
 * reported.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The keys that every node knows; all others are public members of its components.</summary>
static class NodeSettings
{
    /// <summary>Of several components that have it, the one whose line it stands in gets it.</summary>
    public static void Apply(NodePlan node, string key, string text, Spot spot, PartPlan? own = null)
    {
        switch (key)
        {
            case "at": node.Position = Read(node.Position); return;
            case "turn": node.Turn = Read(node.Turn); return;
            // Whatever is written, the depth keeps a scale of 1.
            case "scale": node.Scale = Read(node.Scale) with { Z = 1 }; return;
            case "group": node.Group = int.TryParse(text, out int number) ? number : Groups.Named(text); return;
            // Copies of a base bring their taps along, so the list is emptied first and the last
            // one written replaces them.
            case "tap": node.Taps.Clear(); node.Taps.Add(new(text, spot)); return;
            case "anchor": Anchor(node, text, spot); return;
            case "box": SetPart(typeof(Widget), nameof(Widget.Size)); return;
            case "pivot" or "depth": SetPart(typeof(Widget), key); return;
            // On the line of a component that is no Drawing, these two are left to the member
            // search below.
            case "layer" or "order" when own == null || typeof(Drawing).IsAssignableFrom(own.Type): SetPart(typeof(Drawing), key); return;
            case "size" when node.Part(typeof(Label)) != null: SetPart(typeof(Label), nameof(Label.FontSize)); return;
            // A node that has a Drawing but no Widget fades through the alpha of its colour.
            case "alpha" when node.Part(typeof(Widget)) == null && Part(typeof(Drawing)) is { } drawing: Fade(drawing); return;
            case "alpha": SetPart(typeof(Widget), key); return;
        }

        // The part whose line this is gets asked first. It may come up twice, which does no harm
        // because the first match ends the search.
        foreach (var part in own != null ? node.Parts.Prepend(own) : node.Parts)
            if (TemplateMember.Of(part.Type, key) is { } member)
            {
                TemplatePlanner.Set(part, member, key, text, spot);
                return;
            }
        spot.Report($"nothing here has {key}", key + "=");

        PartPlan? Part(Type type) => own != null && type.IsAssignableFrom(own.Type) ? own : node.Part(type);

        T Read<T>(T before) where T : struct
        {
            if (TemplateValues.TryRead(text, typeof(T), out object? value)) return (T)value!;
            spot.Report($"{key} cannot be \"{text}\"", key + "=");
            return before;
        }

        void SetPart(Type type, string member)
        {
            // A box, pivot or depth on a node without a Widget gives it one.
            var part = Part(type) ?? node.GetOrAdd(typeof(Widget));
            TemplatePlanner.Set(part, TemplateMember.Of(part.Type, member)!, key, text, spot);
        }

        void Fade(PartPlan drawing)
        {
            var member = TemplateMember.Of(drawing.Type, nameof(Drawing.Color))!;
            // Keeps the red, green and blue set so far, or white if there are none, and replaces
            // only the alpha.
            var color = drawing.Settings.Find(setting => setting.Member == member).Value as Color? ?? Color.White;
            drawing.Set(member, color with { A = Read(1f) });
        }
    }

    /// <summary>A point of the rectangle around it, "Fill", or the shares of its four edges: left, bottom, right, top.</summary>
    static void Anchor(NodePlan node, string text, Spot spot)
    {
        // The widget exists only in the copies, so what is stored is an action that
        // Blueprint.Create runs on each of them. A later anchor replaces an earlier one.
        var widget = node.Part(typeof(Widget)) ?? node.GetOrAdd(typeof(Widget));
        if (text == "Fill") widget.Anchor = static on => on.Anchor(null);
        else if (Enum.TryParse<Pivot>(text, out var corner)) widget.Anchor = on => on.Anchor(corner);
        else if (TemplateValues.TryNumbers(text, out var n) && n.Length is 4 or 8)
        {
            // Four numbers are the shares alone, with offsets of 0; of eight, the last four are
            // the offsets.
            var offsets = n.Length == 8 ? new Vector4(n[4], n[5], n[6], n[7]) : default;
            widget.Anchor = on => on.Anchor(null, n[0], n[1], n[2], n[3], offsets);
        }
        else spot.Report($"anchor cannot be \"{text}\"", "anchor=");
    }
}
