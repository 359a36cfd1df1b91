namespace Nimbrook;

/// <summary>Where stars fall, nothing comes in bubbles: it crosses the sky with a tail, and lies on the land once it was caught. Such a place has the template "Stars/" with its id.</summary>
public sealed class FallingStar : Component
{
    const float AboveScreen = 1.06f;                    // where it begins, as a share of its height

    static readonly RangeF fromLeft = new(0.5f, 1.2f);
    static readonly Vector2 way = Vector2.Normalize(new(-5, -3));

    DrawnObject? star;                                  // none in the gallery
    float speed;

    static string LookHere => $"Stars/{Game.CurrentLevelID}";

    public static bool FallHere => Assets.Has<Template>(LookHere);

    public static void Follow(DrawnObject star, float speed)
    {
        star.IsPassing = true;
        star.Node.Get<Sprite>()!.Color = Color.White with { A = 0 };
        var start = Camera.Main!.ToWorld(new(fromLeft.Random() * Screen.Width, AboveScreen * Screen.Height));
        star.SetRootPosition(start.X, start.Y);
        var falling = Assets.Get<Template>(LookHere)!.Create(star.Node).Get<FallingStar>()!;
        (falling.star, falling.speed) = (star, speed);
    }

    protected override void OnFrame()
    {
        if (!star || Game.IsSimulationPaused() || !star!.Idle) return;

        star.MoveRootPositionAtSpeedInDirection(way, speed);
        if (star.Y < Board.Instance.m_bounds.Min.Y) star.DestroyDrawnObject(star.m_deathReason);
    }
}
