namespace Nimbrook;

/// <summary>A driftland that passes by is seen in the camp's sky, with the lanterns that burn on it. When its time is over it floats away, each time the player looks, until he has taken leave of it.</summary>
static class PassingLands
{
    const int MostLanterns = 5;
    const float SecondsUntilSky = 1, SecondsToLeave = 100, FarAway = 1500, SizeFarAway = 0.3f;

    static readonly (EventArea Area, Vector3 At, float Size)[] places = [(EventArea.Event, new(-290, 270, 0), 0.55f), (EventArea.Festival, new(40, 330, 0), 0.4f)];
    static readonly Dictionary<EventArea, (Node Land, string Shows)> passing = [];

    /// <summary>The player comes home; the sky is there a little later.</summary>
    public static void Await() => Globals.Instance.WaitThenDo(SecondsUntilSky, Look, abortIfSceneChanges: true);

    public static void Look()
    {
        if (!Game.InHomeCampArea || Game.Visiting || LevelSky.Current.Alive()?.Floating is not { } sky) return;

        foreach (var (area, at, size) in places)
        {
            var gone = area.IsRunning ? null : EventReclaim.Waiting(area);
            var id = area.IsRunning ? area.Current : gone?.Id ?? EventLevelID.Undefine;
            int lanterns = gone?.Steps ?? area.Track.ReachedSteps;
            string shows = $"{id} {lanterns} {gone != null}";
            if (passing.TryGetValue(area, out var before) && before.Land && before.Land.Parent == sky)
            {
                if (before.Shows == shows) continue;
                before.Land.Destroy();
            }
            if (!EventArea.IsReal(id)) continue;

            var land = Create(id, lanterns, sky);
            (land.Position, land.Scale) = (at, new(size));
            passing[area] = (land, shows);
            if (gone == null) continue;

            Tween.Move(land, at + new Vector3(FarAway, 0, 0), SecondsToLeave).With(Ease.InQuad);
            Tween.Scale(land, new(size * SizeFarAway), SecondsToLeave).With(Ease.InQuad);
        }
    }

    static Node Create(EventLevelID id, int lanterns, Node sky)
    {
        var land = new Node("Passing land", sky);
        land.Add<EventPoster>().Show(id);
        lanterns = Math.Min(lanterns, MostLanterns);
        for (int i = 0; i < lanterns; i++)
        {
            float side = i - (lanterns - 1) / 2f;
            Assets.Get<Template>("Events/SkyLantern")!.Create(land).Position = new(side * 84, 300 - side * side * 18, 0);
        }
        return land;
    }
}
