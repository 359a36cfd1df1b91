namespace Nimbrook;

// What waits loose for this place comes down when the player does.
public sealed partial class Level
{
    const float SecondsBetweenRewards = 0.3f;

    static bool isTaking;

    internal static void TakeWhatWaitsHere()
    {
        if (Game.InHomeCampArea) BringMissedEggs();
        TakeLooseRewards().Forget();
    }

    /// <summary>One kind after the other, as long as the player stays. The rest waits for his next visit.</summary>
    internal static async Task TakeLooseRewards()
    {
        if (isTaking) return;

        isTaking = true;
        try
        {
            string here = Game.CurrentLevelID;
            for (bool goesOn = true; goesOn && Game.CurrentLevelID == here;)
            {
                goesOn = false;
                OfferClaim.Run(() => goesOn = TakeNext());
                if (goesOn) await Wait.Seconds(SecondsBetweenRewards);
            }
        }
        finally { isTaking = false; }
    }

    static bool TakeNext()
    {
        if (GoodsShipManager.Instance.TakeLoose() is not var (thing, count, from)) return false;

        if (!thing.IsPurchase) PutDown(thing.prefabName, count, Game.InHomeCampArea ? LabelOf(from) : "");
        else for (; count > 0; count--) Rewards.GivePurchase(new(GoodsType.Billing, thing.prefabName, 1), isFestival: !Game.InACommonEventArea);
        return true;
    }

    /// <summary>They are on the board when this returns, in orbs when it is full.</summary>
    static void PutDown(string name, int count, string label)
    {
        for (int i = 0; i < count; i++)
        {
            var made = DrawnObject.CreateInFreeCell(name, PrefabDB.Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: i == 0, particleZPush: 0.5f);
            if (made is not { IsCompletedSuccessfully: true, Result: { } placed }) continue;

            if (placed.HasCategory(CategoryID.LootOrbs) && label != "") placed.SetLabel(label);
            if (i == 0) FloatingText.CreateInfoText($"+{MatchObjectDefinition.GetDefinition(name)!.Name}!", InfoTextColorID.Green, placed);
            CameraManager.Instance.Alive()?.ShowGift(placed);
        }
    }

    static string LabelOf(RewardFromType from) => from switch
    {
        RewardFromType.Default => "OtherSystem/GoldPass/OrbRewards",
        RewardFromType.RewardAd => "Script/RV_VideoOrbRewardsLable",
        RewardFromType.Billing => "Script/Label_PurchaseBonus",
        RewardFromType.DailyReward => "UI/DailyReward",
        RewardFromType.EventLevelScoreReward => "UI/EventRank/RewardTips1",
        RewardFromType.EventLevelRankReward => "UI/EventRank/RewardTips2",
        RewardFromType.Subscription => "UI_SubscriptionReward",
        _ => "Dialogs/Competition_Dec_2017_Leaderboard_Reward",
    };
}
