using System.Collections;

namespace Nimbrook.Engine;

/// <summary>Nodes in their order. It may change while somebody walks it.</summary>
public sealed class NodeList : IReadOnlyList<Node>
{
    readonly List<Node> nodes = [];

    public int Count => nodes.Count;
    public Node this[int index] => nodes[index];

    internal void Add(Node node) => nodes.Add(node);
    internal void Remove(Node node) => nodes.RemoveAt(IndexOf(node));
    internal int IndexOf(Node node) => nodes.LastIndexOf(node);

    internal void Move(Node node, int index)
    {
        Remove(node);
        nodes.Insert(Math.Clamp(index, 0, nodes.Count), node);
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
            if (index < nodes.Count && ReferenceEquals(nodes[index], Current)) index++;   // when it is gone, the next one stands in its place
            if (index >= nodes.Count) return false;

            Current = nodes[index];
            return true;
        }

        public readonly void Dispose() { }
        void IEnumerator.Reset() => (index, Current) = (0, null!);
    }
}
