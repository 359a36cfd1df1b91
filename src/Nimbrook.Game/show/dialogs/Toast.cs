namespace Nimbrook;

/// <summary>Short messages in the middle of the screen, one after the other. They go on when the scene changes.</summary>
public static partial class Toast
{
    public enum TextTypeID { Text, LocKey }

    const string TipTemplate = "FloatingTextPro_InfoNormal_Tip";
    const float SecondsBetweenTips = 1.5f;

    static readonly Vector3 middle = new(0, 140, 0);    // above that of the screen, while it can be read
    static readonly Vector2 margins = new(90, 44);  // of the plate around the words, on both sides together
    static readonly Vector3 introduction = new(1.7f, 0.6f, 0);  // what somebody says of himself, beyond the upper right of his picture

    static readonly Queue<(string TextOrLocKey, InfoTextColorID InfoColor, TextTypeID TypeID, MatchObjectDefinition? Discovered)> _tipQueue = [];
    static bool _isShowingTip;
    static Node? m_screenTip;                       // one serves them all

    /// <param name="discovered">What is new. It is told beside it, and only while no panel is open.</param>
    public static void ShowTip(string textOrLocKey, InfoTextColorID infoColor, TextTypeID typeID, MatchObjectDefinition? discovered = null)
    {
        _tipQueue.Enqueue((textOrLocKey, infoColor, typeID, discovered));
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
                if (next.Discovered != null && UIManager.HasUI()) continue;   // a panel has opened meanwhile, and the book tells of it as well

                var text = tip.Below<Localization_TextObjectToggler>(hidden: true)!;
                text.SetColor(next.InfoColor);
                if (next.TypeID == TextTypeID.LocKey) text.SetText_ByLocKey(next.TextOrLocKey);
                else text.SetText(next.TextOrLocKey);
                Fit(tip, next.Discovered);
                tip.IsOn = true;
                tip.Get<Clips>().Alive()?.Play("rise");
                double end = Time.Now + SecondsBetweenTips;
                yield return Wait.Until(() => Time.Now >= end || next.Discovered != null && UIManager.HasUI());
            }
            tip.IsOn = false;
        }
        finally { _isShowingTip = false; }
    }

    static void Fit(Node tip, MatchObjectDefinition? discovered)
    {
        var text = tip.Below<Label>(hidden: true)!;
        var size = text.Node.Parent!.Get<Image>()!.Size = Vector2.Min(text.Measure(text.Text), text.Size) + margins;
        var news = discovered == null ? [] : DrawnObject.DrawnObjectLists.GetValueOrDefault(discovered) ?? [];
        tip.Position = RoomToSpeak.PlaceFor(new(middle, new(size, 0)), [.. news.Select(PlaceOf)]).Center - middle;
    }

    static Box PlaceOf(DrawnObject one)
    {
        var picture = one.Renderer.Alive()?.Bounds ?? new(one.Position3D, default);
        return RoomToSpeak.OnScreen(one is Monster ? Box.Between(picture.Min, picture.Max + introduction) : picture);
    }

    static Node? MakeTip()
    {
        if (!m_screenTip) m_screenTip = PrefabDB.Find(TipTemplate).Alive()?.Create(UIManager.GetUIParent(UILayer.MostTop));
        return m_screenTip.Alive();
    }
}
