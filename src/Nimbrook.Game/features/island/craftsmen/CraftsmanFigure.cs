namespace Nimbrook;

/// <summary>A craftsman beside the thing on which he works. It trembles under his blows, and dust flies.</summary>
public sealed class CraftsmanFigure : Component
{
    const float SecondsOfBlow = 0.9f, SecondsUntilHit = 0.45f;   // as in the clip "work"
    const float InFront = -0.05f, StandsBeside = 0.62f, Nearer = -0.1f;
    public const float Height = 0.92f;
    const int BlowsForSound = 2;

    DrawnObject thing = null!;

    /// <summary>Null, and reported, without a template.</summary>
    public static CraftsmanFigure? Beside(DrawnObject thing, string look)
    {
        if (PrefabDB.Find(look).Alive()?.Create(thing.m_root) is not { } made) return null;

        var figure = made.GetOrAdd<CraftsmanFigure>();
        figure.thing = thing;
        made.Position = new(StandsBeside * thing.Definition!.WidthInTiles, Nearer * thing.Definition.HeightInTiles, InFront);
        figure.Run(figure.Work());
        return figure;
    }

    IEnumerator<Wait> Work()
    {
        var clips = Node.Get<Clips>();
        clips.Alive()?.Play("appear");
        yield return Wait.Seconds(clips.Alive()?.Seconds("appear") ?? 0);

        clips.Alive()?.Play("work", loop: true);
        yield return Wait.Seconds(SecondsUntilHit);
        for (int blow = 0; ; blow++)
        {
            if (thing.Idle) BrevinTween.PunchScale(thing, "Blow", 0.3f, 0.05f, -0.06f);
            Globals.CreateFromPrefabAt(PrefabDB.Find("ParticleSystem_DemonIsland_WorkerSmoke"), thing.DrawnObjectPosition with { Z = thing.Z - 0.5f });
            if (blow % BlowsForSound == 0 && thing.IsInView) AudioPlayer.PlaySound("worker_dig");
            yield return Wait.Seconds(SecondsOfBlow);
        }
    }

    public void Leave()
    {
        StopRoutines();
        var clips = Node.Get<Clips>();
        clips.Alive()?.Play("disappear");
        Node.Attach(null);                              // the thing may be gone sooner
        Node.Destroy(afterSeconds: clips.Alive()?.Seconds("disappear") ?? 0);
    }
}
