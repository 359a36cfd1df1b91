using MyGame.Task;

namespace Nimbrook;

public sealed partial class DailyQuestManager
{
    /// <summary>Things of the camp that she would take now. Asked in each frame.</summary>
    public int GetCountOfRequestedItemAvailableInCamp
    {
        get
        {
            int count = 0, missing = GetRemainingItemCount;
            if (missing > 0 && DrawnObject.GetDefObject(GetRequestItemPrefab) is { } all)
                for (int i = 0; i < all.Count && count < missing; i++)
                    if (all[i].AvailableForGeneralUse) count++;
            return count;
        }
    }

    /// <summary>Null away from home, and before she has come.</summary>
    internal static Component_DailyQuest_Ship? Barge => DrawnObject.GetDefObject(MapElementsManager.DailyQuestPrefabName) is [var ship, ..] ? ship.Node.Get<Component_DailyQuest_Ship>() : null;

    /// <summary>Somebody who helps may have finished the trade meanwhile: then the player gives nothing for it.</summary>
    public void BeforeGiving(Action give)
    {
        bool isAsked = false;
        AskHelpers(give, ref isAsked);
        if (!isAsked) give();
    }

    /// <param name="isAsked">Whoever asks them calls the rest by himself.</param>
    partial void AskHelpers(Action give, ref bool isAsked);

    /// <summary>Less is missing now, or nothing.</summary>
    partial void TellHelpers();

    /// <summary>Takes them off the board, counts them and ends the trade in one step. Only pictures of them fly. Returns how many there were.</summary>
    public int CollectAvailableItemsFromCamp()
    {
        if (quest.activeQuestInfo is not { } trade || DrawnObject.GetDefObject(trade.requestedItemId) is not { } all) return 0;

        List<DrawnObject> given = [.. all.Where(static thing => thing.AvailableForGeneralUse).Take(GetRemainingItemCount)];
        Vector3[] places = [.. given.Select(static thing => thing.Position3D)];
        if (given.Count == 0 || !OfferClaim.Run(() =>
        {
            foreach (var thing in given) thing.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
            trade.collectedItemCount += given.Count;
            if (IsCompleted) CompleteQuest();
            else Changed();
        })) return 0;

        TellHelpers();
        Barge.Alive()?.Receive(trade.requestedItemId, places, isLast: !HasQuest).Forget();
        return given.Count;
    }

    /// <summary>A row of the pass is reached, and she rests until midnight.</summary>
    public void CompleteQuest()
    {
        if (quest.activeQuestInfo is not { } trade) return;

        quest.numOfQuestsCompleted++;
        (quest.previousQuestId, quest.activeQuestInfo) = (trade.questId, null);
        FinishedRewardCount++;
        Changed();
        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_reward_click");
        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_times", [new("num", $"{GetNumOfHelp}")]);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityFinishTask, TaskActivity.Airship, 1, isTotal: false);
        GameTaskHandler.TryTriggerAction(GameActionTypeID.ActivityReachLevel, TaskActivity.Airship, FinishedRewardCount, isTotal: true);
    }

    // For developers.

    /// <summary>Puts into the camp what she wants.</summary>
    internal void PutRequestedItems()
    {
        for (int i = GetCountOfRequestedItemAvailableInCamp; i < GetRemainingItemCount; i++) DrawnObject.CreateInFreeCell(GetRequestItemPrefab).Forget();
    }

    /// <summary>As if the player had traded for some days.</summary>
    internal void TradeSomeDays(int days)
    {
        quest.numOfTimesPlayerEnteredCamp++;
        if (!quest.isEnabled) Enable();
        for (; days > 0; days--)
        {
            ChooseNewQuest();
            CompleteQuest();
        }
        ChooseNewQuest();
        MapElementsManager.LoadDailyQuestPrefab();
    }
}
