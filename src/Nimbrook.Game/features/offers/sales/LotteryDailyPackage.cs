using System.Globalization;

namespace Nimbrook;

/// <summary>A row of the lottery: three tiers of things with their weights. What is written badly keeps its place, without a name.</summary>
public sealed record LotteryDailyData(string Id, List<(string Thing, int Weight)>[] Tiers)
{
    static readonly string[] columns = ["dropList1", "dropList2", "dropList4"];

    internal static LotteryDailyData Read(ExcelRow row)
    {
        string id = row.Cell("id").String;
        return new(id, [.. columns.Select(column => row.Cell(column).String.Split(',').Select(entry => Read(entry, $"DailyLottery, row \"{id}\", {column}")).ToList())]);
    }

    static (string Thing, int Weight) Read(string entry, string place)
    {
        if (entry.Split(':') is [var thing, var number]
            && MatchObjectDefinition.ContainsKey(thing)
            && int.TryParse(number, CultureInfo.InvariantCulture, out int weight) && weight > 0)
            return (thing, weight);

        Log.Error($"{place}: \"{entry}\" is no thing with a weight");
        return ("", 0);
    }
}

/// <summary>Each thing of a row comes once: those of the first tier before the second, and then the third. After the last one the next row begins.</summary>
public sealed partial class LotteryDailyPackage : SaveRecord<QmSyncObject>
{
    enum Keys { LotteryId, LuckTimes, AddLastTime, First, Second, Third }

    static List<LotteryDailyData> TempLotteryConfig = [];

    readonly WeightedList<RewardItem>[] tiers = [new(), new(), new()];

    TimeStamp addLastTime = new(0ul);

    public LotteryDailyPackage() => SetLotteryId(GetNextLottery(""));

    public string LotteryId { get; private set; } = "";
    public int LuckTimes { get; private set; }

    public static void LoadLotteryData() => TempLotteryConfig = [.. new ExcelTextDatabase().InitByResources("DailyLottery").Rows.Select(LotteryDailyData.Read)];

    public static string GetNextLottery(string id) =>
        TempLotteryConfig.Count == 0 ? "" : TempLotteryConfig[(TempLotteryConfig.FindIndex(row => row.Id == id) + 1) % TempLotteryConfig.Count].Id;

    /// <summary>Of all tiers, with what was drawn already.</summary>
    public WeightedList<RewardItem> GetAllRewards()
    {
        var all = new WeightedList<RewardItem>();
        foreach (var tier in tiers) all.AddRange(tier);
        return all;
    }

    /// <summary>One try for each day on which the player comes. None is lost.</summary>
    public void AddLuckTimes()
    {
        if (addLastTime.IsToday()) return;

        LuckTimes++;
        addLastTime = TimeStamp.Current;
        SaleManager.Instance.SaveSales();
    }

    public RewardItem? ReceiveRandomReward()
    {
        if (LuckTimes < 1)
        {
            Toast.ShowTip(LanguageManager.GetText("TaskResult/LotteryLess"), InfoTextColorID.Red, Toast.TextTypeID.Text);
            return null;
        }

        RewardItem? drawn = null;
        OfferClaim.Run(() =>
        {
            drawn = Draw();
            drawn?.GetRewardLucky();
            SaleManager.Instance.SaveSales();
        });
        return drawn;
    }

    /// <summary>All tries that have come together, in one step.</summary>
    public void ReceiveAll() => OfferClaim.Run(() =>
    {
        var drawn = new List<RewardItem>();
        while (LuckTimes > 0 && Draw() is { } one) drawn.Add(one);
        RewardItemSystem.GiveReward([.. drawn.GroupBy(static one => one.PrefabName).Select(static alike => new RewardItemSystem.RewardID(alike.Key, alike.Sum(static one => one.Num)))], RewardFromType.Default);
        SaleManager.Instance.SaveSales();
    });

    /// <summary>Null when there is nothing to draw.</summary>
    RewardItem? Draw()
    {
        if (CurrentTier == null) SetLotteryId(GetNextLottery(LotteryId));       // the sheet has changed since
        if (CurrentTier?.GetRandomUnSelectElementWeighted() is not { } drawn) return null;

        LuckTimes--;
        if (CurrentTier == null) SetLotteryId(GetNextLottery(LotteryId));
        return drawn;
    }

    WeightedList<RewardItem>? CurrentTier => Array.Find(tiers, static tier => tier.UnSelectCount > 0);

    void SetLotteryId(string id, params List<int>[] drawn)
    {
        LotteryId = id;
        var row = TempLotteryConfig.Find(row => row.Id == id);
        for (int i = 0; i < tiers.Length; i++)
        {
            tiers[i] = new();
            for (int k = 0; k < row?.Tiers[i].Count; k++)
            {
                var (thing, weight) = row.Tiers[i][k];
                tiers[i].Add(new(thing, 1, RewardFromType.Default), weight, thing == "" ? 1 : drawn.ElementAtOrDefault(i)?.ElementAtOrDefault(k) ?? 0);     // an empty place counts as drawn
            }
        }
    }

    protected override void Fields(RecordFields f)
    {
        var (id, times, last) = (LotteryId, LuckTimes, addLastTime.GetSaveDataObject());
        f.Value(Keys.LotteryId, ref id).Value(Keys.LuckTimes, ref times).Record(Keys.AddLastTime, ref last);
        List<int>[] drawn = [.. tiers.Select(static tier => tier.SelectTimeList)];
        for (int i = 0; i < drawn.Length; i++) f.List(Keys.First + i, ref drawn[i]);
        if (!f.IsReading) return;

        (LuckTimes, addLastTime) = (times, new(last));
        SetLotteryId(id, drawn);
    }
}
