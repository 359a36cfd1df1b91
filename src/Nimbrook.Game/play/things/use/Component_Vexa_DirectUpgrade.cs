namespace Nimbrook;

/// <summary>The button over a thing that can be upgraded, with its price.</summary>
public sealed class Component_Vexa_DirectUpgrade : Component
{
    public Label UpgradeCost = null!;

    DirectUpgradeObject? _target;

    public static Component_Vexa_DirectUpgrade? ShowOver(DirectUpgradeObject target, string template, string upgradeCost)
    {
        if (PrefabDB.Find(template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var button = made.Get<Component_Vexa_DirectUpgrade>()!;
        button._target = target;
        button.UpgradeCost.Text = upgradeCost;
        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        button.Follow();
        return button;
    }

    public void OnUpgradeClicked() => _target.Alive()?.OnUpgradeClicked();

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        if (_target.Alive()?.Node.Get<DrawnObject>() is { } thing) Node.WorldPosition = thing.PositionTopCenter;
    }
}
