namespace Nimbrook;

/// <summary>A tab at the side of the board, with the number of things to take behind it.</summary>
public sealed class UI_BoardTab : Component
{
    const float StepForward = 8;                       // the chosen tab looks out further
    const float Height = 138;

    // from the template
    public Shelf shelf;
    public Image plate = null!;
    public Node pip = null!;
    public Label pipCount = null!;

    Vector3? place;

    public bool IsChosen { get; private set; }

    /// <summary>So much can be taken on its page.</summary>
    public int Waiting => UIPanel_Today.WaitingOn(shelf);

    public void Event_Tapped() => Node.Above<UIPanel_Today>()!.Turn(shelf);

    /// <param name="hiddenAbove">So many tabs above it have nothing behind them; it moves up.</param>
    public void Choose(bool isChosen, int hiddenAbove)
    {
        IsChosen = isChosen;
        place ??= Node.Position;
        Node.Position = place.Value + new Vector3(isChosen ? StepForward : 0, hiddenAbove * Height, 0);
        plate.PictureName = isChosen ? "tab_side_on" : "tab_side_off";
        pip.IsOn = !isChosen && Waiting > 0;
        pipCount.Text = $"{Waiting}";
    }
}
