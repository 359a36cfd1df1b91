/*
 * Turns a NodePlan tree into flat lists once, in the constructor, and replays them in Create for
 * each copy. Lay numbers the nodes and parts, then Connect and ConnectTap resolve what each node
 * wishes for into links and calls that hold those numbers instead of objects. Mistakes are
 * reported while the lists are built, so Create has nothing left to look up by name. The arrays
 * nodes and components are working space shared by all calls of Create, which empties them before
 * the finished tree is attached.
 */
using System.Numerics;
using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>A planned tree in the order in which it is made, with everything looked up, so that hundreds can be made in a frame.</summary>
sealed class Blueprint
{
    /// <summary>
    /// Parent is an index into places, or -1 for the root.
    /// </summary>
    readonly record struct Place(int Parent, string Name, bool IsOn, Vector3 Position, Vector3 Scale, float Turn, int Group);
    readonly record struct Part(int Place, Type Type, (TemplateMember Member, object? Value)[] Settings, Action<Widget>? Anchor);
    readonly record struct Link(int Part, TemplateMember Member, int Place, int Given);     // given: a part, or -1 for the node
    readonly record struct Call(int Place, int Part, MethodInfo Method);

    readonly List<Place> places = [];
    readonly List<Part> parts = [];
    readonly List<Link> links = [];
    readonly List<Call> calls = [];
    readonly List<(int Place, Clip[] Clips)> clips = [];

    readonly Node?[] nodes;                             // of the copy that is being made
    readonly Component[] components;

    public Blueprint(NodePlan root, string address)
    {
        var plans = new List<(NodePlan Plan, int FirstPart)>();
        // All places and parts must be laid before anything is connected, because Find and the
        // links go by their final indices.
        Lay(root, -1, plans);
        for (int place = 0; place < plans.Count; place++)
        {
            foreach (var wish in plans[place].Plan.Fields) Connect(wish, place, address);
            foreach (var wish in plans[place].Plan.Taps) ConnectTap(wish, place, address);
        }
        TellOfEmptyFields(plans);
        nodes = new Node?[places.Count];
        components = new Component[parts.Count];
    }

    /// <summary>
    /// Depth first: a node enters places before its children, so a parent's index is smaller than
    /// its child's. Create relies on this.
    /// </summary>
    void Lay(NodePlan plan, int parent, List<(NodePlan, int)> plans)
    {
        int place = places.Count;
        // The count is taken before this node's parts are added, so Parts[i] of the plan becomes
        // parts[FirstPart + i]. TellOfEmptyFields counts on that.
        plans.Add((plan, parts.Count));
        places.Add(new(parent, plan.Name, plan.IsOn, plan.Position, plan.Scale, plan.Turn, plan.Group));
        if (plan.Clips.Count > 0)
        {
            // Adds the component to the plan itself, and before its parts are copied below;
            // otherwise Create would find no Clips on the node to hand the clips to.
            plan.GetOrAdd(typeof(Clips));
            clips.Add((place, [.. plan.Clips]));
        }
        foreach (var part in plan.Parts) parts.Add(new(place, part.Type, [.. part.Settings], part.Anchor));
        foreach (var child in plan.Below) Lay(child, place, plans);
    }

    /// <summary>The nearest component above that has such a member, then those of the node itself.</summary>
    int Find(int place, Func<Type, bool> has)
    {
        for (int above = places[place].Parent; above >= 0; above = places[above].Parent)
            if (parts.FindIndex(part => part.Place == above && has(part.Type)) is >= 0 and var found) return found;
        // The node's own parts come last, so that a component above wins over one beside it. The
        // result is -1 when neither has the member.
        return parts.FindIndex(part => part.Place == place && has(part.Type));
    }

    void Connect(NodePlan.Wish wish, int place, string address)
    {
        int owner = Find(place, type => TemplateMember.Of(type, wish.Name) != null);
        if (owner < 0)
        {
            // What only a base says may be meant for others that begin with it.
            if (wish.Spot.Template == address && IsBelowGameClass(place)) wish.Spot.Report($"nothing above has a field {wish.Name}", "&" + wish.Name);
            return;
        }

        var member = TemplateMember.Of(parts[owner].Type, wish.Name)!;
        // Here -1 can mean the node itself or that no part fits; the next line tells them apart by
        // the type that the member wants. Of several fitting parts the first is given.
        int given = member.ItemType == typeof(Node) ? -1 : parts.FindIndex(part => part.Place == place && member.ItemType.IsAssignableFrom(part.Type));
        if (given >= 0 || member.ItemType == typeof(Node)) links.Add(new(owner, member, place, given));
        else wish.Spot.Report($"{wish.Name} of {parts[owner].Type.Name} wants a {member.ItemType.Name}", "&" + wish.Name);
    }

