namespace Nimbrook;

public sealed partial class Board
{
    /// <summary>The cell's dead land, added when it has none yet.</summary>
    public Component_FilledWithDeath? AddDeathComponentToCell(Cell cell) => NotBuilt.Yet<Component_FilledWithDeath?>("dead land", null);
}
