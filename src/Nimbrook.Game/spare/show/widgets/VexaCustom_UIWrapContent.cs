namespace Nimbrook;

/// <summary>A wrapping list that counts along the axes: to the right 0, 1, 2, downwards 0, -1, -2.</summary>
public sealed class VexaCustom_UIWrapContent : WrapList
{
    const int NoEntry = -999999;

    public int minIndex, maxIndex;              // equal: endless
    public Action<Node, int, int>? onInitializeItem;

    /// <summary>From now on it shows these entries.</summary>
    public void InitWrapContent(int minIndex, int maxIndex)
    {
        (this.minIndex, this.maxIndex) = (minIndex, maxIndex);
        TakeRange();
        IsOn = true;
    }

    /// <summary>One for each line. Odd ones would put the middles of lines between two units, and are refused.</summary>
    public void SetItemSize(List<int> list)
    {
        if (list.Exists(static size => size % 2 != 0)) Log.Error("请将所有int值设置为偶数");
        else Sizes = list;
    }

    public int GetItemRealIndex(Node item) => EntryOn(item) is { } entry ? Signed(entry) : NoEntry;

    public void RefreshAllItem()
    {
        TakeRange();
        Refresh();
    }

    protected override void OnShown()
    {
        Fill = (item, place, entry) => onInitializeItem?.Invoke(item, place, Signed(entry));
        TakeRange();
    }

    void TakeRange()
    {
        First = IsHorizontal ? minIndex : -maxIndex;
        Count = minIndex == maxIndex ? null : maxIndex - minIndex + 1;
        Refresh();
    }

    int Signed(int entry) => IsHorizontal ? entry : -entry;
}
