namespace Nimbrook.Bench;

/// <summary>What can be done on the Far Shore, one thing after the other: nothing lies about full, no craftsman stands idle, and mist is lifted as soon as there are horns for it.</summary>
static class Shore
{
    const int LeastRoom = 5;

    static IEnumerable<DrawnObject> Things => DrawnObject.GetAllDrawnObjects().Where(static thing => thing is { Dead: false, InFog: false, Isolated: false, IsDying: false, m_metaCell: not null });

    /// <summary>False when only merging is left.</summary>
    public static bool DoNext() => Do(FullThing()) || Do(Mist()) || Do(Piece()) || Do(Work());

    static bool Do(Action? deed)
    {
        deed?.Invoke();
        return deed != null;
    }

    static Action? FullThing() => Board.Instance.EmptyLivingCells.Count > LeastRoom && Things.FirstOrDefault(static thing => thing.HasCustomLoot || thing.HasCategory(CategoryID.mana)) is { } full ? full.Tapped : null;

    static Action? Mist() => Board.Instance.m_fogMap!.FogAreas.Values.Select(static area => area.Key).OfType<ShoreMist>().FirstOrDefault(static mist => mist is { CanLift: true }) is { } mist ? mist.LiftWithHorns : null;

    /// <summary>The last step before a castle goes into its site, and later into the castle.</summary>
    static Action? Piece() => Things.Select(static thing => (thing, At: CastleFor(thing))).FirstOrDefault(static piece => piece.At != null) is { thing: { } piece, At: { } castle } ? () => castle.CollectSource(piece) : null;

    static Workplace? CastleFor(DrawnObject thing) =>
        BuildObject.TryCollectSource(thing.GetPrefabName!) is { IsCanSourceCollect: true } site ? site
        : CastleObject.CanFeedingCastleUp(thing) is { IsUpLevel: true, Definition: { } kind } castle && kind.ChainObj!.GetPreNotNullBegin(kind) == thing.Definition ? castle : null;

    /// <summary>What is done soonest comes first.</summary>
    static Action? Work()
    {
        int vigour = Currencies.IslandEnergy;
        bool hasRoom = Board.Instance.EmptyLivingCells.Count > LeastRoom;
        if (!Worker.Workers.Any(static one => one.IsIdle)) return null;

        return Things.OfType<Workplace>().Where(place => place.NextWork != "" && place switch
        {
            CastleObject castle => vigour >= castle.GetPieceDefinition()!.Price!.num,
            MineObject mine => mine.IsWaiting || hasRoom && vigour >= mine.MineEnergyCost,
            ObstacleObject rock => vigour >= rock.NextPrice!.num,
            _ => true,
        }).OrderBy(static place => place.GetDelay()).FirstOrDefault() is { } place ? place.DoNextWork : null;
    }
}
