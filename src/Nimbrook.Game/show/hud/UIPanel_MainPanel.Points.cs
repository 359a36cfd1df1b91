namespace Nimbrook;

// What happens on the land counts for something that lies behind a door, such as "Today": the player sees a small point go there.
public sealed partial class UIPanel_MainPanel
{
    const float Bounce = 0.08f, SecondsOfBounce = 0.5f, SecondsOfPlaying = 3;

    sealed record Point(UICollectEffectType Look, DrawnObject Thing, int Number);

    static readonly Dictionary<Node, Point> points = [];        // of this frame, by their doors

    /// <summary>A merge may count for several things behind one door: the greatest number speaks for all. What brooklings do alone counts quietly.</summary>
    /// <param name="button">Of what it counts for.</param>
    public static void ShowPoint(string button, UICollectEffectType look, DrawnObject thing, int number)
    {
        if (Lessons.HasRested(SecondsOfPlaying) || Current.Alive()?.DoorTo(button) is not { IsShown: true } door || points.TryGetValue(door, out var other) && other.Number >= number) return;

        if (points.Count == 0) SendPoints().Forget();
        points[door] = new(look, thing, number);
    }

    /// <summary>Its own button, or the door to the shelf on which it lies.</summary>
    public Node? WayTo(string name) => Button(name) is { IsOn: true } own ? own : DoorTo(name);

    Node? DoorTo(string name) => Game.Instance.Alive()?.CurrentLevel?.Data is { HasShelves: true } place
        && Array.Find(all, button => button.Name == name) is { } wanted && wanted.IsIn(place)
        && Array.Find(all, door => door.Shelves.Contains(wanted.Shelf) && door.IsIn(place)) is { } way ? Button(way.Name) : null;

    static async Task SendPoints()
    {
        await Wait.FrameEnd;
        foreach (var (door, point) in points)
            if (door && point.Thing)
                UICollectEffect.StartPlay(point.Look, $"+{point.Number}", new(GuiManager.GetUIPositionOfWorld(Globals.Vec2(point.Thing.DrawnCenter)), 0), door.WorldPosition, () =>
                {
                    if (door && Tween.Count(door) == 0) Tween.PunchScale(door, new(Bounce, Bounce, 0), SecondsOfBounce);
                });
        points.Clear();
    }
}
