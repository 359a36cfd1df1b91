using CorvaneGames.Nimbrook.Goals;
using static Nimbrook.QmCurrencyManager;

namespace Nimbrook;

// Points and gifts lie in the player's record, which is saved together with the camp: what brought a point and what came of it are one step.
public static partial class QmEventManager
{
    const int MostVoices = 5;

    static Vector2? lastPlace;                          // where the points came from that were counted last

    public static void Listen()
    {
        GameActionHandler.OnAction -= OnGameAction;
        GameActionHandler.OnAction += OnGameAction;
    }

    /// <summary>It comes in the middle of merges, and only counts.</summary>
    static void OnGameAction(GameActionTypeID action, DrawnObject thing)
    {
        if (eventDefinition?.Data.action_reward is not { } reward || reward.Action != action || !IsPlayed) return;
        if (thing.Definition is not { } kind || reward.PointsFor(kind) is not (> 0 and var points)) return;

        RecieveEventCurrency(points, Globals.Vec2(thing.DrawnCenter));
        FloatingText.CreateEventCurrencyAtLocation(thing.PositionTopCenter, points);
        FloatingText.MuteFor(1);
        Component_Vexa_EventBar.FlyFrom(thing);
    }

    /// <summary>Where nobody can count them now they wait, but not too many.</summary>
    public static bool HasRoomFor(int points) => IsCounting || QmCurrencyManager.HasRoomFor(QmCurrencyId.EventCurrency, points);

    static bool IsCounting => State == CampEventState.Live && Record != null;

    public static void RecieveEventCurrency(int amount, Vector2? from = null)
    {
        if (!IsCounting || Record is not { } record)
        {
            TryAdjustCurrency(QmCurrencyId.EventCurrency, amount);
            return;
        }

        AddPoints(record, amount + GetCurrencyValue(QmCurrencyId.EventCurrency));
        SetCurrency(QmCurrencyId.EventCurrency, 0);
        record.m_hasUserStartedEvent = true;
        lastPlace = from;
    }

    internal static void AddPoints(SaveData_Event record, int points)
    {
        record.m_eventProgress += points;
        Changes++;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    /// <summary>All that is reached and was not given yet, of events that are over, too. It lies in the camp in the step that counts it as given.</summary>
    public static void GiveReached()
    {
        if (!IsAtHome) return;

        foreach (var record in userEventData)
        {
            int reached = ProgressOf(record).level;
            if (record.m_rewardsGiven >= reached) continue;

            while (record.m_rewardsGiven < reached) Give(record, record.m_rewardIds[record.m_rewardsGiven++]);
            Sing(reached);
        }
    }

    static void Give(SaveData_Event record, string gift)
    {
        Changes++;
        Game.Instance.SaveLevelOrCamp(0, force: false);
        if (!MatchObjectDefinition.TryGetValue(gift, out var kind)) { Log.Error($"the event {record.m_eventId} gives \"{gift}\", which is nothing"); return; }

        DrawnObject.CreateAtPointAndSwoopToFreeCell(gift, lastPlace
            ?? Globals.Vec2(CameraManager.ScreenCenterWorldCoords), particlesPrefab: PrefabDB
                .Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true).Forget();
        Component_Vexa_EventBar.Celebrate(kind);
    }

    /// <summary>The same short song, with one voice for each gift.</summary>
    public static void Sing(int voices)
    {
        if (voices > 0) AudioPlayer.PlaySound($"SFX_Song_{Math.Min(voices, MostVoices)}");
    }

    public static QmEventProgress ProgressOf(SaveData_Event? record) => record == null ? default : QmEventProgress.Of(record.m_rewardProgressThresholds, record.m_eventProgress);
}
