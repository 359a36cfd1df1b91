namespace Nimbrook;

/// <summary>Rewards that are earned away from home and wait there for the player.</summary>
public static partial class SaveLoad
{
    static readonly List<SaveData_DrawnObject> unsaved = [];

    /// <summary>The names of all things that lie in the camp when the player comes home.</summary>
    public static IEnumerable<string> WaitingAtHome =>
    [
        .. (QmSaveLoad.LoadBringHomeData()?.m_drawnObjectsData ?? []).Select(static gift => gift.m_prefabName ?? ""),
        .. GoodsShipManager.Instance.AllShipDataList.SelectMany(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataDict.SelectMany(static entry => Enumerable.Repeat(entry.Key.prefabName, entry.Value)) ?? []),
    ];

    /// <summary>Adds a new object of that template.</summary>
    public static async void AddItemToSavedBringHomeRewards(string prefabName, BringHomeFromType fromType)
    {
        if (!MatchObjectDefinition.TryGetValue(prefabName, out var definition)) { Log.Error("no definition for the reward " + prefabName); return; }

        try { if (await DrawnObject.Create_SaveData(definition) is { } reward) AddItemToSavedBringHomeRewards(reward, fromType); }
        catch (Exception error) { Log.Error(error, $"the reward {prefabName} is lost:"); }
    }

    public static void AddItemToSavedBringHomeRewards(ShipCollectData thing)
    {
        if (DrawnObject.RecordOfNew(MatchObjectDefinition.GetDefinition(thing.prefabName)!) is not { } reward) return;

        reward.m_onTapCostPaid = thing.onTapCostPaid;
        AddItemToSavedBringHomeRewards(reward, BringHomeFromType.Level);
    }

    /// <summary>While saving is blocked the reward waits for the next save.</summary>
    public static void AddItemToSavedBringHomeRewards(SaveData_DrawnObject reward, BringHomeFromType fromType)
    {
        unsaved.Add(reward);
        App.Settings.OnTakenBack(() => unsaved.Remove(reward));
        QmSaveLoad.Save(new Dictionary<string, object>(), forceUpload: false, fullCondition: true);
    }

    /// <summary>They belonged to a player whose saves are gone or replaced.</summary>
    internal static void ForgetUnsaved()
    {
        unsaved.Clear();
        LocalSaveManager.ForgetWaiting();
    }

    /// <summary>Called within each save. Null when nothing new waits.</summary>
    internal static SaveData_BringHome? TakeUnsaved()
    {
        if (unsaved.Count == 0) return null;

        var record = QmSaveLoad.LoadBringHomeData() ?? new SaveData_BringHome();
        var taken = unsaved.ToArray();
        record.m_drawnObjectsData.AddRange(taken);
        unsaved.Clear();
        App.Settings.OnTakenBack(() => unsaved.AddRange(taken));
        return record;
    }

    /// <summary>What still waits when the camp is saved with those that lie there. Null when nothing changes.</summary>
    internal static SaveData_BringHome? WithoutLanded(HashSet<ulong> landed)
    {
        if (landed.Count == 0 || QmSaveLoad.LoadBringHomeData() is not { } record) return null;
        return record.m_drawnObjectsData.RemoveAll(reward => landed.Contains(reward.m_guid)) > 0 ? record : null;
    }
}
