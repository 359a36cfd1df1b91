namespace Nimbrook;

/// <summary>A tab at the side of the board, with the number of things to take behind it.</summary>
public sealed class UI_BoardTab : Component
{
    const float StepForward = 8;                       // the chosen tab looks out further

    // from the template
    public Shelf shelf;
    public Image plate = null!;
    public Node pip = null!;
    public Label pipCount = null!;

    float? place;

    public bool IsChosen { get; private set; }

    /// <summary>So much can be taken on its page.</summary>
    public int Waiting => shelf == Shelf.Today ? UIPanel_MainPanel.GiftsOn(Shelf.Today) + DailyTaskSystem.Instance.Waiting : UIPanel_MainPanel.GiftsOn(shelf);

    public void Event_Tapped() => Node.Above<UIPanel_DailyTask>()!.Turn(shelf);

    public void Choose(bool isChosen)
    {
        IsChosen = isChosen;
        place ??= Node.Position.X;
        Node.Position = Node.Position with { X = place.Value + (isChosen ? StepForward : 0) };
        plate.PictureName = isChosen ? "tab_side_on" : "tab_side_off";
        pip.IsOn = !isChosen && Waiting > 0;
        pipCount.Text = $"{Waiting}";
    }
}
