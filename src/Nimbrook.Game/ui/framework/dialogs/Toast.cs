/*
 * Shows messages one at a time on a single shared tip node. ShowTip queues the text with its
 * colour and starts the routine ShowAll unless one is running. ShowAll takes out an entry every
 * 1.5 seconds until the queue is empty, then hides the tip. _isShowingTip keeps a second routine
 * from writing to the same node.
 */
namespace Nimbrook;

/// <summary>Short messages in the middle of the screen, one after the other. They go on when the scene changes.</summary>
public static partial class Toast
{
    public enum TextTypeID { Text, LocKey }

    const string TipTemplate = "FloatingTextPro_InfoNormal_Tip";
    const float SecondsBetweenTips = 1.5f;

    static readonly Queue<(string Text, InfoTextColorID Color)> _tipQueue = [];
    static bool _isShowingTip;
    static Node? m_screenTip;                       // one serves them all

    public static void ShowTip(string textOrLocKey, InfoTextColorID infoColor, TextTypeID typeID, bool isDiscovery = false)
    {
        // A key is turned into text here, so a queued message keeps the language of this moment.
        _tipQueue.Enqueue((typeID == TextTypeID.LocKey ? LanguageManager.GetText(textOrLocKey) : textOrLocKey, infoColor));
        if (!_isShowingTip) DelayInvoke.Start(ShowAll());
    }

    /// <summary>What has not been shown yet belongs to the scene before.</summary>
    public static void ClearTipQueueOnSceneChange() => _tipQueue.Clear();

    static IEnumerator<Wait> ShowAll()
    {
        if (MakeTip() is not { } tip) yield break;  // the next message tries again

        // Set only once there is a tip: if it were set before the exit above, it would stay true
        // and no later message would start the routine.
        _isShowingTip = true;
        try
        {
            // The queue is read again after each wait, so messages added meanwhile are shown too,
            // and a cleared queue ends the loop.
            while (_tipQueue.TryDequeue(out var next))
            {
                // After an earlier run the tip is off, so the search must include hidden nodes.
                var label = tip.Below<Label>(hidden: true)!;
                (label.Text, label.Color) = (next.Text, ColorOf(next.Color));
                tip.IsOn = true;
                tip.Get<Clips>().Alive()?.Play("rise");
                yield return Wait.Seconds(SecondsBetweenTips);
            }
            tip.IsOn = false;
        }
        finally { _isShowingTip = false; }
    }

    static Node? MakeTip()
    {
        // Created for the first message, and again if the node is gone by a later one.
        if (!m_screenTip) m_screenTip = PrefabDB.Find(TipTemplate).Alive()?.Create(UIManager.GetUIParent(UILayer.MostTop));
        return m_screenTip.Alive();
    }

    static Color ColorOf(InfoTextColorID color) => color switch
    {
        InfoTextColorID.Blue => new(0.62f, 0.87f, 1),
        InfoTextColorID.Green => new(0.72f, 0.95f, 0.52f),
        InfoTextColorID.Red => new(1, 0.56f, 0.52f),
        InfoTextColorID.Yellow => new(1, 0.86f, 0.38f),
        _ => Color.White,
    };
}
