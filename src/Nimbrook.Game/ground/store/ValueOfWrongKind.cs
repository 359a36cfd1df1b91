namespace Nimbrook;

/// <summary>A record holds something that can't be what it asks for there.</summary>
sealed class ValueOfWrongKind(Dictionary<string, object?> node, string key) : FormatException($"the value \"{key}\" cannot be {node[key]}")
{
    /// <summary>From now on it counts as one that was never saved.</summary>
    public void LeaveOut() => node.Remove(key);
}
