/*
 * Keeps nodes in an order that can be changed, and finds a node's index by binary search instead
 * of a scan. The search relies on each node's Rank rising strictly along the list, so adding and
 * moving both assign ranks that keep this true. The enumerator reads the live list and compares
 * nodes by reference, so removing the current node does not end a walk.
 */
using System.Collections;

namespace Nimbrook.Engine;

/// <summary>Nodes in their order. It may change while somebody walks it.</summary>
public sealed class NodeList : IReadOnlyList<Node>
{
    const long Gap = 1 << 20;                           // between the ranks of neighbours

    readonly List<Node> nodes = [];

    public int Count => nodes.Count;
    public Node this[int index] => nodes[index];

    internal void Add(Node node)
    {
        node.Rank = nodes.Count == 0 ? 0 : nodes[^1].Rank + Gap;
        nodes.Add(node);
    }

    /// <summary>
    /// The node must be in the list: otherwise the index is -1 and RemoveAt throws.
    /// </summary>
    internal void Remove(Node node) => nodes.RemoveAt(IndexOf(node));

    internal int IndexOf(Node node)
    {
        int from = 0, to = nodes.Count - 1;
        while (from < to)
        {
            int middle = (from + to) / 2;
            if (nodes[middle].Rank < node.Rank) from = middle + 1;
            else to = middle;
        }
        // An empty list leaves to at -1, and a node from elsewhere fails the reference check.
        return from == to && ReferenceEquals(nodes[from], node) ? from : -1;
    }

    internal void Move(Node node, int index)
    {
        // Must come before the rank changes, since the search needs the old one. The index then
        // counts without the node.
        Remove(node);
        index = Math.Clamp(index, 0, nodes.Count);
        long before = index > 0 ? nodes[index - 1].Rank : nodes.Count > 0 ? nodes[0].Rank - 2 * Gap : 0;
        long after = index < nodes.Count ? nodes[index].Rank : before + 2 * Gap;
        nodes.Insert(index, node);
        // Ranks 0 and 1048576 give 524288; neighbours 5 and 6 give 5, which forces renumbering.
        node.Rank = before + (after - before) / 2;
        if (node.Rank == before)                       // no room is left there
            for (int i = 0; i < nodes.Count; i++) nodes[i].Rank = i * Gap;
    }

    public Enumerator GetEnumerator() => new(nodes);
    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator : IEnumerator<Node>
    {
        readonly List<Node> nodes;
        int index;

        internal Enumerator(List<Node> nodes) => this.nodes = nodes;

        public Node Current { get; private set; } = null!;
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            // Before the first step Current is null, so index stays 0.
            if (index < nodes.Count && ReferenceEquals(nodes[index], Current)) index++;   // when it is gone, the next one stands in its place
            if (index >= nodes.Count) return false;

            Current = nodes[index];
            return true;
        }

        public readonly void Dispose() { }
        void IEnumerator.Reset() => (index, Current) = (0, null!);
    }
}