    void ConnectTap(NodePlan.Wish wish, int place, string address)
    {
        int owner = Find(place, type => TapCall.Method(type, wish.Name) != null);
        if (owner >= 0) calls.Add(new(place, owner, TapCall.Method(parts[owner].Type, wish.Name)!));
        else if (wish.Spot.Template == address && IsBelowGameClass(place)) wish.Spot.Report($"nothing above has a method {wish.Name}", wish.Name);
    }

    /// <summary>Otherwise it speaks of a class of those who use this template.</summary>
    bool IsBelowGameClass(int place)
    {
        // The root has no parent, so it asks about its own parts; any other node starts with its
        // parent and leaves itself out.
        for (int at = place == 0 ? 0 : places[place].Parent; at >= 0; at = places[at].Parent)
            if (parts.Exists(part => part.Place == at && part.Type.Assembly != typeof(Blueprint).Assembly)) return true;
        return false;
    }

    /// <summary>The code would work with something that nobody sees.</summary>
    void TellOfEmptyFields(List<(NodePlan Plan, int FirstPart)> plans)
    {
        // A member counts as filled for one part only, so two components of the same type are
        // checked separately. A value from the template's settings counts as well as a link.
        var filled = links.Select(static link => (link.Part, link.Member)).ToHashSet();
        foreach (var (plan, firstPart) in plans)
            foreach (var (i, part) in plan.Parts.Index())
                foreach (var member in UnfilledFields.WantedBy(part.Type))
                    if (!filled.Contains((firstPart + i, member)) && !part.Settings.Exists(setting => setting.Member == member))
                        part.Spot?.Report($"nothing fills {member.Name} of {part.Type.Name}: write &{member.Name} behind what belongs there, or [MayBeEmpty] before the field");
    }

    /// <summary>Callbacks run when the finished tree is put below its parent, parents first.</summary>
    public Node Create(string name, Node? parent)
    {
        for (int i = 0; i < places.Count; i++)
        {
            var place = places[i];
            // The parent was made in an earlier round. The root takes the caller's name instead of
            // the planned one and stays apart, so that no callbacks run on a half-made tree.
            var node = nodes[i] = i == 0 ? Node.Apart(name) : new Node(place.Name, nodes[place.Parent]);
            if (!place.IsOn) node.IsOn = false;
            // Values equal to those compared with here are not set, so the plan's defaults have to
            // match what a new node starts with.
            if (place.Position != default) node.Position = place.Position;
            if (place.Scale != Vector3.One) node.Scale = place.Scale;
            if (place.Turn != 0) node.Turn = place.Turn;
            node.Group = place.Group;
        }
        // All components are made before any is filled, since a link may join parts of different
        // nodes. Each type needs a public constructor without parameters.
        for (int i = 0; i < parts.Count; i++) components[i] = nodes[parts[i].Place]!.Add((Component)Activator.CreateInstance(parts[i].Type)!);
        for (int i = 0; i < parts.Count; i++)
        {
            foreach (var (member, value) in parts[i].Settings) member.Set(components[i], value);
            // Runs after the settings of the same part, so the anchor is applied to a widget that
            // already has its size and pivot.
            parts[i].Anchor?.Invoke((Widget)components[i]);
        }
        foreach (var link in links) link.Member.Give(components[link.Part], link.Given < 0 ? nodes[link.Place]! : components[link.Given]);
        foreach (var call in calls) nodes[call.Place]!.Add<TapCall>().Set(components[call.Part], call.Method);
        foreach (var (place, all) in clips) nodes[place]!.Get<Clips>()!.Add(all);

        var root = nodes[0]!;
        // Emptied before Attach, because callbacks run there and may call Create on this same
        // blueprint, which would use the same arrays. Only the local root is needed from here on.
        Array.Clear(nodes);
        Array.Clear(components);
        root.Attach(parent, keepWorld: false);
        return root;
    }
}
