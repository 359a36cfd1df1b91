namespace Nimbrook;

public enum UIStateTransitionID { DelayBeforeTransitionIn, TransitionIn, DelayBeforeTransitionOut, TransitionOut, FullyVisible, FullyHidden }

/// <summary>Fades a banner, a tip or a popup in and out. Whatever comes in between, it goes on from the alpha it has.</summary>
public sealed partial class Component_Vexa_UITransition : Component
{
    public float m_transInSeconds = 0.05f, m_delayTransInBySeconds, m_transOutSeconds = 0.05f, m_delayTransOutBySeconds;
    public bool m_triggerTransOutAfterTransIn;          // a banner that leaves by itself

    float waited;

    public UIStateTransitionID m_state { get; private set; } = UIStateTransitionID.FullyHidden;

    Widget Faded => Node.GetOrAdd<Widget>();

    public bool IsShowing => m_state is UIStateTransitionID.TransitionIn or UIStateTransitionID.FullyVisible;

    public void Show()
    {
        if (m_state == UIStateTransitionID.FullyHidden)
        {
            Faded.Alpha = 0;
            Begin(m_delayTransInBySeconds > 0 ? UIStateTransitionID.DelayBeforeTransitionIn : UIStateTransitionID.TransitionIn);
        }
        else if (m_state == UIStateTransitionID.TransitionOut) m_state = UIStateTransitionID.TransitionIn;
        else if (m_state == UIStateTransitionID.DelayBeforeTransitionOut) m_state = UIStateTransitionID.FullyVisible;
        Node.IsOn = true;
    }

    public void Hide() => HideWithParamsEx(skipAutoTransDelay: false);
    public void HideImmediate() => HideWithParamsEx(skipAutoTransDelay: true);

    /// <summary>Without the delay it begins to fade at once, even when it is waiting already.</summary>
    public void HideWithParamsEx(bool skipAutoTransDelay)
    {
        if (m_state == UIStateTransitionID.DelayBeforeTransitionIn) m_state = UIStateTransitionID.FullyHidden;
        else if (m_state == UIStateTransitionID.TransitionIn) m_state = UIStateTransitionID.TransitionOut;
        else if (m_state == UIStateTransitionID.FullyVisible && m_delayTransOutBySeconds > 0) Begin(UIStateTransitionID.DelayBeforeTransitionOut);
        else if (m_state == UIStateTransitionID.FullyVisible || m_state == UIStateTransitionID.DelayBeforeTransitionOut && skipAutoTransDelay) Begin(UIStateTransitionID.TransitionOut);
    }

    void Begin(UIStateTransitionID state) => (m_state, waited) = (state, 0);

    protected override void OnFrame()
    {
        waited += Time.Delta;
        switch (m_state)
        {
            case UIStateTransitionID.DelayBeforeTransitionIn when waited >= m_delayTransInBySeconds: Begin(UIStateTransitionID.TransitionIn); break;
            case UIStateTransitionID.DelayBeforeTransitionOut when waited >= m_delayTransOutBySeconds: Begin(UIStateTransitionID.TransitionOut); break;
            case UIStateTransitionID.FullyVisible when m_triggerTransOutAfterTransIn: Hide(); break;
            case UIStateTransitionID.TransitionIn:
                Faded.Alpha = Math.Min(1, Faded.Alpha + Share(m_transInSeconds));
                if (Faded.Alpha == 1) m_state = UIStateTransitionID.FullyVisible;
                break;
            case UIStateTransitionID.TransitionOut:
                Faded.Alpha = Math.Max(0, Faded.Alpha - Share(m_transOutSeconds));
                if (Faded.Alpha > 0) break;

                m_state = UIStateTransitionID.FullyHidden;
                Node.IsOn = false;
                break;
        }
    }

    static float Share(float seconds) => seconds > 0 ? Time.Delta / seconds : 1;
}
