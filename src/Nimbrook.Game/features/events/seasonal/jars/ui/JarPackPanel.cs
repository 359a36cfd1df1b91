/*
 * Shows the packs that a party offers as a row of pages and sells them. Refresh compares the offer
 * with the one on show and rebuilds pages and dots only if it changed. Arrows, a tapped page and
 * swipes all end in TurnTo, which moves the whole row so that the page at _curIndex stands in the
 * middle. The list offered, the pages and the dots share one index and must be rebuilt together.
 */
namespace Nimbrook;

/// <summary>What a party sells, a page each. One stands in the middle, the others wait smaller beside it.</summary>
public abstract class JarPackPanel : PackPanel
{
    const float SplitPackDistance = 734, TurnSeconds = 0.45f, LeastSwipe = 40;
    const float DotOfPage = 28, OtherDot = 18;

    public Node _splitPackRoot = null!, _pageTipGrid = null!, _pageTipPrefab = null!;
    public UI_HP2024_SplitPack _splitPackPrefab = null!;

    readonly List<UI_HP2024_SplitPack> _packList = [];
    readonly List<Node> _pageTipList = [];

    List<JarPack> offered = [];
    int _curIndex;
    bool _isTurning;
    float swiped;

    protected abstract JarActivity Party { get; }
    protected override bool IsOffered => Party.IsReady;
    protected override DateTime Ends => Party.GetEndTime();

    /// <summary>After a purchase others may be offered; whoever stood on the last page stays on the last.</summary>
    protected override void Refresh()
    {
        var now = Party.GetValidPacks();
        // The same offer keeps its pages and their places; only what they show is read again.
        if (now.SequenceEqual(offered))
        {
            foreach (var page in _packList) page.Refresh();
            return;
        }

        offered = now;
        // From the last of three pages, index 2, a shrunken offer of two leads to index 1. The
        // inner Max keeps the upper bound at 0 when nothing is offered, as Math.Clamp throws if it
        // lies below the lower one.
        _curIndex = Math.Clamp(_curIndex, 0, Math.Max(0, offered.Count - 1));
        RefreshSplitPack();
    }

    void RefreshSplitPack()
    {
        // Select and Concat read the two lists only while the loop runs, so the lists are cleared
        // after it.
        foreach (var old in _packList.Select(static page => page.Node).Concat(_pageTipList)) old.Destroy();
        _packList.Clear();
        _pageTipList.Clear();
        for (int i = 0; i < offered.Count; i++)
        {
            var page = _splitPackPrefab.Node.Copy(_splitPackRoot).Get<UI_HP2024_SplitPack>()!;
            page.Node.Position = new(i * SplitPackDistance, 0, 0);
            page.SetInfo(this, offered[i], isCenter: i == _curIndex, isLeft: i == 0, isRight: i == offered.Count - 1);
            _packList.Add(page);
            _pageTipList.Add(_pageTipPrefab.Copy(_pageTipGrid));
            _pageTipList[i].IsOn = true;
        }
        // The row moves against its pages: page 2 lies at 1468, and the root at -1468 brings it to
        // 0.
        _splitPackRoot.Position = new(-_curIndex * SplitPackDistance, 0, 0);
        LayOnTop();
        RefreshPagePoint();
    }

    /// <summary>The page in the middle: its arrows reach over those beside it.</summary>
    void LayOnTop()
    {
        // Only the order of the nodes changes, not that of _packList, so an index still means the
        // same page. With no pages the check fails and nothing is touched.
        if (_curIndex < _packList.Count) _packList[_curIndex].Node.Index = _packList.Count - 1;
    }

    void RefreshPagePoint()
    {
        for (int i = 0; i < _pageTipList.Count; i++)
        {
            var dot = _pageTipList[i].Get<Widget>()!;
            dot.Size = new(i == _curIndex ? DotOfPage : OtherDot);
            dot.Alpha = i == _curIndex ? 1 : 0.6f;
        }
    }

    internal void TurnLeft() => TurnTo(_curIndex - 1);
    internal void TurnRight() => TurnTo(_curIndex + 1);
    internal void TurnTo(UI_HP2024_SplitPack page) => TurnTo(_packList.IndexOf(page));

    void TurnTo(int page)
    {
        // One turn at a time, and none past either end. A page that is not in the list has index
        // -1 and is refused here too.
        if (_isTurning || page < 0 || page >= offered.Count) return;

        (_curIndex, _isTurning) = (page, true);
        LayOnTop();
        for (int i = 0; i < _packList.Count; i++) _packList[i].Move(isCenter: i == page, TurnSeconds);
        Tween.Move(_splitPackRoot, new(-page * SplitPackDistance, 0, 0), TurnSeconds).With(Ease.OutCubic).Then(() =>
        {
            _isTurning = false;
            RefreshPagePoint();
        });
    }

    /// <summary>The finger came down on a page, or left it.</summary>
    internal void Swipe(bool begins)
    {
        // Moving to the left adds up below zero: -55 at release passes the 40 and turns to the
        // right-hand page, while -30 does nothing.
        if (!begins && swiped < -LeastSwipe) TurnRight();
        else if (!begins && swiped > LeastSwipe) TurnLeft();
        swiped = 0;
    }

    /// <summary>
    /// What the finger does during a turn is forgotten, so it cannot set off another turn at
    /// release.
    /// </summary>
    internal void Swipe(float by) => swiped = _isTurning ? 0 : swiped + by;

    internal void StartBuyPack(JarPack pack, params Node[] from)
    {
        if (pack.HasBuyTimes) Buy(pack.PayId, pack.GetBillingData().goodsList!, from);
    }
}

public sealed class UIPanel_HalloweenPack2024 : JarPackPanel
{
    protected override JarActivity Party => Halloween2024Manager.Instance;
}

public sealed class UIPanel_ThanksgivingPack2024 : JarPackPanel
{
    protected override JarActivity Party => Thanksgiving2024Manager.Instance;
}
