namespace Nimbrook;

/// <summary>The tab of a breed.</summary>
public sealed class ElvesBookTabView : Component
{
    public Image head = null!;
    public Node closed = null!, open = null!, newBadge = null!, mergeIndicator = null!, here = null!;
    public Label itemCount = null!, dpAmount = null!;   // how many live here, and their Glow together

    public void Show(ElvesBreed breed, bool isOpen, Action<ElvesBreed> tapped)
    {
        bool isDiscovered = ElvesBook.IsDiscovered(breed);
        (closed.IsOn, open.IsOn) = (!isOpen, isOpen);
        head.PictureName = breed.Head;
        Silhouette.Set(head.Node, !isDiscovered);
        newBadge.IsOn = isDiscovered && !ElvesBook.IsSeen(breed);
        mergeIndicator.IsOn = !newBadge.IsOn && breed.Ages.Exists(static kind => ElvesBook.MergeSize(kind) > 0);
        int count = isDiscovered ? breed.Ages.Sum(ElvesBook.CountOf) : 0;
        here.IsOn = count > 0;
        (itemCount.Text, dpAmount.Text) = ($"×{count}", $"{breed.Ages.Sum(static kind => ElvesBook.CountOf(kind) * kind.DragonPower)}");
        Node.On().Tapped = _ => tapped(breed);
    }
}
