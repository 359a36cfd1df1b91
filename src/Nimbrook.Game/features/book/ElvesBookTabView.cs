namespace Nimbrook;

/// <summary>The tab of a breed.</summary>
public sealed class ElvesBookTabView : Component
{
    public Image head = null!;
    public Node closed = null!, open = null!, newBadge = null!, mergeIndicator = null!;

    public void Show(ElvesBreed breed, bool isOpen, Action<ElvesBreed> tapped)
    {
        bool isDiscovered = ElvesBook.IsDiscovered(breed);
        (closed.IsOn, open.IsOn) = (!isOpen, isOpen);
        head.PictureName = breed.Head;
        Silhouette.Set(head.Node, !isDiscovered);
        newBadge.IsOn = isDiscovered && !ElvesBook.IsSeen(breed);
        mergeIndicator.IsOn = !newBadge.IsOn && breed.Ages.Exists(static kind => ElvesBook.MergeSize(kind) > 0);
        Node.On().Tapped = _ => tapped(breed);
    }
}
