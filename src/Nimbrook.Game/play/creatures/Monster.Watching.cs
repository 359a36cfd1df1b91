namespace Nimbrook;

// Whoever has nothing to do looks at what the player holds in his hand.
public partial class Monster
{
    const float SeesAsFar = 5, HeadTurns = 0.35f, Fade = 0.18f;     // in the world; higher or lower than this it lifts or bows its head
    const int TrackOfHead = 1;

    string look = "";                                   // the clip of its head; none: it looks where it likes

    void WatchWhatIsDragged()
    {
        var dragged = IsAtRest ? MasterObjectMover.Dragged : null;
        string wanted = dragged == null || dragged == this || Vector2.Distance(dragged.Position2D, Position2D) > SeesAsFar ? "" : (dragged.Y - Y) switch { > HeadTurns => "look_up", < -HeadTurns => "look_down", _ => "look" };
        if (wanted == look) return;

        if (look == "" || wanted == "") SetFlipTarget(wanted == "" ? null : dragged);
        look = wanted;
        if (look == "") Figure.Alive()?.Stop(TrackOfHead);
        else Figure.Alive()?.Play(look, loop: true, TrackOfHead, Fade);
    }
}
