namespace Nimbrook;

/// <summary>Knows on which driftland with a game of its own the player is.</summary>
public static class FFEventManager
{
    const string FFEvent_SpTutorStateKey = "FFEvent_SpTutorStateKey";

    static readonly InLevelEvent[] events = [BeautyEventManager.Instance, PharaohEventManager.Instance];

    /// <summary>By the name of the land. No number is one.</summary>
    public static EventLevelID curEnterEventID =>
        Game.CurrentLevelID is { } level
            && level.StartsWith(EventArea.LevelPrefix, StringComparison.Ordinal)
            && level[EventArea.LevelPrefix.Length..] is var name
            && !int.TryParse(name, out _)
            && Enum.TryParse(name, ignoreCase: true, out EventLevelID id)
            ? id
            : EventLevelID.NONE;

    /// <summary>Null everywhere else.</summary>
    public static InLevelEvent? Here => Array.Find(events, static one => one.Id == curEnterEventID);

    public static void InitSpecEventData()
    {
        foreach (var one in events) one.InitData();
    }

    /// <summary>On the first visit: then its rules and packs wait.</summary>
    public static bool ShouldPopupSpEventTutor() => Here is { } here && !GetSpTutorState(here.Id);

    public static void RunSpEventTutor()
    {
        if (!ShouldPopupSpEventTutor()) return;

        SetSpTutorState(Here!.Id, true);
        UI_TutorManager.Instance.RunTutorWithName($"Tip_Event_{Here.Id}");
    }

    public static bool GetSpTutorState(EventLevelID levelID) => LocalSaveManager.GetBool(FFEvent_SpTutorStateKey + levelID, false);
    public static void SetSpTutorState(EventLevelID levelID, bool state) => LocalSaveManager.SetBool(FFEvent_SpTutorStateKey + levelID, state);

    public static void ResetEventData(EventLevelID land) => Array.Find(events, one => one.Id == land)?.ResetEventRecord();

    /// <summary>What is tapped counts here; brought to the camp it is worth a coin.</summary>
    internal static bool Count(DrawnObject thing, InLevelEvent one)
    {
        bool isHome = Game.InAHomeArea;
        if (!isHome && Here != one)
        {
            thing.ShakeHead("Event/OnlyThere");
            return false;
        }

        int points = (int)thing.Strength;
        var (place, look) = (thing.Position3D, PrefabDB.PictureOf(thing.Definition!.PrefabName));
        if (!thing.TrySetToSetToDying(DeathReasonID.Tapped)) return false;

        if (isHome) Currencies.Credit(CurrencyID.Emblems, 1, true, "");
        else
        {
            one.AddPoint(points);
            FloatingText.CreateInfoText($"+{points}", InfoTextColorID.Yellow, thing);
            one.Fly(look, place);
        }
        return true;
    }
}
