namespace Nimbrook.Engine;

/// <summary>Node groups, by which cameras, touches and outline queries choose.</summary>
public static class Groups
{
    static readonly List<string> names = ["Default"];

    /// <summary>The number of a node group by its name; a new name takes the next free one of 32.</summary>
    public static int Named(string name)
    {
        int known = names.IndexOf(name);
        if (known >= 0) return known;
        if (names.Count == 32) throw new InvalidOperationException($"there are 32 node groups already, no room for {name}");

        names.Add(name);
        return names.Count - 1;
    }
}
