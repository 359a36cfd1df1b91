using System.Globalization;

namespace Nimbrook;

/// <summary>Rewards that are written in texts such as "gems,2;Mystery_Egg_1,1": reads them and hands them out.</summary>
public static partial class RewardItemSystem
{
    public enum RewardType { WakeElf, Item, Premium, Emblems, Energy, UnlimitedWork, IslandEnergy }

    /// <summary>One reward of such a text. The name is that of the thing that shows it.</summary>
    public sealed record RewardID(string name, int count, string type = nameof(RewardType.Item))
    {
        /// <summary>Waking somebody is no goods.</summary>
        public GoodsData ToGoods() => new(name == "gems" ? GoodsType.Premium : Enum.Parse<GoodsType>(type), name, count);
    }

    /// <summary>What is given together.</summary>
    public sealed record RewardGroup(List<RewardID> groupData);

    /// <summary>Null for a text in which nothing can stand. An entry that cannot be read is reported and left out.</summary>
    /// <param name="use">Who asks: a group of things stands for the one that was drawn for him today.</param>
    public static RewardGroup? ParseRewardGroup(string? data, GroupLibUseType use = GroupLibUseType.Default)
    {
        if (data is not { Length: > 2 }) return null;

        var group = new RewardGroup([]);
        foreach (string entry in data.Split(';'))
            if (entry.Split(',') is [var name, var number, ..] && int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out int count))
                group.groupData.Add(Read(GroupLibData.Instance.GetNameOfToday(name, use), count));
            else Log.Error($"no reward: \"{entry}\" in \"{data}\"");
        return group;
    }

    static RewardID Read(string name, int count) => name switch
    {
        "gems" or "Premium" => new(Currencies.CurrencyIconPrefabs[CurrencyID.Premium], count, nameof(RewardType.Premium)),
        "Emblems" => new("Element_ElvesCoins_0", count, nameof(RewardType.Emblems)),
        "Energy" => new(PrefabDB.kPrefabName_Currency_Energy, count, nameof(RewardType.Energy)),
        "IslandEnergy" => new("UI_DemonIslandVigorCollect", count, nameof(RewardType.IslandEnergy)),
        "WakeElf" => new("none", count, nameof(RewardType.WakeElf)),
        "UnlimitedWork" => new(GoodsData.ThingForWork(count), count, nameof(RewardType.UnlimitedWork)),
        ADTicketManager.TicketObjectPrefabName => new(name, count, nameof(GoodsType.Special_OtherCurrency)),
        _ => new(CorvaneGames.Nimbrook.Activity.BattlePassElfConfig.GetCurMonthBattlePassElfName(name), count),
    };

    /// <summary>
    /// All of them to the player, wherever he is. The one end of every reward that is written in a text. They are his when this returns;
    /// whoever takes something for them does so in the same step.
    /// </summary>
    public static void GiveReward(IReadOnlyList<RewardID>? groupData, RewardFromType rewardFromType, RewardShow? show = null)
    {
        show ??= RewardShow.Usual;
        var goods = new List<GoodsData>();
        foreach (var reward in groupData ?? [])
            if (reward.type == nameof(RewardType.WakeElf)) Wake(reward.count, show.Tells);
            else goods.Add(reward.ToGoods());

        Rewards.Give(goods, rewardFromType, show: show);
        if (show.Tells) SayNames(goods);
    }

    static void Wake(int count, bool showTip)
    {
        if (showTip) Toast.ShowTip(LanguageManager.GetText("Obj/Name/Reward_WakeUp").With(count), InfoTextColorID.Green, Toast.TextTypeID.Text);
        for (; count > 0; count--) Component_MonsterHome.AwakeABestDragon();
    }

    /// <summary>Each kind once.</summary>
    static void SayNames(List<GoodsData> goods)
    {
        foreach (string name in goods.Where(static one => one.goodsType == GoodsType.Item).Select(static one => MatchObjectDefinition.GetDefinition(one.goodsName)?.Name).OfType<string>().Distinct())
            Rewards.SayGot(name);
    }

    /// <summary>Nobody tires for a while.</summary>
    public static void EnableUnlimitedWorkSystem(TimeSpan duration) => LocalDB.AddLimitlessWork(duration);
}
