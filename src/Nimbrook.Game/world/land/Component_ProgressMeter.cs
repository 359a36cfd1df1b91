namespace Nimbrook;

/// <summary>Keeps a bar over something in the world. Sits on what the bar belongs to and ends with it.</summary>
public sealed class Component_ProgressMeter : Component
{
    const float PixelsInAUnit = 240, AboveHeight = 0.3f, InFront = 1;

    public Node? ProgressBar;
    public Slider? ProgressBarSlider;
    public Label? OptionalLabel;                        // the first below the bar, when asked for

    Node follows = null!;
    float height;

    /// <summary>False when there is no such bar.</summary>
    public bool Init(Node positionRelativeTo, string barPrefabName, float verticalDisplacement, bool searchForLabelToUpdate)
    {
        if (PrefabDB.Find(barPrefabName).Alive()?.Create(Board.InWorldUIRoot) is not { } bar) return false;

        (follows, height, ProgressBar) = (positionRelativeTo, verticalDisplacement + AboveHeight, bar);
        bar.Scale = new(1 / PixelsInAUnit, 1 / PixelsInAUnit, 1);
        ProgressBarSlider = bar.Below<Slider>();
        if (searchForLabelToUpdate) OptionalLabel = bar.Below<Label>();
        UpdatePosition();
        return true;
    }

    void UpdatePosition()
    {
        var place = follows.WorldPosition + new Vector3(0, height, -InFront);
        if (ProgressBar!.WorldPosition != place) ProgressBar.WorldPosition = place;
    }

    protected override void OnLateFrame()
    {
        if (ProgressBar && follows) UpdatePosition();
    }

    public void DetachProgressBar() => Destroy();
    protected override void OnDestroyed() => ProgressBar.Alive()?.Destroy();
}
