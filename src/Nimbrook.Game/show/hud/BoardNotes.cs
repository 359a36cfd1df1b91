namespace Nimbrook;

/// <summary>What a feature adds to the board behind "Today": a note for each thing that there is to do. It is put below the page of today, and its button says <see cref="Shelf.Board"/>.</summary>
public abstract class BoardNotes : Component
{
    /// <summary>They are others than those that hang there.</summary>
    public abstract bool HaveChanged { get; }

    /// <summary>Answers the new notes. The board takes them down again.</summary>
    public abstract IEnumerable<Node> HangOn(Node board);
}
