/*
 * Holds a scroll view at its start until its grid has had children for five frames, then switches
 * itself off and destroys itself. OnCreated finds both parts and gives up at once if either is
 * missing, OnFrame does the holding, and both end through Kill.
 */
namespace Nimbrook;

/// <summary>Keeps a list at its beginning while its first items come, and then goes.</summary>
public sealed class ScrollView_StartItemsFlushAtOrigin : Component
{
    const int Frames = 5;

    ScrollView? m_scrollView;
    Grid? m_grid;
    int m_updateCount;

    protected override void OnCreated()
    {
        (m_scrollView, m_grid) = (Node.Get<ScrollView>(), Node.Below<Grid>(hidden: true));
        if (m_scrollView == null) Kill($"There is no scroll view on {Node.Name}.");
        else if (m_grid == null) Kill($"There is no grid below {Node.Name}.");
    }

    protected override void OnFrame()
    {
        // Frames with an empty grid are not counted, so the first items may come late.
        if (m_grid!.Node.Children.Count == 0) return;

        m_scrollView!.ToStart();
        if (++m_updateCount == Frames) Kill("");
    }

    public void Kill(string errorMessage)
    {
        // An empty text marks the normal end, which reports nothing.
        if (errorMessage != "") GuiManager.ErrorMessage(errorMessage);
        IsOn = false;
        Destroy();
    }
}
