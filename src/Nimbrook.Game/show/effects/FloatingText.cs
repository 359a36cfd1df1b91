namespace Nimbrook;

/// <summary>A text is written as it stands, or looked up in the player's language.</summary>
public enum TextTypeID { Text, LocKey }

/// <summary>A few words in the world that grow, stay for two seconds and close to a line. How they rise and fade is up to their template.</summary>
public sealed partial class FloatingText : Component
{
    const float k_secondsToLive = 2, GrowSeconds = 0.5f, k_fadeOverSeconds = 0.15f;

    readonly Timer m_lifetime = new();
    bool m_initialized, m_startedToMoveToPosition, m_startedScaleOut;
    Vector2 _targetPosition;                            // none: it does not fly
    float _additionalTravelTime;
    Action? _callback, _customDestroyFunc;

    /// <summary>It has not begun, or is over.</summary>
    public bool Done => !m_initialized || m_lifetime.Done;

    /// <summary>Begins its life, also once more. It may lean by some degrees to either side.</summary>
    public void Init(float tilt, float scale)
    {
        m_lifetime.Set(k_secondsToLive);
        m_initialized = true;
        Node.Turn += Globals.Random(-tilt, tilt);
        Node.Scale = Vector3.UnitZ;
        BrevinTween.ScaleTo(Node, "Floating Text - Scale Up", GrowSeconds, scale, scale, TweenEase.OutBack);
    }

    public void StopAndResetParams()
    {
        Tween.Stop(Node);
        (m_initialized, m_startedScaleOut, m_startedToMoveToPosition) = (false, false, false);
    }

    protected override void OnFrame()
    {
        if (!m_initialized) return;

        m_lifetime.Update(Time.Delta);
        if (!m_startedToMoveToPosition && _targetPosition != default && m_lifetime.TimeLeft <= _additionalTravelTime)
        {
            m_startedToMoveToPosition = true;
            BrevinTween.MoveTo(Node, "", isLocal: false, _additionalTravelTime, _targetPosition.X, _targetPosition.Y);
        }
        if (!m_startedScaleOut && m_lifetime.TimeLeft <= k_fadeOverSeconds)
        {
            m_startedScaleOut = true;
            BrevinTween.ScaleTo(Node, "Floating Text - Scale Out", k_fadeOverSeconds, 1, 0);
        }
        if (m_lifetime.Done) End();
    }

    void End()
    {
        StopAndResetParams();
        _callback?.Invoke();
        if (_customDestroyFunc != null) _customDestroyFunc();
        else Node.Destroy();
    }
}
