namespace Nimbrook;

/// <summary>A tab at the side of the board, with the number of features that have something to give.</summary>
public sealed class UI_BoardTab : Component
{
    const float StepForward = 8;                       // the chosen tab looks out further

    // from the template
    public Shelf shelf;
    public Image plate = null!;
    public Node pip = null!;
    public Label pipCount = null!;

    float? place;

    public void Event_Tapped() => Node.Above<UIPanel_DailyTask>()!.Turn(shelf);

    public void Choose(bool isChosen)
    {
        place ??= Node.Position.X;
        Node.Position = Node.Position with { X = place.Value + (isChosen ? StepForward : 0) };
        plate.PictureName = isChosen ? "tab_side_on" : "tab_side_off";
        int gifts = isChosen ? 0 : shelf == Shelf.Today ? UIPanel_MainPanel.GiftsOn(Shelf.Today, Shelf.Board) : UIPanel_MainPanel.GiftsOn(shelf);
        pip.IsOn = gifts > 0;
        pipCount.Text = gifts.ToString();
    }
}
