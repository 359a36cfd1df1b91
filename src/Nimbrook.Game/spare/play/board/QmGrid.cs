namespace CorvaneGames.Nimbrook;

/// <summary>A grid of any values. What lies outside is empty.</summary>
public sealed class QmGrid<T>
{
    readonly T?[,]? data;                               // row, column

    /// <summary>Width and height; never more than there are values.</summary>
    public QmIndex dimensions { get; set; }

    public QmGrid() { }
    public QmGrid(int width, int height) : this(new T?[height, width]) { }
    public QmGrid(QmIndex dimensions) : this(dimensions.x, dimensions.y) { }

    /// <param name="data">Rows of columns. It is not copied.</param>
    public QmGrid(T?[,] data) => (this.data, dimensions) = (data, new(data.GetLength(1), data.GetLength(0)));

    public bool InBounds(QmIndex index) => index is { x: >= 0, y: >= 0 } && index.x < dimensions.x && index.y < dimensions.y;
    public T? Get(QmIndex index) => InBounds(index) ? data![index.y, index.x] : default;

    public void Set(QmIndex index, T? value)
    {
        if (InBounds(index)) data![index.y, index.x] = value;
    }

    public void Init(Func<QmIndex, T?> getData) => QmIndex.Enumerate(QmIndex.zero, dimensions, index => Set(index, getData(index)));
    public void Enumerate(Action<QmIndex, T?> fn) => QmIndex.Enumerate(QmIndex.zero, dimensions, index => fn(index, Get(index)));
}
