namespace Nimbrook;

/// <summary>Hides parts of the HUD while a panel or a tutorial is showing. It looks once a second.</summary>
public sealed class AutoHideBackUI : Component
{
    const float SecondsBetweenLooks = 1;

    public List<Node> _goArray = [];

    float _timer = SecondsBetweenLooks;

    protected override void OnFrame()
    {
        _timer += Time.Delta;
        if (_timer <= SecondsBetweenLooks) return;

        _timer = 0;
        bool visible = UI_TutorManager.Exist && !UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring();
        foreach (var node in _goArray) node.IsOn = visible;
    }
}
