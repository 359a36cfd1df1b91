using System.Globalization;

namespace Nimbrook;

// Rewards for places where the player is not. They wait in texts such as "Dragon_Grass_0,3,0;27,1,1".
public sealed partial class Level
{
    internal static void LetWait(RewardPlace place, IReadOnlyList<GoodsData> goods, RewardFromType from)
    {
        if (goods.Count == 0) return;
        if (place.Id == Consts.LEVEL_HOME)
        {
            foreach (var one in goods) RewardItem.AddItemToSaveHomeRewardList(new(one.goodsName, one.goodsCount, from));
            return;
        }

        string key = place.Id == Consts.LEVEL_ISLAND ? Consts.SendItemsToDemonIsland : place.Id == RewardPlace.Event.Id ? Consts.SendItemsToEventLevel : Consts.SendItemsToFestivalLevel;
        string before = LocalSaveManager.GetString(key, "");
        var added = goods.Select(static one => string.Create(CultureInfo.InvariantCulture, $"{one.goodsName},{one.goodsCount},{(one.goodsType == GoodsType.Billing ? 1 : 0)}"));
        LocalSaveManager.SetString(key, string.Join(';', (before == "" ? [] : new[] { before }).Concat(added)));
    }

    // What waits for the place where the player is comes down.
    public static void TakeHomeRewardItemList(bool isAdReward)
    {
        if (Game.InAHomeArea) RewardItem.TakeHomeRewardItemDrop(isAdReward).Forget();
    }

    public static void TakeEventRewardItemList(bool isFestival)
    {
        var here = Game.Instance.CurrentLevel?.Data;
        if (here is { IsCommonEventLevel: true } && !isFestival && (int)LocalDB.curEventLevelId > 0) RewardItem.TakeEventRewardItemDrop().Forget();
        else if (here is { IsFestivalLevel: true } && isFestival && (int)LocalDB.curFestivalLevelId > 0) RewardItem.TakeFestivalRewardItemDrop().Forget();
    }

    public static void TakeIslandRewardItemList()
    {
        if (Game.InDemonIsland) RewardItem.TakeIslandRewardItemDrop().Forget();
    }

    internal static void TakeWhatWaitsHere()
    {
        if (Game.InHomeCampArea) BringMissedEggs();
        TakeHomeRewardItemList(isAdReward: false);
        TakeEventRewardItemList(Game.Instance.CurrentLevel?.Data?.IsFestivalLevel == true);
        TakeIslandRewardItemList();
    }
}
