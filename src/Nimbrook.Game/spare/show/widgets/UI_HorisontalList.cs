namespace Nimbrook;

/// <summary>A part of a list's element that shows its data.</summary>
public interface IListData
{
    void SetData(object value);
}

/// <summary>One element beside the other, as many as there are data.</summary>
public sealed class UI_HorisontalList : Component
{
    public Node Prefab = null!;
    public float Offset = 10, Gap = 10;

    readonly List<Node> _items = [];

    public void SetData(IReadOnlyList<object> value)
    {
        while (_items.Count > value.Count)
        {
            _items[^1].Destroy();
            _items.RemoveAt(_items.Count - 1);
        }
        for (int i = 0; i < value.Count; i++)
        {
            if (i == _items.Count) _items.Add(CreateElement());
            var parts = new List<IListData>();
            _items[i].AllBelow(parts, hidden: true);
            foreach (var part in parts) part.SetData(value[i]);
        }
    }

    Node CreateElement()
    {
        var element = Prefab.Copy(Node);
        (element.Position, element.Scale, element.IsOn) = (new(Offset + Gap * _items.Count, 0, 0), Vector3.One, true);
        return element;
    }
}
