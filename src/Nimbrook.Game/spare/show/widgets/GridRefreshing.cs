namespace Nimbrook;

/// <summary>Arranges the grid on its node each time that is shown.</summary>
public sealed class UIPanel_UIGridRefresh : Component
{
    protected override void OnShown() => Node.Get<Grid>().Alive()?.Arrange();
}

/// <summary>On an item that comes and goes: the others close up.</summary>
public sealed class RePositionUIGridWhenStateChanged : Component
{
    public Grid? grid;                          // without one, that of the parent

    protected override void OnCreated() => grid = grid.Alive() ?? Node.Parent.Alive()?.Get<Grid>();
    protected override void OnShown() => grid.Alive()?.Arrange();
    protected override void OnHidden() => grid.Alive()?.Arrange();
}
