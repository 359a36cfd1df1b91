using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Tests;

/// <summary>Lives on the Far Shore as a busy player does: takes and merges all there is, keeps the craftsmen at work, and lifts mist as soon as it can be lifted.</summary>
sealed class Settler(GameHost game)
{
    const int MostDeeds = 150, RoomForLoot = 5, RoomForChest = 8;
    const float SecondsOfWork = 3.2f;

    readonly Newcomer newcomer = new(game);
    bool isLeaving;

    /// <summary>Does what he has found to do. By itself it only waits for its end.</summary>
    public Action<string, Action>? Does;

    /// <summary>Until nothing is left to do before somebody has ended his work.</summary>
    public void Play()
    {
        for (int deeds = 0; deeds < MostDeeds && (Listen() || Act()); deeds++) { }
    }

    /// <summary>For some hours: nobody stands about.</summary>
    public void Leave()
    {
        isLeaving = true;
        while (Deed("work", Work())) { }
        isLeaving = false;
    }

    bool Act() => Deed("loot", TakeLoot()) || Deed("chest", OpenChest()) || Deed("merge", Merge()) || Deed("horn", Tap(CategoryID.mana)) || Deed("vigour", Drink())
        || Deed("mist", LiftMist()) || Deed("task", TakeGift()) || Deed("piece", Feed()) || Deed("work", Work());

    bool Deed(string name, Action? deed)
    {
        if (deed == null) return false;

        if (Does != null) Does(name, deed);
        else deed();
        game.Seconds(0.3f);
        return true;
    }

    /// <summary>Wick first, then whatever lies over the board.</summary>
    bool Listen()
    {
        var lessons = UI_TutorManager.Instance;
        if (lessons.IsTutoring() || TomeTip.IsShowing) newcomer.Play();
        else if (UIManager.HasUI()) UIManager.Instance.GetLastShowingUI().Alive()?.ClickCloseBtnEvent();
        else return false;

        game.Seconds(0.5f);
        return true;
    }

    static IEnumerable<DrawnObject> Things => DrawnObject.GetAllDrawnObjects().Where(static thing => thing is { Dead: false, InFog: false, Isolated: false, IsDying: false, m_metaCell: not null });
    static int Room => Board.Instance.EmptyLivingCells.Count;

    static Action? Tap(CategoryID kind) => Things.FirstOrDefault(thing => thing.HasCategory(kind)) is { } found ? found.Tapped : null;

    static Action? TakeLoot() => Room > RoomForLoot && Things.FirstOrDefault(static thing => thing.HasShowLoot) is { } full ? full.Tapped : null;

    static Action? OpenChest() => Room > RoomForChest && Things.FirstOrDefault(static thing => thing.HasCategory(CategoryID.chest) && !thing.HasCustomLoot) is { } chest ? () =>
    {
        ChestDefinition.OpenChestByTap(chest);
        IslandLoot.Drop(chest);
    } : null;

    Action? Merge() => DrawnObject.DrawnObjectLists.Any(static kind => kind is { Key: { MatchRecipe: not null, RequiresCellPlacement: true }, Value.Count: > 2 } && MergeMove.ToMerge(kind.Key.PrefabName) != null)
        ? () => newcomer.Merge()
        : null;

    static Action? Drink() => Currencies.IslandEnergy < 30 && Things.FirstOrDefault(static thing => thing.GetPrefabName is "DI_Item_Vigor_1" or "DI_Item_Vigor_2") is { } drink ? drink.Tapped : null;

    static Action? LiftMist() =>
        Board.Instance.m_fogMap!.FogAreas.Values.Select(static area => area.Key).OfType<ShoreMist>().FirstOrDefault(static mist => mist is { CanLift: true }) is { } mist ? mist.LiftWithHorns : null;

    static Action? TakeGift() => GoalManager.StarGoals.FindIndex(static goal => goal.Complete) is >= 0 and var task ? () => InLevel_UIEventHandler.Instance.OnNextQuestClick(task, ignoreIncomplete: false) : null;

    /// <summary>The last step before a castle goes into its site, and later into the castle.</summary>
    static Action? Feed() =>
        Things.Select(static thing => (thing, At: CastleFor(thing))).FirstOrDefault(static piece => piece.At != null) is { thing: { } piece, At: { } castle }
            ? () => castle.CollectSource(piece)
            : null;

    static Workplace? CastleFor(DrawnObject thing) =>
        BuildObject.TryCollectSource(thing.GetPrefabName!) is { IsCanSourceCollect: true } site ? site
        : CastleObject.CanFeedingCastleUp(thing) is { IsUpLevel: true, Definition: { } kind } castle && kind.ChainObj!.GetPreNotNullBegin(kind) == thing.Definition ? castle : null;

    /// <summary>One craftsman clears and digs while the others build. Without vigour all of them build, and before a long pause they begin what lasts longest.</summary>
    Action? Work()
    {
        int free = Worker.Workers.Count(static one => one.IsIdle), vigour = Currencies.IslandEnergy;
        if (free == 0) return null;

        var places = Things.OfType<Workplace>().Where(static place => place.NextWork != "").ToList();
        bool isRoom = Room > RoomForLoot, hasMine = places.Exists(static place => place is MineObject { IsWaiting: false });
        var building = places.Where(static place => place is MineObject { IsWaiting: true } or BuildObject)
            .OrderBy(place => isLeaving ? -place.GetDelay() : place is not MineObject ? place.GetDelay() : hasMine ? int.MaxValue : 0);
        var digging = places.Where(place => place switch
        {
            CastleObject castle => vigour >= castle.GetPieceDefinition()!.Price!.num,
            MineObject mine => isRoom && !mine.IsWaiting && vigour >= mine.MineEnergyCost,
            ObstacleObject rock => vigour >= rock.NextPrice!.num,
            _ => false,
        }).OrderBy(static place => place switch { CastleObject => 0, MineObject => 1, ObstacleObject rock => 1 + rock.StepsLeft, _ => 9 });
        var place = (isLeaving || free > 1 ? building.Concat(digging) : digging.Concat(building)).FirstOrDefault();
        if (place == null) return null;

        return () =>
        {
            place.DoNextWork();
            if (place.GetDelay() < SecondsOfWork) game.Seconds(SecondsOfWork);
        };
    }
}
