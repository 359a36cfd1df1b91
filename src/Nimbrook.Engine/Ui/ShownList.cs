namespace Nimbrook.Engine;

/// <summary>Something that knows its place in a list of what is shown.</summary>
interface IShown { int ShownPlace { get; set; } }

/// <summary>What is shown, in the order in which it came. Going costs the same however many there are.</summary>
sealed class ShownList<T> where T : class, IShown
{
    readonly List<T?> members = [];
    int gaps;

    public void Add(T one)
    {
        one.ShownPlace = members.Count;
        members.Add(one);
    }

    public void Remove(T one)
    {
        members[one.ShownPlace] = null;
        gaps++;
    }

    /// <summary>Fills the gaps. Not while it is walked.</summary>
    public void Close()
    {
        if (gaps <= members.Count / 4) return;

        int kept = 0;
        for (int i = 0; i < members.Count; i++)
            if (members[i] is { } one)
            {
                one.ShownPlace = kept;
                members[kept++] = one;
            }
        members.RemoveRange(kept, members.Count - kept);
        gaps = 0;
    }

    /// <summary>It may change meanwhile: who leaves is passed over, who comes has his turn.</summary>
    public Enumerator GetEnumerator() => new(members);

    public struct Enumerator(List<T?> members)
    {
        int next;

        public T Current { get; private set; } = null!;

        public bool MoveNext()
        {
            while (next < members.Count)
                if (members[next++] is { } one)
                {
                    Current = one;
                    return true;
                }
            return false;
        }
    }
}
