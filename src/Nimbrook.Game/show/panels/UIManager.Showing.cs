namespace Nimbrook;

// How the panel in front comes in.
public sealed partial class UIManager
{
    const float SecondsOfAnswer = 2;            // after a tap on a button a panel is its answer
    const float SecondsOfThing = 0.3f;          // … and after one on a thing
    const float SecondsToLook = 0.35f;          // when it comes by itself or asks for gems, the finger was on its way to something else

    int running;                                // panels on their way in

    /// <summary>The panel in front comes in after a while. One that was only hidden is not refreshed.</summary>
    public void ShowStackFirstUI(float waitSecond = 0, bool refreshPanel = false, bool firstUIShowTween = true)
    {
        if (uiList.Count > 0) Run(ShowFront(uiList[0], waitSecond, refreshPanel, firstUIShowTween));
    }

    /// <summary>Ends as soon as its panel is closed, hidden or shown by a newer one.</summary>
    IEnumerator<Wait> ShowFront(PopupUIBase panel, float waitSecond, bool refreshPanel, bool withTween)
    {
        bool isAskedFor = Time.RealNow - DrawnObject.LastTap < SecondsOfThing;
        running++;
        Settle();                               // first, for what the panel is told may open another one
        try
        {
            if (waitSecond > 0) yield return Wait.Seconds(waitSecond);
            if (uiList.Count == 0 || uiList[0] != panel) yield break;

            EndLeaving(panel);
            int appearance = ++panel.Appearance;
            bool IsStillShown() => panel && panel.Appearance == appearance && uiList.Contains(panel);

            panel.Node.IsOn = true;
            panel.Node.Index = panel.Node.Parent!.Children.Count - 1;
            bool comesIn = withTween || panel.NeedReShowTween();
            bool comesByItself = !isAskedFor && Ui.SecondsSinceTap > SecondsOfAnswer;
            if (panel.IsNew && comesByItself) Log.Info($"{panel._prefabName} opens by itself");
            var whole = panel.Node.Get<Widget>().Alive();
            if (comesIn)
            {
                panel.SetPanelScaleZero();
                panel.IgnoreTaps(true);
                if (whole != null) whole.Alpha = 0;
            }
            if (refreshPanel || panel.IsNew)
            {
                panel.IsNew = false;
                Tell(panel, panel.OnRefresh);
                yield return Wait.Until(() => !panel.isAsyncRefreshing || !IsStillShown());
                if (!IsStillShown()) yield break;
            }
            Tell(panel, panel.OnShowBegin);
            yield return Wait.Until(() => !panel.isAsyncShowBeginning || !IsStillShown());
            if (!IsStillShown()) yield break;

            if (whole != null) whole.Alpha = 1;
            panel.ShowPopupTween(comesIn);
            if (panel.isShowUseTween) yield return Wait.Seconds(panel.ShowTweenTime);
            if (!IsStillShown()) yield break;

            if (comesIn && (comesByItself || panel.AsksForGems)) Run(HearTaps());
            else panel.IgnoreTaps(false);
            Tell(panel, panel.OnShowEnd);
            yield return Wait.Until(() => !panel.isAsyncShowEnding || !IsStillShown());

            IEnumerator<Wait> HearTaps()
            {
                yield return Wait.Seconds(SecondsToLook);
                if (IsStillShown()) panel.IgnoreTaps(false);
            }
        }
        finally
        {
            running--;
            Settle();
        }
    }

    /// <summary>What it is busy with when nothing is being fetched or put up.</summary>
    void Settle() => _panelShowingState = running > 0 ? PanelShowingState.ReadyComplete : PanelShowingState.None;
}
