namespace Nimbrook;

/// <summary>The bubble above Odda's barge: what she wants, how much of it she has, and a button to give what there is.</summary>
public sealed class Component_Vexa_DailyQuest_Progress : Component
{
    const float SmallSize = 0.75f, HalfHeight = 150, SecondsToSize = 0.25f;

    // filled by the template
    public Node all = null!, giveNowButton = null!, doneCheckmark = null!, newQuestIndicator = null!;
    public Label pipCount = null!, progressLabel = null!;
    public Slider progressSprite = null!;
    public Component_Vexa_DrawnObjectIcon itemIcon = null!;

    (int Collected, int Requested, int CanGive, bool IsNew) shown = (-1, 0, 0, false);

    static DailyQuestManager Manager => DailyQuestManager.Instance;

    /// <param name="flying">Things that count already and are still seen in the air.</param>
    internal void Show(int flying)
    {
        if (Manager.GetRequestItemPrefab is not "" and var thing) itemIcon.Show(thing);
        bool isOver = !Manager.HasQuest;                // only pictures are on their way
        int requested = isOver ? shown.Requested : Manager.GetRequestItemCount;
        var now = ((isOver ? requested : Manager.GetCollectedItemCount) - flying, requested, Manager.GetCountOfRequestedItemAvailableInCamp, !isOver && !Manager.quest.playerHasLookedAtQuest);
        if (now == shown) return;

        shown = now;
        progressLabel.Text = $"{shown.Collected}/{shown.Requested}";
        progressSprite.Value = shown.Collected / Math.Max(1f, shown.Requested);
        doneCheckmark.IsOn = shown.Collected >= shown.Requested;
        newQuestIndicator.IsOn = shown.IsNew;
        giveNowButton.IsOn = shown.CanGive > 0;
        pipCount.Text = $"{shown.CanGive}";
        Tween.Scale(all, new(Size, Size, 1), SecondsToSize);
        Tween.Move(all, new(0, (Size - 1) * HalfHeight, 0), SecondsToSize);
    }

    /// <summary>While there is nothing to give it hides as little of the land as it can.</summary>
    float Size => shown.IsNew || shown.CanGive > 0 ? 1 : SmallSize;

    public void OnClickGiveNow()
    {
        QmAnalyticsHelper.FirebaseTrackEvent("dailytrade_give_click");
        Manager.OnQuestPopupOpen();
        CommonUISystem.UnlessFriendsHelped(static () => Manager.CollectAvailableItemsFromCamp());
    }

    public void OnTap() => UIPanel_DailyQuest_new.Show();
}
