using Keys = Nimbrook.SyncData_LevelWin.Keys;

namespace Nimbrook;

/// <summary>One reward that can be taken home from a won level.</summary>
/// <param name="FirstName">Of somebody who has lived there; null for all others.</param>
public sealed record TakeHomeOffer(int Slot, string PrefabName, int Count, bool Free, int Price, bool Taken, string? FirstName = null);

/// <summary>
/// A victory that is not over yet. It is written at each step, together with all that the step changed, so that a program that was stopped
/// goes on there, with nothing missing and nothing given twice. It stays on this device.
/// </summary>
public sealed class LevelWin : ISyncObject
{
    public const string Key = "LK_levelWin";

    public string LevelId = "";
    public int WinNumber;                                   // of this level, from 1
    public List<TakeHomeOffer> Offers = [];                 // drawn once
    public bool MenuDone;                                   // the choice is over
    public int Points;                                      // with those of the healing, once there is a choice

    /// <summary>Null when this level has no victory to go on with.</summary>
    public static LevelWin? Load(string levelId) => QmSaveLoad.Load<LevelWin>(Key) is { } win && win.LevelId == levelId ? win : null;

    /// <summary>Writes it with what belongs to the player.</summary>
    public void Save()
    {
        var records = QmSaveLoad.MakeEssentials();
        records[Key] = Copy();
        QmSaveLoad.SaveTogether(records);
    }

    /// <summary>The reward is in a ship for home, or in the room of chests, and paid for, when this returns true.</summary>
    public bool TryTake(int slot)
    {
        int index = Offers.FindIndex(offer => offer.Slot == slot);
        if (index < 0 || MenuDone || Offers[index] is not { Taken: false } offer) return false;

        if (!offer.Free)
        {
            bool isChallenge = LevelDataManager.LevelData.TryGetValue(LevelId, out var level) && level.IsChallenge;
            return Trade.Pay(CurrencyID.Premium, offer.Price, isChallenge ? GemSpendTo.LevelDoubleReward : GemSpendTo.BringHomeReward, Take);
        }

        App.Settings.Transaction(Take);
        return true;

        void Take()
        {
            Offers[index] = offer with { Taken = true };
            App.Settings.OnTakenBack(() => Offers[index] = offer);
            bool isInRoom = offer is { Slot: TakeHomeDraw.ChestSlot, Free: true } && VictoryChestManager.AddNewChestToInventory(offer.PrefabName);
            if (offer.FirstName != null) GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [new(offer.PrefabName, "", true, offer.FirstName)]);
            else if (!isInRoom) Rewards.Give([new(GoodsType.Item, offer.PrefabName, offer.Count)], RewardFromType.BringHomeReward, show: RewardShow.Nothing);
            Save();
        }
    }

    public void TakeAllFree()
    {
        foreach (var offer in Offers.FindAll(static offer => offer.Free)) TryTake(offer.Slot);
    }

    /// <summary>The level has another map now, so its victory cannot go on. It counts, and what was for nothing comes home by itself.</summary>
    public static void Settle(string levelId)
    {
        if (Load(levelId) is not { } win || !LevelDataManager.LevelData.TryGetValue(levelId, out var level)) return;

        App.Settings.Transaction(() =>
        {
            if (win.Offers.Count == 0) win.Offers = level.IsChallenge ? ChallengePrize.Of(level) : level.HasPickAndChooseRewards ? TakeHomeDraw.From(level) : [];
            win.TakeAllFree();
            level.TimesWon = Math.Max(level.TimesWon, win.WinNumber);
            level.TimesExitedWithoutEnd = 0;
            Level.TellTasks(level);
            QmSaveLoad.SaveTogether(new Dictionary<string, object> { [QmSaveLoad.GetLevelStatsFileName(levelId)] = level.GetSaveDataObject() }, Key);
            LevelDataManager.AlignSets();
        });
    }

    /// <summary>What the writer of the store reads must not change any more.</summary>
    public LevelWin Copy() => new() { LevelId = LevelId, WinNumber = WinNumber, Offers = [.. Offers], MenuDone = MenuDone, Points = Points };

    public QmSyncObject Export()
    {
        var data = new SyncData_LevelWin();
        data.SetValue((int)Keys.LevelId, LevelId);
        data.SetValue((int)Keys.WinNumber, WinNumber);
        data.SetValue((int)Keys.Offers, string.Join(';', Offers.Select(static offer =>
            $"{offer.Slot},{offer.PrefabName},{offer.Count},{(offer.Free ? "y" : "n")},{offer.Price},{(offer.Taken ? "y" : "n")}"
            + (offer.FirstName == null ? "" : "," + Uri.EscapeDataString(offer.FirstName)))));
        data.SetValue((int)Keys.MenuDone, MenuDone);
        data.SetValue((int)Keys.Points, Points);
        return data;
    }

    public void Import(QmSyncObject data)
    {
        LevelId = data.GetString(Keys.LevelId) ?? "";
        WinNumber = data.GetInt(Keys.WinNumber);
        Offers = [.. (data.GetString(Keys.Offers) ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static offer => offer.Split(','))
            .Select(static part => new TakeHomeOffer(int.Parse(part[0]), part[1], int.Parse(part[2]), part[3] == "y", int.Parse(part[4]), part[5] == "y", part.Length > 6 ? Uri.UnescapeDataString(part[6]) : null))];
        MenuDone = data.GetBool(Keys.MenuDone);
        Points = data.GetInt(Keys.Points);
    }
}

public sealed class SyncData_LevelWin : KeyedSyncObject<SyncData_LevelWin.Keys>
{
    public enum Keys { LevelId, WinNumber, Offers, MenuDone, Points }
}
