namespace Nimbrook;

/// <summary>On a text that scrolls: an arrow at its lower right corner says so until the end is seen.</summary>
public sealed class MoreWords : Component
{
    const string Template = "Styles/MoreWords";
    const float NearlyAll = 0.97f;

    ScrollView words = null!;
    Panel window = null!;
    Node? arrow;

    protected override void OnStarted() => (words, window) = (Node.Get<ScrollView>()!, Node.Get<Panel>()!);

    protected override void OnLateFrame()
    {
        bool isMore = words.Content.Size.Y > window.Size.Y + 1 && words.Offset.Y < NearlyAll;
        if (isMore && !arrow) arrow = PrefabDB.Find(Template).Alive()?.Create(Node.Parent!);
        if (arrow.Alive() is not { } shown) return;

        shown.IsOn = isMore;
        shown.WorldPosition = new(window.WorldCorners[3], 0);
    }
}
