/*
 * Builds a node plan from a template's text by planning its base first, copying that, and applying
 * the template's own lines on top. Lines from files that add to the same address come last, so
 * they can change what the template made. Nodes that name another template lead back into the same
 * planning, and a shared stack of open addresses stops a template from containing itself. Most
 * mistakes are reported with their spot and planning goes on, so one bad line does not cost the
 * whole tree.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Turns the lines of a template, together with all its bases, into a planned tree.</summary>
static class TemplatePlanner
{
    /// <summary>
    /// Works as a stack: an address is put on before its text is read and taken off in the finally
    /// block, even when planning throws. A leftover entry would make the next plan of that address
    /// look like a circle.
    /// </summary>
    static readonly List<string> open = [];             // templates that are being planned, to find circles

    /// <summary>Null when there is no such template.</summary>
    public static NodePlan? Plan(string address)
    {
        if (TemplateLibrary.Source(address) is not { } source) return null;
        // If A is based on B and B on A, the stack holds A, B when A is asked for again; that
        // inner call returns null and the outer ones carry on without it.
        if (open.Contains(address))
        {
            TemplateMistakes.Report(source.File, source.LinesBefore + 1, 1, $"{address} contains itself");
            return null;
        }

        open.Add(address);
        try
        {
            if (Read(source) is not { } template) return null;

            var root = Plan(template, new Spot(source.File, template, address));
            foreach (var more in TemplateFiles.AddedTo(address))
                if (Read(more) is { } added) Apply(added.Below, root, new Spot(more.File, added, address));
            return root;
        }
        finally { open.RemoveAt(open.Count - 1); }
    }

    /// <summary>
    /// Only the first top-level line counts as the template. LinesBefore is handed on so that
    /// reported places fit the whole file.
    /// </summary>
    static TemplateLine? Read(TemplateSource source) =>
        TemplateText.Parse(source.Text.ToString(), (line, column, what) => TemplateMistakes.Report(source.File, line, column, what), source.LinesBefore).FirstOrDefault();

    static NodePlan Plan(TemplateLine template, Spot spot)
    {
        string name = template.Name[(template.Name.LastIndexOf('/') + 1)..];
        NodePlan? root = null;
        if (template.Type != "")
        {
            // The copy takes this template's own name, the part after the last slash:
            // "enemies/Crab" gives "Crab". Without a usable base an empty node stands in, so the
            // lines below are still applied and checked.
            root = Plan(template.Type)?.Copy(name);
            if (root == null) spot.Report($"there is no template {template.Type}", template.Type);
        }
        root ??= new(name);
        Apply(template.Below, root, spot);
        return root;
    }

    static void Apply(List<TemplateLine> lines, NodePlan node, Spot spot)
    {
        // Written order matters: a line can reach into a node that an earlier line made, but not
        // into one that comes later.
        foreach (var line in lines)
        {
            var here = spot with { Line = line };
            switch (line.Kind)
            {
                case TemplateLineKind.Node: ApplyNode(line, node, here); break;
                case TemplateLineKind.Component: ApplyComponent(line, node, here); break;
                case TemplateLineKind.Remove: Remove(line.Name, node, here); break;
                case TemplateLineKind.Clip: ApplyClip(line, node, here); break;
                default: here.Report("this belongs into a clip"); break;
            }
        }
    }

    /// <summary>One that the base has too takes its place: the first clip begins by itself.</summary>
    static void ApplyClip(TemplateLine line, NodePlan node, Spot spot)
    {
        // A clip of the same name is replaced at its old index, so overriding the first clip keeps
        // it first; a new name goes to the end.
        int place = node.Clips.FindIndex(clip => clip.Name == line.Name);
        if (place < 0) place = node.Clips.Count;
        else node.Clips.RemoveAt(place);
        if (ClipReader.Read(line, spot) is { } clip) node.Clips.Insert(place, clip);
    }

    static void ApplyComponent(TemplateLine line, NodePlan node, Spot spot)
    {
        if (TypeNames.Component(line.Name) is not { } type)
        {
            spot.Report($"there is no component {line.Name}", line.Name);
            return;
        }

        // An exact match is preferred; otherwise a part of a base class is taken over and gets the
        // new type below, keeping the settings it already has. With Boss derived from Enemy, a
        // Boss line turns the base's Enemy part into a Boss.
        var part = node.Parts.Find(known => known.Type == type) ?? node.Parts.Find(known => IsMoreSpecial(type, known.Type));
        if (part == null) node.Parts.Add(part = new(type));
        (part.Type, part.Spot) = (type, spot);
        // Components of the engine's own assembly go straight to NodeSettings. Others try their
        // own member first, so it wins over a node setting of the same name.
        foreach (var (key, value) in line.Settings)
            if (type.Assembly != typeof(Node).Assembly && TemplateMember.Of(type, key) is { } member) Set(part, member, key, value, spot);
            else NodeSettings.Apply(node, key, value, spot, part);
        foreach (string field in line.Fields) node.Fields.Add(new(field, spot));
    }

    static void ApplyNode(TemplateLine line, NodePlan parent, Spot spot)
    {
        // For "Body/Arm" the node "Arm" is sought under "Body". The nodes above must exist
        // already; they are not made on the way.
        int slash = line.Name.LastIndexOf('/');
        var above = slash < 0 ? parent : parent.Child(line.Name[..slash]);
        if (above == null)
        {
            spot.Report($"there is no node {line.Name[..slash]}", line.Name);
            return;
        }

        // A missing node is made. An existing one is replaced at its index when the type is an
        // authored template, losing what it had; any other type is applied to it, and without a
        // type it stays as it is.
        var node = above.Child(line.Name[(slash + 1)..]);
        if (node == null) above.Below.Add(node = New(line, spot));
        else if (TemplateLibrary.IsAuthored(line.Type)) above.Below[above.Below.IndexOf(node)] = node = New(line, spot);
        else if (line.Type != "") NodeKinds.Make(node, line.Type, spot);

        if (line.IsOn is { } on) node.IsOn = on;
        // Values that New has used up are gone from the line by now, so they are not applied
        // twice.
        foreach (string value in line.Values) NodeKinds.ApplyValue(node, value, spot);
        foreach (var (key, value) in line.Settings) NodeSettings.Apply(node, key, value, spot);
        foreach (string field in line.Fields) node.Fields.Add(new(field, spot));
        Apply(line.Below, node, spot);
    }

    /// <summary>A template inside this one, written as a kind of its own or as the value of the kind "Template", begins with all that it has.</summary>
    static NodePlan New(TemplateLine line, Spot spot)
    {
        string name = line.Name[(line.Name.LastIndexOf('/') + 1)..];
        string inner = line.Type;
        // The first value names the figure, and the values are cleared so that ApplyNode does not
        // read them as ordinary ones.
        if (inner == Rigs.Kind)
        {
            var figure = new NodePlan(name);
            string rig = line.Values.Count > 0 ? line.Values[0] : "";
            if (!Rigs.TryBuild(figure, rig)) spot.Report($"there is no figure \"{rig}\"", line.Type);
            line.Values.Clear();
            return figure;
        }

        // The value is the template's address and is taken off the line; further values stay for
        // ApplyNode.
        if (inner == "Template" && line.Values.Count > 0)
        {
            inner = line.Values[0];
            line.Values.RemoveAt(0);
        }
        else if (inner == "" || !TemplateLibrary.IsAuthored(inner) && NodeKinds.Knows(inner))
        {
            var made = new NodePlan(name);
            if (inner != "") NodeKinds.Make(made, inner, spot);
            return made;
        }

        if (Plan(inner) is { } plan) return plan.Copy(name);
        spot.Report($"there is no kind and no template {inner}", inner);
        return new(name);
    }

    static void Remove(string path, NodePlan node, Spot spot)
    {
        int slash = path.LastIndexOf('/');
        var above = slash < 0 ? node : node.Child(path[..slash]);
        // Children of that name all go; a path that removes nothing is reported.
        if (above == null || above.Below.RemoveAll(child => child.Name == path[(slash + 1)..]) == 0) spot.Report($"there is no node {path} to remove", path);
    }

    /// <summary>
    /// A text that does not fit the member's type is reported and leaves the part as it was.
    /// </summary>
    public static void Set(PartPlan part, TemplateMember member, string key, string text, Spot spot)
    {
        if (TemplateValues.TryRead(text, member.Type, out object? value)) part.Set(member, value);
        else spot.Report($"{key} of {part.Type.Name} cannot be \"{text}\"", key + "=");
    }

    /// <summary>A template may say that what it has from its base is of a more special kind. It does not become a second one beside it.</summary>
    static bool IsMoreSpecial(Type type, Type known) => type.IsSubclassOf(known) && known.Assembly != typeof(Node).Assembly;
}
