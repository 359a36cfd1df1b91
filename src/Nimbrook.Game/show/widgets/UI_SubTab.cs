/*
 * Dresses one tab of a panel and switches its look. SetInfo gives it name, lock and tap action;
 * SetState then shows it as selected or not and switches the attached root with it. The owner has
 * to call SetState after SetInfo, because SetInfo leaves both faces of an open tab on.
 */
namespace Nimbrook;

/// <summary>One tab of a panel: selected, not selected, or locked.</summary>
public sealed class UI_SubTab : Component
{
    const float SizeLookedAt = 1.14f;           // of one that is locked: its lock stays

    public Node _go_mainBtn = null!, _go_unselect = null!, _go_select = null!, _go_lock = null!, _go_pip = null!;
    public Label _label_unselect = null!, _label_select = null!, _label_lock = null!;

    bool _isLock = true;
    Node? _attachRoot;                          // seen while the tab is selected

    public void SetInfo(int index, string btnName, bool isLock, Action<int>? selectAction)
    {
        // Keeps the root given earlier; only this overload also puts the pip out.
        SetInfo(index, btnName, isLock, _attachRoot, selectAction);
        _go_pip.IsOn = false;
    }

    public void SetInfo(int index, string btnName, bool isLock, Node? attachRoot, Action<int>? selectAction)
    {
        (_isLock, _attachRoot) = (isLock, attachRoot);
        _go_unselect.IsOn = _go_select.IsOn = !isLock;
        _go_lock.IsOn = isLock;
        _label_unselect.Text = _label_select.Text = _label_lock.Text = btnName;
        _go_mainBtn.On().Tapped = _ => selectAction?.Invoke(index);
    }

    public void SetState(bool isSelect)
    {
        if (_attachRoot) _attachRoot.IsOn = isSelect;
        // A locked tab shows neither face, so selecting it only enlarges the lock.
        if (_isLock) _go_lock.Scale = new(isSelect ? SizeLookedAt : 1);
        else (_go_select.IsOn, _go_unselect.IsOn) = (isSelect, !isSelect);
    }

    public void SetPip(bool shown) => _go_pip.IsOn = shown && !_isLock;
}
