/*
 * Puts waiting rewards on the board, one entry at a time. The camp's come from a list in memory
 * that is loaded and saved through QmSaveLoad; those for the event, the festival and the shore
 * come from stored texts. Each public Take method hands TakeAll a step that removes one entry and
 * gives it, and TakeAll repeats the step with a pause until nothing is left or the player has
 * gone. InitHomeRewardList has to run before the camp's list is used.
 */
using System.Globalization;

namespace Nimbrook;

// What was given while the player was elsewhere lies on the board when he comes. Each entry leaves its list in the step in which it does.
public partial class RewardItem
{
    const float SecondsBetween = 0.3f;

    /// <summary>For the camp. Written with every save.</summary>
    static List<RewardItem> panelDelayBringHomeList = [];

    /// <summary>
    /// Shared by the lists of all places: a call that comes while another is still taking returns
    /// at once and takes nothing.
    /// </summary>
    static bool isTaking;

    public static void AddItemToSaveHomeRewardList(RewardItem reward) => panelDelayBringHomeList.Add(reward);

    public static SaveData_HomeRewardList GetHomeRewardListSaveDataObject() => new()
    {
        m_panelDelayBringHomeList = panelDelayBringHomeList.ConvertAll(static reward => new SaveData_RewardItem { m_prefabName = reward.PrefabName, m_num = reward.Num, rewardFromType = reward.GetRewardFromType }),
    };

    /// <summary>
    /// Replaces the list, so whatever was added before this call is no longer in it. Without saved
    /// data it starts empty.
    /// </summary>
    public static void InitHomeRewardList() =>
        panelDelayBringHomeList = QmSaveLoad.LoadHomeRewardListData()?.m_panelDelayBringHomeList.ConvertAll(static saved => new RewardItem(saved.m_prefabName, saved.m_num, saved.rewardFromType)) ?? [];

    public static Task TakeHomeRewardItemDrop(bool isADReward) => TakeAll(() =>
    {
        if (panelDelayBringHomeList is not [var next, ..]) return false;

        panelDelayBringHomeList.RemoveAt(0);
        PutDown(next.PrefabName, next.Num, LabelOf(next.GetRewardFromType, isADReward));
        return true;
    });

    public static Task TakeEventRewardItemDrop() => TakeAll(static () => TakeFirst(Consts.SendItemsToEventLevel, isFestival: false));
    public static Task TakeFestivalRewardItemDrop() => TakeAll(static () => TakeFirst(Consts.SendItemsToFestivalLevel, isFestival: true));
    /// <summary>
    /// The flag matters for purchases alone, whose billing data is looked up with it; the shore
    /// uses the same setting as the festival.
    /// </summary>
    public static Task TakeIslandRewardItemDrop() => TakeAll(static () => TakeFirst(Consts.SendItemsToDemonIsland, isFestival: true));

    /// <summary>One after the other, as long as the player stays. The rest waits for his next visit.</summary>
    static async Task TakeAll(Func<bool> takeNext)
    {
        if (isTaking) return;

        isTaking = true;
        try
        {
            string here = Game.CurrentLevelID;
            for (bool goesOn = true; goesOn && Game.CurrentLevelID == here;)
            {
                // Reset before each step, so that a step which never reaches its assignment ends
                // the loop instead of repeating it.
                goesOn = false;
                OfferClaim.Run(() => goesOn = takeNext());
                if (goesOn) await Wait.Seconds(SecondsBetween);
            }
        }
        finally { isTaking = false; }
    }

    /// <summary>From a text such as "Dragon_Grass_0,3,0;27,1,1". The last field says that it is a purchase. What cannot be read is dropped.</summary>
    static bool TakeFirst(string key, bool isFestival)
    {
        string text = LocalSaveManager.GetString(key, "");
        if (text == "") return false;

        int end = text.IndexOf(';');
        // Cut off before it is read: "a,3,0;b,1,1" leaves "b,1,1", and a last entry leaves "". An
        // unreadable entry therefore cannot block those behind it.
        LocalSaveManager.SetString(key, end < 0 ? "" : text[(end + 1)..]);
        // Purchases are given one by one with a count of 1, because GivePurchase reads a count of
        // 2 as a sign of its own.
        if ((end < 0 ? text : text[..end]).Split(',') is not [var name, var number, var flag] || !TryRead(number, out int count) || !TryRead(flag, out int isPurchase)) Log.Error($"no reward waits in \"{text}\"");
        else if (isPurchase == 0) PutDown(name, count, "");
        else for (; count > 0; count--) Rewards.GivePurchase(new(GoodsType.Billing, name, 1), isFestival);
        // True after an unreadable entry as well, so that TakeAll goes on to the next.
        return true;

        static bool TryRead(string text, out int value) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
    }

    /// <summary>They are on the board when this returns, in orbs when it is full.</summary>
    static void PutDown(string name, int count, string label)
    {
        for (int i = 0; i < count; i++)
        {
            var made = DrawnObject.CreateInFreeCell(name, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: i == 0, particleZPush: 0.5f);
            // A piece whose creation failed, gave nothing or is still running gets no label, text
            // or camera move, but the loop goes on to the next.
            if (made is not { IsCompletedSuccessfully: true, Result: { } placed }) continue;

            if (placed.HasCategory(CategoryID.LootOrbs) && label != "") placed.SetLabel(label);
            if (i == 0) FloatingText.CreateInfoText($"+{MatchObjectDefinition.GetDefinition(name)!.Name}!", InfoTextColorID.Green, placed);
            CameraManager.Instance.Alive()?.ShowGift(placed);
        }
    }

    static string LabelOf(RewardFromType from, bool isADReward) => from switch
    {
        RewardFromType.Default => isADReward ? "Script/RV_VideoOrbRewardsLable" : "OtherSystem/GoldPass/OrbRewards",
        RewardFromType.Billing => "Script/Label_PurchaseBonus",
        RewardFromType.DailyReward => "UI/DailyReward",
        RewardFromType.EventLevelScoreReward => "UI/EventRank/RewardTips1",
        RewardFromType.EventLevelRankReward => "UI/EventRank/RewardTips2",
        RewardFromType.Subscription => "UI_SubscriptionReward",
        _ => "Dialogs/Competition_Dec_2017_Leaderboard_Reward",
    };
}
