namespace Nimbrook;

// Whoever has nothing to do looks at what the player holds in his hand, or after what rises into the sky.
public partial class Monster
{
    const float SeesAsFar = 5, HeadTurns = 0.35f, Fade = 0.18f;     // in the world; higher or lower than this it lifts or bows its head
    const int TrackOfHead = 1;

    string look = "";                                   // the clip of its head; none: it looks where it likes

    /// <summary>Everybody has seen it.</summary>
    public static Node? Rising;

    Node? Watched => !IsAtRest ? null
        : MasterObjectMover.Dragged is not { } dragged ? Rising.Alive()
        : dragged != this && Vector2.Distance(dragged.Position2D, Position2D) <= SeesAsFar ? dragged.Node : null;

    void Watch()
    {
        var watched = Watched;
        string wanted = watched == null ? "" : (watched.WorldPosition.Y - Y) switch { > HeadTurns => "look_up", < -HeadTurns => "look_down", _ => "look" };
        if (wanted == look) return;

        if (look == "" || wanted == "") TurnTo(watched);
        look = wanted;
        if (look == "") Figure.Alive()?.Stop(TrackOfHead);
        else Figure.Alive()?.Play(look, loop: true, TrackOfHead, Fade);
    }
}
