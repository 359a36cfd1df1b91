namespace Nimbrook;

/// <summary>Short messages in the middle of the screen, one after the other. They go on when the scene changes.</summary>
public static partial class Toast
{
    public enum TextTypeID { Text, LocKey }

    const string TipTemplate = "FloatingTextPro_InfoNormal_Tip";
    const float SecondsBetweenTips = 1.5f;

    static readonly Vector3 middle = new(0, 140, 0);    // above that of the screen, while it can be read
    static readonly Vector2 margins = new(90, 44);  // of the plate around the words, on both sides together

    static readonly Queue<(string TextOrLocKey, InfoTextColorID InfoColor, TextTypeID TypeID, bool IsDiscovery)> _tipQueue = [];
    static bool _isShowingTip;
    static Node? m_screenTip;                       // one serves them all

    public static void ShowTip(string textOrLocKey, InfoTextColorID infoColor, TextTypeID typeID, bool isDiscovery = false)
    {
        _tipQueue.Enqueue((textOrLocKey, infoColor, typeID, isDiscovery));
        if (!_isShowingTip) DelayInvoke.Start(ShowAll());
    }

    /// <summary>What has not been shown yet belongs to the scene before.</summary>
    public static void ClearTipQueueOnSceneChange() => _tipQueue.Clear();

    static IEnumerator<Wait> ShowAll()
    {
        if (MakeTip() is not { } tip) yield break;  // the next message tries again

        _isShowingTip = true;
        try
        {
            while (_tipQueue.TryDequeue(out var next))
            {
                if (next.IsDiscovery && UIManager.HasUI()) continue;   // a panel has opened meanwhile, and the book tells of it as well

                var text = tip.Below<Localization_TextObjectToggler>(hidden: true)!;
                text.SetColor(next.InfoColor);
                if (next.TypeID == TextTypeID.LocKey) text.SetText_ByLocKey(next.TextOrLocKey);
                else text.SetText(next.TextOrLocKey);
                Fit(tip);
                tip.IsOn = true;
                tip.Get<Clips>().Alive()?.Play("rise");
                double end = Time.Now + SecondsBetweenTips;
                yield return Wait.Until(() => Time.Now >= end || next.IsDiscovery && UIManager.HasUI());
            }
            tip.IsOn = false;
        }
        finally { _isShowingTip = false; }
    }

    static void Fit(Node tip)
    {
        var text = tip.Below<Label>(hidden: true)!;
        var size = text.Node.Parent!.Get<Image>()!.Size = Vector2.Min(text.Measure(text.Text), text.Size) + margins;
        tip.Position = RoomToSpeak.PlaceFor(new(middle, new(size, 0))).Center - middle;
    }

    static Node? MakeTip()
    {
        if (!m_screenTip) m_screenTip = PrefabDB.Find(TipTemplate).Alive()?.Create(UIManager.GetUIParent(UILayer.MostTop));
        return m_screenTip.Alive();
    }
}
