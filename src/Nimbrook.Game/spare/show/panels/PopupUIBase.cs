namespace Nimbrook;

public partial class PopupUIBase
{
    /// <summary>Gone at once, and the manager is not told.</summary>
    public virtual void OnlyHideSelf()
    {
        if (_mainContainer) _mainContainer.Scale = _startScale;
        Node.IsOn = false;
        isShowUI = false;
    }

    public void SetBgMask(Node bgMask) => _bgMaskContainer = bgMask;
}
