namespace Nimbrook;

/// <summary>The lanterns of a driftland: each that is lit rises from among the festlings, and from then on it hangs in the sky around the land.</summary>
static class SkyLanterns
{
    const float SecondsUntilFar = 4, SecondsToArrive = 6, Below = 320;
    const int MostAtFeast = 12;
    const float SecondsBetween = 0.22f, SizeAtFeast = 1.5f;

    // Beside the land, above it and below; the larger ones are nearer.
    static readonly (int X, int Y, float Size)[] places =
        [(-800, 190, 1), (790, 250, 0.9f), (-590, 330, 0.7f), (860, -190, 1.05f), (-870, -150, 0.85f), (560, 370, 0.65f), (-690, -390, 1.1f), (690, -410, 0.95f), (-260, 400, 0.6f), (240, 410, 0.55f)];

    static readonly List<Node> hanging = [];

    /// <param name="isSeen">The last of them is just being lit.</param>
    public static void Show(int lit, bool isSeen)
    {
        if (LevelSky.Current.Alive()?.Floating is not { } sky) return;

        hanging.RemoveAll(lantern => !lantern || lantern.Parent != sky);
        for (int i = hanging.Count; i < Math.Min(lit, places.Length); i++)
        {
            var (x, y, size) = places[i];
            var lantern = Assets.Get<Template>("Events/SkyLantern")!.Create(sky);
            (lantern.Position, lantern.Scale) = (new(x, y, 0), new(size));
            hanging.Add(lantern);
            if (!isSeen) continue;

            var picture = lantern.Get<Widget>()!;
            lantern.Position -= new Vector3(0, Below, 0);
            picture.Alpha = 0;
            Tween.Fade(picture, 1, SecondsToArrive / 2).After(SecondsUntilFar);
            Tween.Move(lantern, new(x, y, 0), SecondsToArrive).With(Ease.OutQuad).After(SecondsUntilFar);
        }
        if (isSeen) Rise(1, size: 1);
    }

    /// <summary>The last one burns: everybody lets one rise.</summary>
    public static void Feast() => Rise(MostAtFeast, SizeAtFeast);

    /// <summary>From those who stand nearest to the middle of the view.</summary>
    static void Rise(int number, float size)
    {
        var middle = CameraManager.ScreenCenterWorldCoords;
        var festlings = Monster.ActiveMonsters.OrderBy(festling => Vector2.Distance(festling.Position2D, Globals.Vec2(middle))).Take(number).ToList();
        if (festlings.Count == 0) RiseFrom(middle, size);
        for (int i = 0; i < festlings.Count; i++)
        {
            var festling = festlings[i];
            Globals.Instance.WaitThenDo(i * SecondsBetween, () => { if (festling) RiseFrom(festling.Node.WorldPosition, size); }, abortIfSceneChanges: true);
        }
    }

    static void RiseFrom(Vector3 place, float size)
    {
        var lantern = Assets.Get<Template>("Events/RisingLantern")!.Create();
        (lantern.WorldPosition, lantern.Scale) = (place, new(size));
        Monster.Rising = lantern.Child("Body");
    }
}
